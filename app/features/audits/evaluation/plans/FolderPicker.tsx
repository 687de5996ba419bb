import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useForm } from '@/components/hooks/useForm';
import { emptyTextOf, type Reply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { CheckRow } from '@/components/rows/CheckRow';
import type { AppAction } from '@/store/createReducer';
import { scaleSize } from '@/theme';

import type { createLists } from './types';

interface Props {
  of: Reply<typeof createLists>;
  send: (folders: number[]) => AppAction;
}

/** Which documents the evaluated branch has to supply. */
export function FolderPicker({ of, send }: Props) {
  const form = useForm({ ticked: [] as number[] }, { send: ({ ticked }) => send(ticked) });
  const { ticked } = form.value;
  const turn = (id: number) =>
    form.change(held => ({
      ticked: held.ticked.includes(id) ? held.ticked.filter(other => other !== id) : [...held.ticked, id],
    }));
  return (
    <>
      <AppFlatList
        data={of.reply?.thuMuc_TaiLieu}
        renderItem={({ item: { idThuMuc, tenThuMuc } }) => (
          <CheckRow
            title={tenThuMuc}
            checked={ticked.includes(idThuMuc)}
            onChange={() => turn(idThuMuc)}
            style={styles.row}
          />
        )}
        keyExtractor={({ idThuMuc }) => String(idThuMuc)}
        emptyText={emptyTextOf(of)}
        onRefresh={of.reload}
      />
      <ButtonBar
        buttons={[
          {
            label: 'Bỏ qua',
            role: 'refuse',
            disabled: form.sending,
            onPress: () => form.submit(() => send([])),
          },
          { label: 'OK', disabled: form.sending, onPress: () => form.submit() },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12), paddingVertical: scaleSize(6) },
});
