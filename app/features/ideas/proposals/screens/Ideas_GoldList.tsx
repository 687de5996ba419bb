import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, inkOn, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { IdeaCard } from '../../IdeaCard';
import { inCapitals } from '../../inCapitals';
import { getGoldList } from '../requests';
import { placesOf } from '../rules';
import { IdeasSlice } from '../slice';
import type { BangVangItem } from '../types';

const FIRST_MONTH = '2020-02-01';

interface Placed {
  idea: BangVangItem;
  place: number;
}

const keyOf = ({ idea }: Placed) => String(idea.id_YTuong);
const renderPlaced = ({ item: { idea, place } }: { item: Placed }) => (
  <IdeaCard
    title={inCapitals(idea.tieuDe)}
    sign={
      <Text style={[styles.place, place <= 3 && styles.first]} aria-label={`Hạng ${place}`}>
        {place}
      </Text>
    }
    lines={[
      ['Tổng điểm', `${idea.diemTong} điểm`],
      ['Tác giả', phrase`${idea.nguoiTao} - ${idea.hoTen}`],
      ['Đơn vị', phrase`${idea.tenPhongBan}, ${replaceChiNhanh(idea.tenDonVi)}`],
      ['Ngày tạo', formatDate(idea.created_at, 'DD/MM/YYYY HH:mm') || 'N/A'],
    ]}
    onPress={() => navigate('IdeasDetail', { idea: { id_Ytuong: idea.id_YTuong, nguoiTao: idea.nguoiTao } })}
  />
);

/** The best ideas of a month. */
export default function IdeasGoldList() {
  const [month, setMonth] = useDay();
  const list = useFetch(getGoldList(month.month() + 1, month.year()), { reloads: false });
  const rows = useMemo(() => {
    const ideas = list.data?.results ?? [];
    const places = placesOf(ideas.map(({ diemTong }) => diemTong));
    return ideas.map((idea, row): Placed => ({ idea, place: places[row] }));
  }, [list.data]);
  return (
    <FeatureScreen slice={IdeasSlice} title="Bảng vàng">
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        onChange={setMonth}
        min={dayjs(FIRST_MONTH)}
      />
      <AppFlatList
        data={rows}
        renderItem={renderPlaced}
        keyExtractor={keyOf}
        dataSource={list}
        emptyText="Tháng này chưa có ý tưởng nào"
        flatListProps={{ contentContainerStyle: styles.list }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: scaleSize(8) },
  place: {
    ...AppTexts.heading,
    backgroundColor: AppColors.lineDivider,
    borderRadius: scaleSize(16),
    lineHeight: scaleSize(32),
    minWidth: scaleSize(32),
    overflow: 'hidden',
    textAlign: 'center',
  },
  first: { backgroundColor: AppColors.warning, color: inkOn(AppColors.warning) },
});
