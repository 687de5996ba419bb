/*
 * Joins the criteria form of one operation check with its approval. `useCheck` loads and saves the
 * criteria, while the buttons are shown according to the rights listed in the loaded check.
 * Confirming steps go straight to `take`; refusing steps first pass through the `refused` state,
 * which opens the sheet for a reason, and reach `take` when that is saved.
 */
import { useState } from 'react';

import { changeButtons } from '@/components/criteria/changeButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useAsOpened } from '@/components/hooks/useAsOpened';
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
  // A check that hasn't been saved has no ID, which becomes 0 here.
  const { id: idKiemTra = 0, dataSource } = check.sheet;

  // The refusal that waits for its reason. While it is undefined, the sheet stays closed.
  const [refused, setRefused] = useState<Step>();
  // The refusal is sent with this value rather than with `dataSource.data`, which a reload can
  // replace while the reason is being typed.
  const opened = useAsOpened(dataSource.data, refused !== undefined);
  // Confirming buttons pass three arguments, so their note is empty; only a refusal adds a fourth.
  const take = (shown: CheckResults, step: Step, done: () => void, ghiChu = '') =>
    onUpdateTrangThai_KTCN(
      shown,
      { idLoaiKiem: data.idLoaiKiem, idKiemTra, phongBanID: data.phongBanId },
      { ...step, ghiChu, maHang: data.maHang },
      done,
    );
  return (
    <CriteriaScreen
      {...check}
      title={phrase`${replaceChiNhanh(data.tenChiNhanh)} - ${replaceToMay(data.tenPhongBan).trim()}`}
      header={
        dataSource.data && (
          <>
            <CriteriaSubject of={check.about} />
            <CheckHistory log={dataSource.data.log} />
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
        validate={text => (isNullOrEmpty(text) ? 'Vui lòng nhập lý do từ chối' : undefined)}
        button="Lưu"
        onSave={ghiChu => {
          // Closes the sheet first. `refused` still holds the step on the next line, as the state
          // setter doesn't change the constant of this render.
          setRefused(undefined);
          return refused && opened && take(opened, refused, dataSource.reload, ghiChu);
        }}
      />
    </CriteriaScreen>
  );
}
