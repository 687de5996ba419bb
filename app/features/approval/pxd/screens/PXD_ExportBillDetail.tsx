import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { Signatures } from '@/components/documents/Signatures';
import { useFetch } from '@/components/hooks/useFetch';
import { stateNamed } from '@/components/rows/stateNamed';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber, formatNumberWithoutDecimal, type Numeric } from '@/utils/numbers';

import { pxdDecisions } from '../decisions';
import { getPXD_ExportBillDetail } from '../requests';
import { PXDSlice } from '../slice';
import type { OpenPXD, PXDLineItem } from '../types';

const day = (date?: string) => formatDate(date, 'DD/MM/YYYY');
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
  { icon: 'shield-checkmark', label: 'Trạng thái phê duyệt', state: stateNamed(bill.tenPheDuyet) },
];

export default function PXD_ExportBillDetail() {
  const { id_PhieuXuat } = useParams<'PXD_ExportBillDetail'>();
  const detail = useFetch(getPXD_ExportBillDetail({ id_PhieuXuat }));
  const { result, listChiTiet = [], listPheDuyet = [] } = detail.data ?? {};
  const bill = result && { ...result, id_PhieuXuat };
  return (
    <DocumentScreen
      slice={PXDSlice}
      title={Strings.screens.Approval.exportDetail}
      dataSource={{ ...detail, data: bill }}
      rows={bill && rowsOf(bill)}
      iconColor={AppColors.primary}
      heading={
        <DataTable
          columns={columns}
          rows={listChiTiet}
          idOf={(_, index) => index}
          emptyText={Strings.common.emptyList}
        />
      }
      footer={
        <Signatures
          items={listPheDuyet
            .filter(({ tenDayDu }) => tenDayDu)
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
