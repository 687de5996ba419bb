import { useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { paymentDecisions } from '../decisions';
import { getListPaymentOrder, getPaymentOrderDetail } from '../requests';
import { PaymentOrderSlice } from '../slice';
import { stateOf } from '../states';
import type { DeNghiLineItem, OpenDeNghi } from '../types';

function rowsOf(order: OpenDeNghi) {
  const state = stateOf(order.stage);
  return [
    { label: 'Số đề nghị', value: order.soDeNghi },
    { label: 'Loại thanh toán', value: order.ten_LoaiThanhToan },
    { label: 'Loại XNK', value: order.tenLoaiXNK },
    !!order.noiDung && { label: 'Nội dung', value: order.noiDung },
    !!order.donViThuHuong && { label: 'Đơn vị thụ hưởng', value: order.donViThuHuong },
    !!order.nguoiDeNghi && { label: 'Người đề nghị', value: order.nguoiDeNghi },
    { label: 'Ngày đề nghị', value: formatDate(order.ngayDeNghi, 'DD/MM/YYYY') },
    state && { label: 'Trạng thái', state },
  ];
}

function Lines({ lines }: { lines: DeNghiLineItem[] }) {
  const [unfolded, setUnfolded] = useState<DeNghiLineItem[]>([]);
  const turn = (line: DeNghiLineItem) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setUnfolded(open => (open.includes(line) ? open.filter(other => other !== line) : [...open, line]));
  };
  const columns: Column<DeNghiLineItem>[] = [
    {
      title: 'Số tờ khai',
      width: 28,
      text: line => phrase`${line.so_ToKhai}\n${line.listThongTin.length} chi phí`,
      element: line => (
        <>
          {line.so_ToKhai}
          {'\n'}
          <Text style={styles.count}>
            {line.listThongTin.length} chi phí{' '}
            <Icon name={unfolded.includes(line) ? 'chevron-up' : 'chevron-down'} size={scaleSize(11)} />
          </Text>
        </>
      ),
    },
    { title: 'Chi nhánh', width: 24, text: line => line.tenChiNhanh },
    { title: 'Khách hàng', width: 28, text: line => line.tenKhachHang },
    {
      title: 'Số tiền',
      width: 20,
      text: line => formatNumberWithoutDecimal(line.soTien),
      align: 'right',
    },
  ];
  return (
    <DataTable
      columns={columns}
      rows={lines}
      idOf={(_, index) => index}
      headColor={AppColors.deepAccent}
      emptyText={Strings.common.emptyList}
      // Amounts of nine digits would wrap in the larger font size.
      textSize={lines.some(({ soTien }) => soTien >= 100_000_000) ? 10 : 11}
      onRowPress={turn}
      renderBelow={line =>
        unfolded.includes(line) &&
        line.listThongTin.map((cost, index) => (
          <View key={index} style={styles.cost}>
            <Text style={[styles.costText, styles.costName]}>{cost.ten_ChiPhi}</Text>
            <Text style={[styles.costText, styles.costAmount]}>
              {formatNumberWithoutDecimal(cost.soTien)}
            </Text>
          </View>
        ))
      }
    />
  );
}

export default function PaymentOrderDetail() {
  const { id_DeNghiThanhToan, loaiXNK, search, status, loaiXNK_State } = useParams<'PaymentOrderDetail'>();
  const detail = useFetch(getPaymentOrderDetail({ id_DeNghiThanhToan, loaiXNK }));
  const { deNghi: order, listChiTiet = [] } = detail.data ?? {};
  return (
    <DocumentScreen
      slice={PaymentOrderSlice}
      title={Strings.screens.Approval.paymentOrderDetail}
      about={order?.soDeNghi}
      dataSource={{ ...detail, data: order }}
      heading={
        order && (
          <>
            <Text style={styles.total}>
              {formatNumberWithoutDecimal(order.thanhTien)} <Text style={styles.currency}>VNĐ</Text>
            </Text>
            <RecordRows rows={rowsOf(order)} />
            <Lines lines={listChiTiet} />
          </>
        )
      }
      decisions={paymentDecisions}
      onDecided={() => {
        detail.reload();
        // The list doesn't load again by itself, and the request may have left its stage.
        dispatch(getListPaymentOrder({ search, trangThai: status, loaiXNK: loaiXNK_State }, false));
      }}
    />
  );
}

const styles = StyleSheet.create({
  total: {
    ...AppTexts.figure,
    paddingVertical: scaleSize(14),
    textAlign: 'center',
  },
  currency: AppTexts.note,
  count: AppTexts.link,
  cost: {
    backgroundColor: AppColors.grey2,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
  },
  costText: {
    ...AppTexts.aside,
    padding: scaleSize(6),
  },
  costName: { flex: 1, paddingLeft: scaleSize(16) },
  costAmount: { minWidth: '20%', textAlign: 'right' },
});
