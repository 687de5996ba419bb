import { useState } from 'react';

import { changeButtons } from '@/components/criteria/changeButtons';
import { SheetScreen } from '@/components/criteria/SheetScreen';
import { SheetSubject } from '@/components/criteria/SheetSubject';
import { TextSheet } from '@/components/layers/TextSheet';
import { useParams } from '@/navigation/useParams';
import { isNullOrEmpty } from '@/utils/common';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh, { replaceToMay } from '@/utils/shorteners';

import { CheckHistory } from '../CheckHistory';
import { OperationCheckRow } from '../OperationCheckRow';
import { onKTTT_DeleteKetQua, onUpdateTrangThai_KTCN } from '../requests';
import { isGranted, stepButtons } from '../steps';
import type { CheckResults, Step } from '../types';
import { useCheck } from '../useCheck';

/** Check of how a sewing team does the operations of an item, with two levels of approval. */
export default function TechnologyOperationCheckDetail() {
  const { data } = useParams<'TechnologyOperationCheckDetail'>();
  const check = useCheck(data);
  const about = phrase`${data.maHang} · ${data.ngayKiemTra}`;
  const { id: idKiemTra = 0, of } = check.sheet;

  const [refused, setRefused] = useState<Step>();
  const take = (shown: CheckResults, step: Step, done: () => void, ghiChu = '') =>
    onUpdateTrangThai_KTCN(
      shown,
      { idLoaiKiem: data.idLoaiKiem, idKiemTra, phongBanID: data.phongBanId },
      { ...step, ghiChu, maHang: data.maHang },
      done,
    );
  return (
    <SheetScreen
      {...check}
      title={phrase`${replaceChiNhanh(data.tenChiNhanh)} - ${replaceToMay(data.tenPhongBan).trim()}`}
      about={about}
      header={
        of.reply && (
          <>
            <SheetSubject of={about} />
            <CheckHistory log={of.reply.log} />
          </>
        )
      }
      renderRow={OperationCheckRow}
      decisions={[
        ...stepButtons(take, setRefused),
        ...changeButtons(check.sheet, {
          mayEdit: isGranted('UPDATE'),
          mayRemove: isGranted('DELETE'),
          remove: onKTTT_DeleteKetQua,
        }),
      ]}
    >
      <TextSheet
        visible={refused !== undefined}
        onClose={() => setRefused(undefined)}
        title="Ghi chú"
        about={[idKiemTra, refused?.BtnAction]}
        label={refused?.tenTrangThai}
        placeholder="Nhập ghi chú"
        multiline
        refuse={text => (isNullOrEmpty(text) ? 'Hãy cho biết lý do từ chối' : undefined)}
        button="Lưu"
        onSave={ghiChu => {
          setRefused(undefined);
          return refused && of.reply && take(of.reply, refused, of.reload, ghiChu);
        }}
      />
    </SheetScreen>
  );
}
