import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { unknownText, useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { canAddCuttingProgress } from '../../permissions';
import { usePlan } from '../../plans/usePlan';
import { cardList } from '../../RoomCard';
import type { ThuTuTraiItem } from '../../types';
import { laysOf } from '../lay';
import { deleteSpreading, getListSpreading } from '../requests';
import { SpreadingSlice } from '../slice';
import { SpreadingCard } from '../SpreadingCard';

const keyOf = ({ idThuTuTrai }: ThuTuTraiItem) => String(idThuTuTrai);

/** The lays of a plan. */
export default function SpreadingList() {
  const params = useParams<'SpreadingList'>();
  const texts = Strings.screens.Spreading;
  const plan = usePlan(params);
  const lays = useFetch<ThuTuTraiItem[]>(getListSpreading(laysOf(params)));
  const { change } = lays;

  const remove = async (lay: ThuTuTraiItem) => {
    const { idThuTuTrai, thuTuTrai, soCay } = lay;
    const question = `${texts.spreadingNo} ${thuTuTrai} và ${soCay} cây vải đã nhập sẽ bị xóa.`;
    if (!(await dialogs.ask(texts.deleteSpreading, question, ['Xóa', 'Hủy']))) return;
    dispatch(
      deleteSpreading(lay, laysOf(params), () =>
        change(held => held.filter(other => other.idThuTuTrai !== idThuTuTrai)),
      ),
    );
  };
  const renderLay = ({ item }: { item: ThuTuTraiItem }) => (
    <SpreadingCard
      item={item}
      onPress={spreading => navigate('SpreadingDetail', { ...params, status: 'UPDATE', spreading })}
      onDelete={item.trangThai === 0 && canAddCuttingProgress() ? remove : undefined}
    />
  );
  const value = (text: string | number | undefined) => text ?? unknownText(plan);
  return (
    <FeatureScreen slice={SpreadingSlice} title={texts.title}>
      <RecordRows
        rows={[
          { label: texts.diagram, value: value(plan.data?.tenSoDo) },
          { label: texts.product, value: value(plan.data?.maHang) },
          { label: texts.cuttingNo, value: value(plan.data?.lanCat) },
        ]}
      />
      <AppFlatList
        data={lays.data}
        renderItem={renderLay}
        keyExtractor={keyOf}
        flatListProps={{ contentContainerStyle: cardList }}
        dataSource={lays}
      />
      <ButtonBar
        buttons={[
          {
            label: texts.addSpreading,
            onPress: () => navigate('SpreadingDetail', { ...params, status: 'ADD' }),
          },
        ]}
      />
    </FeatureScreen>
  );
}
