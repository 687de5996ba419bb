import { useState } from 'react';

import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useHeldRecord, useRecord } from '@/components/documents/useRecord';
import { useLeave } from '@/components/hooks/useLeave';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import dayjs from '@/utils/dates';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { canApprovalProduct } from '../../permissions';
import { sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { getMaHangDetail, putMaHangDetail } from '../actions';
import { ImportLines } from '../ImportLines';
import { ListProductSlice } from '../slice';
import { LIST_STATUS_IMPORT, type NhapKhoTPItem } from '../types';
import { updateOf } from '../update';

interface Change {
  title: string;
  question: string;
  yes: string;
  change: Parameters<typeof updateOf>[2];
  onRead?: () => void;
}

/** An import, which can be confirmed, deleted or put on another day. */
export default function MaHangDetail() {
  const { id_NhapKho } = useParams<'MaHangDetail'>();
  const { nhapKho, listMauCo, listCarton } = useAppSelector(state => state.ListProductReducer);
  const lines = { listMauCo, listCarton };
  const held = useRecord(nhapKho, id_NhapKho, record => record.id_NhapKho);
  const of = useHeldRecord(held, getMaHangDetail({ id_NhapKho }));
  const [choosesDay, setChoosesDay] = useState(false);
  const leave = useLeave();

  const send = ({ title, question, yes, change, onRead = reloadShown }: Change) =>
    held &&
    void sendAsked({
      refusal: canApprovalProduct() ? undefined : 'Bạn chưa được phân quyền',
      title,
      question,
      answers: [yes, 'Cancel'],
      onRead,
      send: onSuccess => putMaHangDetail([updateOf(held, lines)], updateOf(held, lines, change), onSuccess),
    });
  const confirm = {
    title: 'Xác nhận',
    question: 'Bạn muốn xác nhận',
    yes: 'Xác nhận',
    change: { trangThai: 4 },
  };
  const remove = {
    title: 'Cảnh báo',
    question: 'Xác nhận xoá',
    yes: 'Xoá',
    change: { trangThai: 3 },
    onRead: leave,
  };
  return (
    <DocumentScreen<NhapKhoTPItem>
      slice={ListProductSlice}
      title={texts.productCodeDetail}
      of={of}
      rows={
        held && [
          { label: 'Mã hàng', value: held.maHang },
          { label: 'PO_No', value: held.po_No },
          { label: 'Loại nhập kho', value: held.ten_LoaiNhapKho },
          { label: texts.location, value: held.ma_ViTriKho },
          { label: 'Ngày nhập', value: formatDate(held.ngay_NhapKho, 'DD/MM/YYYY') },
          !held.hangTreo && {
            label: 'Số lượng thùng',
            value: formatNumberWithoutDecimal(held.soLuong_Thung),
          },
          { label: 'Số lượng SP', value: formatNumberWithoutDecimal(held.soLuong_SanPham) },
          {
            label: 'Trạng thái',
            state: LIST_STATUS_IMPORT.find(({ id }) => id === held.trangThai),
          },
        ]
      }
      heading={held && <ImportLines {...lines} hangTreo={held.hangTreo} />}
      decisions={[
        { label: 'Xoá', role: 'refuse', open: () => send(remove) },
        { label: 'Đổi ngày', open: () => setChoosesDay(true) },
        { label: 'Sửa số lượng', open: () => navigate('ListBoxImport', { id_NhapKho }) },
        { label: 'Xác nhận', visible: ({ trangThai }) => trangThai === 0, open: () => send(confirm) },
      ]}
    >
      <PeriodSheet
        kind="day"
        visible={choosesDay}
        title="Ngày nhập kho"
        value={dayjs(held?.ngay_NhapKho)}
        onClose={() => setChoosesDay(false)}
        onChange={day =>
          send({
            title: 'Đổi ngày nhập kho',
            question: `Đổi ngày nhập kho sang: ${day.format('DD/MM/YYYY')}`,
            yes: 'Xác nhận',
            change: { ngay_NhapKho: day.format() },
          })
        }
      />
    </DocumentScreen>
  );
}
