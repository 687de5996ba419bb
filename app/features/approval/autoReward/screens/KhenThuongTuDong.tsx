import { useState } from 'react';
import { View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { IconBadge } from '@/components/icons/IconBadge';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, commonStyles } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getRewardDetailTab } from '../getRewardDetailTab';
import { lastPeriod, LIST_TYPE_PARAM, periodChoices } from '../periods';
import { getListKhenThuongTuDong } from '../requests';
import { runStates } from '../runs';
import { AutoRewardSlice } from '../slice';
import type { KhenThuongFilter, KhenThuongTuDongItem } from '../types';

const idOf = ({ id_Kttd }: KhenThuongTuDongItem) => id_Kttd;

const renderRun = ({ item }: { item: KhenThuongTuDongItem }) => {
  const { soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi } = item;
  return (
    <InfoListItem
      leftIcon={<IconBadge name="gift-outline" background={AppColors.mangoTango} />}
      title={item.tenKhenThuong ?? `Đợt khen thưởng ${item.id_Kttd}`}
      description={phrase`${formatNumber(soLuong_CaNhan)} cá nhân, ${formatNumber(soLuong_PhongBan)} phòng ban, ${formatNumber(soLuong_DonVi)} đơn vị`}
      state={runStates[item.trangThai]}
      onPress={() =>
        navigate('KhenThuongTuDongDetail', {
          id_Kttd: item.id_Kttd,
          routerName: getRewardDetailTab(soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi),
        })
      }
    />
  );
};

interface FilterProps {
  value: KhenThuongFilter;
  onChange: (filter: KhenThuongFilter) => void;
}

const PeriodFilter = ({ value, onChange }: FilterProps) => (
  <>
    <ChoiceField
      required
      label="Kỳ khen thưởng"
      items={LIST_TYPE_PARAM}
      value={LIST_TYPE_PARAM[value.loai]}
      idOf={({ id }) => id}
      textOf={({ tenLoai }) => tenLoai}
      onChange={kind => onChange(lastPeriod(kind, dayjs()))}
    />
    {value.ngay && (
      <PeriodField
        required
        kind="day"
        label="Ngày"
        value={dayjs(value.ngay)}
        onChange={day => onChange({ ...value, ngay: day.format('YYYY-MM-DD') })}
      />
    )}
    <View style={commonStyles.row}>
      {periodChoices.map(
        ({ field, title, items }) =>
          value[field] !== undefined && (
            <ChoiceField
              required
              key={field}
              label=""
              placeholder={title}
              items={items}
              value={items.find(({ id }) => id === value[field])}
              idOf={({ id }) => id}
              textOf={({ name }) => name}
              onChange={({ id }) => onChange({ ...value, [field]: id })}
              style={commonStyles.flex}
            />
          ),
      )}
    </View>
  </>
);

export default function KhenThuongTuDong() {
  const { listKhenThuong } = useAppSelector(state => state.KhenThuong_TuDong_Reducer);
  const [filter, setFilter] = useState<KhenThuongFilter>({ loai: 0 });
  return (
    <PagedListScreen
      slice={AutoRewardSlice}
      title="Khen thưởng tự động"
      query={filter}
      held={listKhenThuong}
      ask={getListKhenThuongTuDong}
      idOf={idOf}
      renderItem={renderRun}
      filters={<PeriodFilter value={filter} onChange={setFilter} />}
    />
  );
}
