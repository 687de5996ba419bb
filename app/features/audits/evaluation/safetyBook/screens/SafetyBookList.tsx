import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useReply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { ownState, states } from '../levels';
import { openCheck } from '../openCheck';
import { canKiemTra1 } from '../permissions';
import { onAdd_SafetyBook, onGetList_SafetyBook } from '../requests';
import { SafetyBookSlice } from '../slice';
import type { SafetyCheckRecord } from '../types';
import { useRights } from '../useRights';

const renderCheck = ({ item }: { item: SafetyCheckRecord }) => (
  <InfoListItem
    title={formatDate(item.ngayKiemTra, 'DD/MM/YYYY')}
    description={item.hoTen}
    topRight={formatDate(item.ngayKiemTra, 'HH:mm:ss')}
    bottomRight={item.tenTrangThai}
    bottomRightStyle={AppTexts.strong}
    onPress={() => openCheck(item)}
  />
);

/** The checks by how far they have come, those first that wait for the user. */
export default function SafetyBookList() {
  useRights();
  const [chosen, setChosen] = useState<number>();
  const state = chosen ?? ownState();
  const checks = useReply(onGetList_SafetyBook(state ?? 1));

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
        data={checks.reply?.results}
        renderItem={renderCheck}
        keyExtractor={({ id_KiemTra }) => String(id_KiemTra)}
        renderItemSeparator={Divider}
        of={checks}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
      {canKiemTra1() && <FloatingButton label="Tạo lần kiểm tra" onPress={add} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  // The last row can be pressed beside the floating button.
  list: { paddingBottom: scaleSize(80), paddingHorizontal: scaleSize(8) },
});
