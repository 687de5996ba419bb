import { figuresOf } from '@/components/criteria/tally';
import { useNewest } from '@/components/criteria/useNewest';
import type { Save } from '@/components/criteria/useSaving';
import { useSheet } from '@/components/criteria/useSheet';
import { mayReplace } from '@/components/unsaved/mayReplace';
import { dialogs } from '@/notices/dialogs';

import { get_KTTT_KetQuaKiemTra, onKTTT_UpdateKetQua } from './requests';
import { idOf, onNewestCheck, refuseRow, rowsOf, sectionOf, storedId } from './results';
import { TechnologySlice } from './slice';
import type { CheckCriterionRow, OpenedCheck } from './types';

/** A check as a `SheetScreen` shows it, of whichever kind. */
export function useCheck(data: OpenedCheck) {
  const { idLoaiKiem, phongBanId: phongBanID, donViID, maHang, id_MaHang } = data;
  const read = (idKiemTra = 0) => get_KTTT_KetQuaKiemTra({ idLoaiKiem, idKiemTra, phongBanID });
  const sheet = useSheet({
    id: data.id_KiemTra,
    newFor: [donViID, maHang, id_MaHang],
    read,
    storedId,
    rowsOf: reply => rowsOf(reply, idLoaiKiem),
    idOf,
    editing: data.isAdd && 'opens',
  });
  const readNewest = useNewest(sheet);
  const withColleagues = async (id: number, own: readonly CheckCriterionRow[]) => {
    const held = await readNewest(read(id));
    if (!held) return undefined;
    const { rows, replaced } = onNewestCheck(own, held.begun, held.newest, idLoaiKiem);
    return (await mayReplace(replaced)) ? rows : undefined;
  };
  const save: Save<CheckCriterionRow> = {
    label: 'Lưu',
    refuseRow,
    send: async ({ id, rows }, stored) => {
      const all = id ? await withColleagues(id, rows) : rows;
      return all && onKTTT_UpdateKetQua(data, id ?? 0, all, ({ results }) => stored(results.id_KiemTraNew));
    },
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
