import { useCallback } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { scaleSize } from '@/theme';

import { rollName } from '../../rolls/rollName';
import { cardList } from '../../RoomCard';
import { CutRollCard, isApproved } from '../CutRollCard';
import { getListCuttingProgress_ListCut, onDeleteCuttingProgress } from '../requests';
import { CuttingProgressSlice } from '../slice';
import type { CutRollItem } from '../types';

async function remove(id: number, { cayVai, soLa_ThucTe }: CutRollItem) {
  const question = `${rollName(cayVai)} với ${soLa_ThucTe} lá sẽ bị xóa khỏi tiến độ cắt.`;
  if (!(await dialogs.ask('Xóa cây vải', question, ['Xóa', 'Hủy']))) return;
  dispatch(onDeleteCuttingProgress(id, reloadShown));
}

const Gap = () => <View style={styles.gap} />;

export default function CuttingProgressListCut() {
  const { dataPlan } = useParams<'CuttingProgressListCut'>();
  const { dataListCut } = useAppSelector(state => state.CuttingProgressReducer);
  const { ngayCat, soBan, idGhepCo, soDo, idKeHoachCat } = dataPlan;
  const add = {
    label: 'Thêm cây vải',
    onPress: () => navigate('CuttingProgressInputCut', { dataPlan }),
  };
  const renderRoll = useCallback<ListRenderItem<CutRollItem>>(
    ({ item }) => {
      const { iD_TienDoCat: idTienDoCat } = item;
      if (!idTienDoCat) return <CutRollCard item={item} />;
      return (
        <CutRollCard
          item={item}
          onPress={() =>
            navigate('CuttingProgressInputCut', { dataPlan, idTienDoCat, isDuyet: isApproved(item) })
          }
          onDelete={() => void remove(idTienDoCat, item)}
        />
      );
    },
    [dataPlan],
  );
  return (
    <PagedListScreen
      slice={CuttingProgressSlice}
      title="Danh sách đã cắt"
      query={{ ngayCat, soBan, idGhepCo, soDo, idKeHoachCat }}
      held={dataListCut}
      ask={getListCuttingProgress_ListCut}
      idOf={({ iD_TienDoCat, cayVai }) => iD_TienDoCat ?? cayVai}
      renderItem={renderRoll}
      renderList={list => (
        <AppFlatList
          {...list}
          nextStep={list.emptyText === undefined && add}
          renderItemSeparator={Gap}
          flatListProps={{ contentContainerStyle: cardList }}
        />
      )}
    >
      <FloatingButton {...add} />
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({
  gap: { height: scaleSize(8) },
});
