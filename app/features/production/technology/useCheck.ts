import { figuresOf } from '@/components/criteria/tally';
import type { Save } from '@/components/criteria/useSaving';
import { useSheet } from '@/components/criteria/useSheet';
import { dialogs } from '@/notices/dialogs';

import { get_KTTT_KetQuaKiemTra, onKTTT_UpdateKetQua } from './requests';
import { idOf, refuseRow, rowsOf, sectionOf, storedId } from './results';
import { TechnologySlice } from './slice';
import type { CheckCriterionRow, OpenedCheck } from './types';

/** A check as a `SheetScreen` shows it, of whichever kind. */
export function useCheck(data: OpenedCheck) {
  const { idLoaiKiem, phongBanId: phongBanID } = data;
  const sheet = useSheet({
    id: data.id_KiemTra,
    read: (idKiemTra = 0) => get_KTTT_KetQuaKiemTra({ idLoaiKiem, idKiemTra, phongBanID }),
    storedId,
    rowsOf: reply => rowsOf(reply, idLoaiKiem),
    idOf,
    editing: data.isAdd && 'opens',
  });
  const save: Save<CheckCriterionRow> = {
    label: 'Lưu',
    refuseRow,
    send: ({ id = 0, rows }, stored) =>
      onKTTT_UpdateKetQua(data, id, rows, ({ results }) => stored(results.id_KiemTraNew)),
  };
  return {
    slice: TechnologySlice,
    sheet,
    figures: figuresOf(sheet.rows),
    sectionOf,
    saves: [save],
    tellSaved: () => void dialogs.tell('Thông báo', 'Lưu kết quả thành công', 'success'),
  };
}
