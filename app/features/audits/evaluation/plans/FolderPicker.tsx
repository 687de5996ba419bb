/*
 * Lets the user tick the document folders for a new plan and hands their IDs to `onPicked`. The
 * ticks are kept in the caller's form, so this component has no state that could be lost when it
 * is unmounted. Both buttons are disabled while the form is sending.
 */
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type FetchResult } from '@/components/hooks/useFetch';
import type { useForm } from '@/components/hooks/useForm';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { CheckRow } from '@/components/rows/CheckRow';
import { scaleSize } from '@/theme';

import type { NewPlanLists } from './types';

interface Props {
  form: Pick<ReturnType<typeof useForm<{ thuMuc: readonly number[] }>>, 'value' | 'change' | 'sending'>;
  dataSource: FetchResult<NewPlanLists>;
  onPicked: (folders: readonly number[]) => void;
}

/** Which documents the evaluated branch has to supply. */
export function FolderPicker({ form, dataSource, onPicked }: Props) {
  const { thuMuc } = form.value;
  // Ticks or unticks a folder, based on the value that the form holds at that moment, so two quick
  // taps both count. With [1, 3] ticked, turning 3 leaves [1], and turning 5 gives [1, 3, 5].
  const turn = (id: number) =>
    form.change(held => ({
      thuMuc: held.thuMuc.includes(id) ? held.thuMuc.filter(other => other !== id) : [...held.thuMuc, id],
    }));
  // Skipping hands over an empty list whatever is ticked, but leaves the ticks in the form.
  return (
    <>
      <AppFlatList
        data={dataSource.data?.thuMuc_TaiLieu}
        renderItem={({ item: { idThuMuc, tenThuMuc } }) => (
          <CheckRow
            title={tenThuMuc}
            checked={thuMuc.includes(idThuMuc)}
            onChange={() => turn(idThuMuc)}
            style={styles.row}
          />
        )}
        keyExtractor={({ idThuMuc }) => String(idThuMuc)}
        dataSource={dataSource}
      />
      <ButtonBar
        buttons={[
          { label: 'Bỏ qua', role: 'refuse', disabled: form.sending, onPress: () => onPicked([]) },
          { label: 'OK', disabled: form.sending, onPress: () => onPicked(thuMuc) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12), paddingVertical: scaleSize(6) },
});
