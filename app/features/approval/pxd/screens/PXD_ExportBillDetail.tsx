import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { Signatures } from '@/components/documents/Signatures';
import { useRecord } from '@/components/documents/useRecord';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber, formatNumberWithoutDecimal, type Numeric } from '@/utils/numbers';

import { getPXD_ExportBillDetail } from '../actions';
import { type OpenPXD, pxdDecisions } from '../decisions';
import { PXDSlice } from '../slice';
import type { PXDLineItem } from '../types';

const day = (date: string | null) => formatDate(date, 'DD/MM/YYYY');
const money = (value: Numeric) => value && formatNumber(value);

const columns: Column<PXDLineItem>[] = [
  {
    title: 'Nội dung',
    width: 45,
    text: line => line.noiDung,
    color: () => AppColors.secondary2,
    details: line => [
      ['Mã số:', line.maSo],
      ['Đơn giá:', money(line.donGia)],
      ['Thành tiền:', money(line.thanhTien)],
    ],
  },
  { title: 'ĐVT', width: 15, text: line => line.donViTinh },
  {
    title: 'Yêu cầu',
    width: 20,
    text: line => formatNumberWithoutDecimal(line.soLuong_YeuCau),
    align: 'right',
  },
  {
    title: 'Thực xuất',
    width: 20,
    text: line => formatNumberWithoutDecimal(line.soLuong_ThucXuat),
    align: 'right',
  },
];

const rowsOf = (bill: OpenPXD) => [
  { icon: 'newspaper', label: 'Số phiếu xuất', value: bill.soPhieuXuat },
  { icon: 'calendar', label: 'Ngày xuất hàng', value: day(bill.ngayXuat) },
  { icon: 'layers', label: 'Loại xuất', value: bill.ten_LoaiPhieuXuat },
  { icon: 'book', label: 'Lý do xuất', value: bill.lyDoXuat },
  { icon: 'home', label: 'Xuất tại kho', value: bill.xuatTaiKho },
  { icon: 'location', label: 'Địa điểm xuất', value: bill.diaDiem },
  { icon: 'person', label: 'Người nhận hàng', value: bill.nguoiNhanHang },
  { icon: 'business', label: 'Địa chỉ bộ phận', value: bill.diaChi_BoPhan },
  { icon: 'pricetag', label: 'Trạng thái', value: bill.tenTrangThai },
  { icon: 'create', label: 'Người lập', value: bill.tenDayDu_Lap },
  { icon: 'shield-checkmark', label: 'Trạng thái phê duyệt', value: bill.tenPheDuyet },
];

export default function PXD_ExportBillDetail() {
  const { id_PhieuXuat } = useParams<'PXD_ExportBillDetail'>();
  const state = useAppSelector(({ PXD_ExportBillReducer }) => PXD_ExportBillReducer);
  const held = useRecord(state, id_PhieuXuat, bill => bill.id_PhieuXuat);
  const bill = held && ({ ...held.phieuXuat, id_PhieuXuat } as OpenPXD);
  return (
    <DocumentScreen
      slice={PXDSlice}
      title={Strings.screens.Approval.exportDetail}
      record={bill}
      load={getPXD_ExportBillDetail({ id_PhieuXuat })}
      rows={bill && rowsOf(bill)}
      iconColor={AppColors.primary}
      heading={<DataTable columns={columns} rows={state.listChiTiet} idOf={(_, place) => place} />}
      footer={
        <Signatures
          items={(state.listPheDuyet ?? [])
            .filter(({ tenDayDu }) => tenDayDu != null)
            .map(({ tenChucVu, ngay_PheDuyet, tenDayDu }) => ({
              tenChucVu,
              thoiGianDuyet: day(ngay_PheDuyet),
              hoTenNguoiDuyet: tenDayDu,
            }))}
        />
      }
      decisions={pxdDecisions}
    />
  );
}
