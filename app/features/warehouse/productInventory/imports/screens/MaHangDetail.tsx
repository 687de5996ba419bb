import { useState } from 'react';

import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { reloadShown } from '@/store/shown';
import dayjs from '@/utils/dates';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { canApprovalProduct } from '../../permissions';
import { sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { ImportLines } from '../ImportLines';
import { getMaHangDetail, putMaHangDetail } from '../requests';
import { ListProductSlice } from '../slice';
import { DELETED, type ImportChange, type ImportReply, LIST_STATUS_IMPORT } from '../types';

interface Change {
  title: string;
  question: string;
  yes: string;
  change: ImportChange;
  onRead?: () => void;
}

/** Import, which can be confirmed, deleted or moved to another day. */
export default function MaHangDetail() {
  const { id_NhapKho } = useParams<'MaHangDetail'>();
  const of = useFetch(getMaHangDetail({ id_NhapKho }));
  const { data } = of;
  const held = data?.result;
  const [choosesDay, setChoosesDay] = useState(false);
  const leave = useCloseScreen();

  const send = ({ title, question, yes, change, onRead = reloadShown }: Change) =>
    data &&
    void sendAsked({
      refusal: canApprovalProduct() ? undefined : 'Bạn chưa được phân quyền',
      title,
      question,
      answers: [yes, 'Cancel'],
      onRead,
      send: onSuccess => putMaHangDetail(data, change, onSuccess),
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
    <DocumentScreen<ImportReply>
      slice={ListProductSlice}
      title={texts.productCodeDetail}
      dataSource={of}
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
            state: [...LIST_STATUS_IMPORT, DELETED].find(({ id }) => id === held.trangThai),
          },
        ]
      }
      heading={data && <ImportLines {...data} hangTreo={data.result.hangTreo} />}
      decisions={
        held?.trangThai === DELETED.id
          ? []
          : [
              { label: 'Xoá', role: 'refuse', open: () => send(remove) },
              { label: 'Đổi ngày', open: () => setChoosesDay(true) },
              { label: 'Sửa số lượng', open: () => navigate('ListBoxImport', { id_NhapKho }) },
              {
                label: 'Xác nhận',
                visible: ({ result }) => result.trangThai === 0,
                open: () => send(confirm),
              },
            ]
      }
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
