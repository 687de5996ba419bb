import { ButtonAction } from '@/components/buttons/headerButtons';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import replaceChiNhanh from '@/utils/shorteners';

import { memberCell } from '../names';
import { getListDangVien } from '../requests';
import { DangVienSlice } from '../slice';
import type { DangVienItem } from '../types';

const facts: [title: string, text: (member: DangVienItem) => string][] = [
  ['Họ tên', ({ hoTen }) => hoTen],
  ['Ngày sinh', ({ ngaySinh }) => ngaySinh],
  ['Bộ phận', ({ donViHienTai }) => replaceChiNhanh(donViHienTai)],
  ['Chi bộ', ({ tenChiBo }) => memberCell(tenChiBo)],
  ['Ngày vào đảng', ({ ngayVaoDang }) => ngayVaoDang],
  ['Ngày chính thức', ({ ngayChinhThuc }) => ngayChinhThuc],
  ['Số lý lịch', ({ soLyLich }) => soLyLich],
  ['Số thẻ đảng viên', ({ soThe }) => soThe],
  ['Chức vụ đảng', ({ tenChucVuDang }) => tenChucVuDang],
  ['Khen thưởng', ({ noiDungKhenThuong }) => noiDungKhenThuong],
];

const columns: WideColumn<DangVienItem>[] = [
  { title: 'STT', width: 10, align: 'center', text: ({ stt }) => stt },
  ...facts.map(([title, text]): WideColumn<DangVienItem> => ({
    title,
    text,
    width: 40,
    align: 'center',
  })),
];

export default function DangVienList() {
  const { maChiBo_ID = 0 } = useParams<'DangVienList'>() ?? {};
  const { data } = useAppSelector(state => state.DangVienReducer);
  const { search, props } = useSearch('pause');
  return (
    <PagedListScreen
      slice={DangVienSlice}
      title="Danh sách đảng viên"
      search={{
        ...props,
        placeHolder: 'Tìm kiếm',
        navRight: <ButtonAction iconName="reload-outline" label="Tải lại" onPress={reloadShown} />,
      }}
      query={{ maChiBo_ID, textSearch: search }}
      held={data}
      ask={getListDangVien}
      emptyText={Strings.common.emptyList}
      renderList={({ data: rows, ...list }) => <WideTable {...list} columns={columns} rows={rows} />}
    />
  );
}
