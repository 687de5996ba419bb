import { StyleSheet, Text } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { Signatures } from '@/components/documents/Signatures';
import { useFetch } from '@/components/hooks/useFetch';
import { LabelDescRow } from '@/components/rows/LabelDescRow';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { getPermissionApprovalStart } from '../../hub/actions';
import { getBillDetailPXTPStart, getBillDetailPXVTStart } from '../actions';
import { billDecisions, type OpenBill } from '../decisions';
import { BillApprovalSlice } from '../slice';
import { CANCELLED } from '../states';
import type { BillHeaderRecord, BillLineItem, BillType } from '../types';

const get = { PXVT: getBillDetailPXVTStart, PXTP: getBillDetailPXTPStart };

const columns: Column<BillLineItem>[] = [
  { title: 'Mã hàng', width: 30, text: line => line.maHang },
  { title: 'Mã SP', width: 30, text: line => line.maSo },
  { title: 'Đơn vị', width: 20, text: line => line.donViTinhID },
  { title: 'Số lượng', width: 20, text: line => formatNumberWithoutDecimal(line.soLuong) },
];

const fieldsOf = (bill: Partial<BillHeaderRecord>) => [
  ['Số phiếu', bill.soPhieu],
  ['Loại xuất', bill.loaiPhieuXuat],
  ['Chi nhánh xuất', bill.noiXuat],
  ['Chi nhánh nhập', bill.noiNhap],
  ['Ngày xuất', bill.ngayXuat],
  ['Khách hàng', bill.khachHang],
  ['Số lượng', formatNumberWithoutDecimal(bill.soLuong)],
  ['Số tờ khai', bill.soToKhai],
  ['Thủ kho', bill.thuKho],
];

/** A cancelled bill shows only its cancellation, not the signatures before it. */
function signaturesOf(bill: BillHeaderRecord) {
  const { billChoHuyDuyet, ktt, director } = Strings.screens.Approval;
  const signed =
    bill.trangThai === CANCELLED && bill.nguoiHuy
      ? [{ tenChucVu: billChoHuyDuyet, thoiGianDuyet: bill.ngayHuy, name: bill.nguoiHuy, cancels: true }]
      : [
          { tenChucVu: ktt, thoiGianDuyet: bill.ngayPheDuyet1, name: bill.nguoiPheDuyet1 },
          { tenChucVu: director, thoiGianDuyet: bill.ngayPheDuyet2, name: bill.nguoiPheDuyet2 },
        ];
  return signed.flatMap(({ name, ...item }) =>
    name ? { ...item, hoTenNguoiDuyet: name.toUpperCase() } : [],
  );
}

function Bill({ type, title }: { type: BillType; title: string }) {
  const { id } = useParams<'PXTPScreen'>();
  const { permission } = useAppSelector(state => state.HomeApprovalReducer);
  const detail = useFetch(get[type]({ idPhieuXuat: id }));
  const { result, pheDuyet } = detail.data ?? {};
  const bill = result && ({ ...pheDuyet, type, id, permission } as OpenBill);
  return (
    <DocumentScreen
      slice={BillApprovalSlice}
      title={title}
      about={bill?.soPhieu}
      dataSource={{ ...detail, data: bill }}
      heading={
        bill && (
          <>
            {fieldsOf(bill).map(([label, value]) => (
              <LabelDescRow key={label} label={label!} description={value} />
            ))}
            <Text style={styles.title} role="heading">
              {title.toUpperCase()}
            </Text>
            <DataTable
              columns={columns}
              rows={result}
              idOf={(_, index) => index}
              headColor={AppColors.primary}
              emptyText={Strings.common.emptyList}
            />
            <Signatures items={signaturesOf(bill)} />
          </>
        )
      }
      decisions={pheDuyet ? billDecisions() : undefined}
      onDecided={() => {
        dispatch(getPermissionApprovalStart());
        detail.reload();
      }}
    />
  );
}

export const PXVTScreen = () => <Bill type="PXVT" title={Strings.screens.Approval.billSupply} />;
export const PXTPScreen = () => <Bill type="PXTP" title={Strings.screens.Approval.billProduct} />;

const styles = StyleSheet.create({
  title: {
    ...AppTexts.strong,
    paddingVertical: scaleSize(12),
    textAlign: 'center',
  },
});
