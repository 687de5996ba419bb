/*
 * Ties the criteria form to the requests of this feature. `useCriteriaForm` loads a check and
 * turns the reply into rows; on saving, a check that has an ID is read again and merged with the
 * user's rows before it is sent, whereas a new one is sent as it is. The ID that comes back is
 * reported through `stored`.
 */
import { figuresOf } from '@/components/criteria/tally';
import { useCheckDay } from '@/components/criteria/useCheckDay';
import { type Filled, useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { Save } from '@/components/criteria/useSaving';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { dialogs } from '@/notices/dialogs';
import { dayText } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { get_KTTT_KetQuaKiemTra, onKTTT_UpdateKetQua } from './requests';
import { idOf, onNewestCheck, rowsOf, sectionOf, storedId, validateRow } from './results';
import { TechnologySlice } from './slice';
import type { CheckCriterionRow, OpenedCheck } from './types';

/** Props of a `CriteriaScreen` for a check of either kind. */
export function useCheck(data: OpenedCheck) {
  const { idLoaiKiem, phongBanId: phongBanID, donViID, maHang, id_MaHang } = data;
  const kind = `technology ${idLoaiKiem}`;
  const subject = [donViID, phongBanID, maHang, id_MaHang];
  const [day, renew] = useCheckDay(kind, subject, data.ngayKiemTra);
  // A stored check keeps its own date; a new one takes the day from `useCheckDay`.
  const ngayKiemTra = data.id_KiemTra ? data.ngayKiemTra : day;
  // ID 0 asks for the criteria of a new check.
  const read = (idKiemTra = 0) => get_KTTT_KetQuaKiemTra({ idLoaiKiem, idKiemTra, phongBanID });
  const sheet = useCriteriaForm({
    kind,
    id: data.id_KiemTra,
    // Includes the day, as the next day's check is another one.
    newFor: [day, ...subject],
    renew,
    read,
    storedId,
    rowsOf: reply => rowsOf(reply, idLoaiKiem),
    idOf,
    editing: data.isAdd && 'opens',
  });
  const ask = useFetchOnDemand();
  // Gives the rows to send, or undefined if the newest state couldn't be read or the user declines
  // to replace colleagues' entries.
  const withColleagues = async (own: Filled<CheckCriterionRow>) => {
    const newest = await ask(read(own.id));
    if (!newest) return undefined;
    const { rows, replaced } = onNewestCheck(own, newest, idLoaiKiem);
    return (await confirmOverwrite(replaced)) ? rows : undefined;
  };
  const save: Save<CheckCriterionRow> = {
    label: 'Lưu',
    validateRow: validateRow,
    send: async (filled, stored) => {
      // If this is undefined, the `&&` below ends the save without a request, and the entered rows
      // aren't touched here.
      const all = filled.id ? await withColleagues(filled) : filled.rows;
      return (
        all &&
        onKTTT_UpdateKetQua({ ...data, ngayKiemTra }, filled.id ?? 0, all, ({ results }) =>
          stored(results.id_KiemTraNew),
        )
      );
    },
  };
  return {
    slice: TechnologySlice,
    about: phrase`${maHang} · ${dayText(ngayKiemTra)}`,
    sheet,
    figures: figuresOf(sheet.rows),
    sectionOf,
    saves: [save],
    tellSaved: () => void dialogs.tell('Thông báo', 'Lưu kết quả thành công', 'success'),
  };
}
