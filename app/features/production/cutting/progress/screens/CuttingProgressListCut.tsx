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

async function remove({ iD_TienDoCat, cayVai, soLa_ThucTe }: CutRollItem) {
  const question = `${rollName(cayVai)} với ${soLa_ThucTe} lá sẽ bị xóa khỏi tiến độ cắt.`;
  if (!(await dialogs.ask('Xóa cây vải', question, ['Xóa', 'Hủy']))) return;
  dispatch(onDeleteCuttingProgress(iD_TienDoCat, reloadShown));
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
    ({ item }) => (
      <CutRollCard
        item={item}
        onPressItem={roll =>
          navigate('CuttingProgressInputCut', {
            dataPlan,
            idTienDoCat: roll.iD_TienDoCat,
            isDuyet: isApproved(roll),
          })
        }
        onDeleteItem={roll => void remove(roll)}
      />
    ),
    [dataPlan],
  );
  return (
    <PagedListScreen
      slice={CuttingProgressSlice}
      title="Danh sách đã cắt"
      query={{ ngayCat, soBan, idGhepCo, soDo, idKeHoachCat }}
      held={dataListCut}
      ask={getListCuttingProgress_ListCut}
      idOf={({ iD_TienDoCat }) => iD_TienDoCat}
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
