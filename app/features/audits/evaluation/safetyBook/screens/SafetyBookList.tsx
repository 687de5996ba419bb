import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { openCheck, renderCheck } from '../checkRecord';
import { ownState, states } from '../levels';
import { canKiemTra1 } from '../permissions';
import { onAdd_SafetyBook, onGetList_SafetyBook } from '../requests';
import { SafetyBookSlice } from '../slice';
import { useRights } from '../useRights';

/** The checks by how far they have come, those first that wait for the user. */
export default function SafetyBookList() {
  useRights();
  const [chosen, setChosen] = useState<number>();
  const state = chosen ?? ownState();
  const checks = useFetch(onGetList_SafetyBook(state ?? 1));

  const navigation = useNavigation();
  const { hoDem, ten } = useUser();
  const add = async () => {
    if (!(await dialogs.ask('Cảnh báo', 'Bạn có chắc muốn tạo mới lần kiểm tra?'))) return;
    dispatch(
      onAdd_SafetyBook(({ id_KiemTra }) => {
        if (navigation.isFocused())
          openCheck({ id_KiemTra, hoTen: phrase`${hoDem} ${ten}`, ngayKiemTra: dayjs().format() });
      }),
    );
  };
  return (
    <FeatureScreen slice={SafetyBookSlice} title="Kiểm tra">
      <SegmentedHeader
        listItem={states.map(({ id, name, mayAct }) => ({ id, name, icon: mayAct() ? 'person' : undefined }))}
        value={state}
        onSelectedItem={setChosen}
      />
      <AppFlatList
        data={checks.data?.results}
        renderItem={renderCheck}
        keyExtractor={({ id_KiemTra }) => String(id_KiemTra)}
        renderItemSeparator={Divider}
        dataSource={checks}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
      {canKiemTra1() && <FloatingButton label="Tạo lần kiểm tra" onPress={add} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  // Space for the floating button below the last row.
  list: { paddingBottom: scaleSize(80), paddingHorizontal: scaleSize(8) },
});
