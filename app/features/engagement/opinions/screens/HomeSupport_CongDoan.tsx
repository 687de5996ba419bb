import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { canTongHopYKienNguoiLaoDong } from '../permissions';
import { getListSupportCongDoan } from '../requests';
import { SupportCongDoanSlice } from '../slice';
import { type DonViItem, type ListedOpinion, listTrangThai } from '../types';

const day = (date: string | undefined) => formatDate(date, 'DD/MM/YYYY');
const opens = ({ id_Support }: ListedOpinion) => {
  return () => navigate('SupportCD_Detail', { id_Support });
};

const columns: WideColumn<ListedOpinion>[] = (
  [
    { title: 'STT', width: 11, align: 'center', text: (_, index) => index + 1 },
    { title: 'Họ tên', width: 27, text: row => row.tenNguoi_YeuCau || 'Ẩn danh' },
    { title: 'Ngày', width: 24, align: 'center', text: row => day(row.thoiGian_YeuCau) },
    {
      title: 'Bộ phận',
      width: 27,
      text: row => [row.tenPhongBan, row.tenDonVi.trim()].filter(Boolean).join('\n'),
    },
    { title: 'Nội dung', width: 42, text: row => row.noiDung_PhanAnh },
    { title: 'Nguyên nhân', width: 40, text: row => row.nguyenNhan },
    { title: 'Giải quyết', width: 40, text: row => row.giaiQuyet },
    { title: 'Kết quả', width: 40, text: row => row.ketQua },
    { title: 'Hoàn thành', width: 27, align: 'center', text: row => day(row.thoiGian_HoanThanh) },
    { title: 'Người giải quyết', width: 40, text: row => row.nguoiGiaiQuyet },
  ] satisfies WideColumn<ListedOpinion>[]
).map(column => ({ ...column, press: opens }));

const allUnits: DonViItem = { donViID: 0, tenDonVi: 'Tất cả' };

export default function HomeSupport_CongDoan() {
  const { listSupportCongDoan, listDonVi } = useAppSelector(state => state.SupportCongDoanReducer);
  const { search, props } = useSearch('submit');
  const [year, setYear] = useDay();
  const [unit, setUnit] = useState(allUnits);
  const [state, setState] = useState(listTrangThai[0]);
  const mayFile = canTongHopYKienNguoiLaoDong();
  return (
    <PagedListScreen
      slice={SupportCongDoanSlice}
      title="Tổng hợp ý kiến NLĐ"
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={
        <>
          <ChoiceField
            required
            label="Đơn vị"
            title="Danh sách đơn vị"
            items={listDonVi.length ? [allUnits, ...listDonVi] : []}
            value={unit}
            idOf={({ donViID }) => donViID}
            textOf={({ tenDonVi }) => tenDonVi}
            onChange={setUnit}
          />
          <View style={styles.row}>
            <ChoiceField
              required
              label="Trạng thái"
              title="Danh sách trạng thái"
              items={listTrangThai}
              value={state}
              idOf={({ id_TrangThai }) => id_TrangThai}
              textOf={({ tenTrangThai }) => tenTrangThai}
              onChange={setState}
              style={styles.wide}
            />
            <PeriodField
              required
              kind="year"
              label="Năm"
              value={year}
              onChange={setYear}
              style={styles.field}
            />
          </View>
        </>
      }
      query={{ nam: year.year(), donViID: unit.donViID, trangThai: state.id_TrangThai, search }}
      held={listSupportCongDoan}
      ask={getListSupportCongDoan}
      emptyText={Strings.common.emptyList}
      renderList={({ data, ...list }) => (
        <WideTable {...list} columns={columns} stay={2} rows={data} rowHeight={72} rowColor={striped}>
          <View style={styles.end} />
        </WideTable>
      )}
    >
      {mayFile && <FloatingButton label="Thêm ý kiến" onPress={() => navigate('SupportCD_Create')} />}
    </PagedListScreen>
  );
}

const striped = (_: ListedOpinion, index: number) => (index % 2 ? AppColors.lightBlue1 : AppColors.white);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wide: { flex: 3 },
  field: { flex: 2 },
  /** Space below the last row, so that the button doesn't cover it. */
  end: { height: scaleSize(65) },
});
