import { isJudged } from '@/components/criteria/tally';
import type { Save } from '@/components/criteria/useSaving';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { dialogs } from '@/notices/dialogs';
import { StaleRecordError } from '@/store/staleCheck';
import { AppColors } from '@/theme';

import {
  checkedParts,
  firstCheckForm,
  hasTooManyFaulty,
  isShown,
  notAllChecked,
  onNewestCheck,
  secondCheckForm,
  tooManyFaulty,
  validateMissing,
  validateParts,
  validateSpread,
} from './check';
import { type CheckKind, spreadCheck } from './kinds';
import {
  type CheckQuery,
  confirmKetQuaQuality,
  on_UpdateKetQuaQuality,
  on_UpdateKetQuaQuality_Lan2,
} from './requests';
import type { CheckRow, Counts, LayCheck } from './types';

type CheckSave = Save<CheckRow, Counts>;

const validateRow = (row: CheckRow) => !isJudged(row) && notAllChecked;
const isPassed = (rows: readonly CheckRow[]) => rows.every(row => !row.isKetQuaTong || row.ketQua === 1);

/** Validation before a draft is saved and before a check is confirmed. */
const refusals = (
  kind: CheckKind,
  counts: Counts,
  untold: Opened['untold'],
): Record<'draft' | 'confirmed', Partial<CheckSave>> => {
  const spread: Partial<CheckSave> = {
    validateRow: validateRow,
    validate: ({ rows, head }) => validateSpread(rows, head),
  };
  if (kind === spreadCheck) return { draft: spread, confirmed: spread };
  const cut: Partial<CheckSave> = {
    validateRow: validateRow,
    validate: ({ head }) => validateMissing(untold, head) || validateParts(head),
  };
  return {
    // The criteria of a draft are only validated once the checked parts are counted.
    draft: checkedParts(counts) > 0 ? cut : { validate: () => 'Bạn phải nhập số lượng chi tiết BTP' },
    confirmed: cut,
  };
};

/** Whether there are too many faulty parts: the result is then "failed", whatever the inspector has chosen. */
const mustFail = (kind: CheckKind, counts: Counts) => kind !== spreadCheck && hasTooManyFaulty(counts);

const asksFirst =
  (kind: CheckKind): CheckSave['ask'] =>
  async ({ rows, head }) => {
    const question = isPassed(rows) ? 'Bạn chắc chắn chứ?' : 'Khi xác nhận bạn sẽ phải thực hiện kiểm lại';
    const isSure = await dialogs.ask('Thông báo', question, ['Đồng ý', 'Hủy']);
    return isSure && (!mustFail(kind, head) || dialogs.ask('Cảnh báo', tooManyFaulty, ['Tiếp tục', 'Hủy']));
  };

/** Colour of the buttons that confirm a check, which can't be undone. */
const FINAL = AppColors.green;

interface Opened {
  kind: CheckKind;
  /** Loaded check, and the query that it was loaded with. */
  held: LayCheck | undefined;
  query: CheckQuery;
  /** Which of the two checks is to be filled in. */
  open: CheckRow['lanKiem'] | undefined;
  counts: Counts | undefined;
  /** Counts of a saved draft that the inspector has to enter again. */
  untold: readonly (keyof Counts)[];
  onSent: (counts: Counts) => void;
}

/** Buttons that save the first or the second check of a lay, whichever is open. */
export function savesOf({ kind, held, query, open, counts, untold, onSent }: Opened): CheckSave[] {
  if (!open || !held || !counts) return [];
  const { idThuTuTrai } = query;
  const part = { rows: ({ lanKiem }: CheckRow) => lanKiem === open, head: open === 1 };
  const { status_view, confirmed: statusKiem } = kind;
  if (open === 2)
    return [
      {
        label: 'Xác nhận lần 2',
        fill: FINAL,
        part,
        validateRow: validateRow,
        ask: () => dialogs.ask('Cảnh báo', 'Bạn có chắc chắn muốn Xác nhận lần 2', ['Đồng ý', 'Hủy']),
        send: ({ rows }, stored) =>
          on_UpdateKetQuaQuality_Lan2(held, query, secondCheckForm({ idThuTuTrai, rows, statusKiem }), () =>
            stored(),
          ),
      },
    ];
  const { draft, confirmed } = refusals(kind, counts, untold);
  const storedWith = (head: Counts, stored: () => void) => () => {
    onSent(head);
    stored();
  };
  return [
    {
      label: 'Lưu nháp',
      part,
      ...draft,
      send: (own, stored) =>
        on_UpdateKetQuaQuality(
          held,
          query,
          async newest => {
            const now = onNewestCheck(own, newest, { kind, opened: query.iTrangThai });
            if (!(await confirmOverwrite(now.replaced))) throw new StaleRecordError();
            return firstCheckForm({ idThuTuTrai, statusKiem: status_view, ...now });
          },
          storedWith(own.head, stored),
        ),
    },
    {
      label: 'Xác nhận',
      fill: FINAL,
      part,
      ...confirmed,
      unchanged: true,
      ask: asksFirst(kind),
      send: (own, stored) =>
        confirmKetQuaQuality(
          held,
          query,
          async newest => {
            const now = onNewestCheck(own, newest, { kind, opened: query.iTrangThai });
            // A confirmation is final: nothing is confirmed that the inspector hasn't seen.
            if (!isShown(own, now)) throw new StaleRecordError();
            const ketQuaTong = mustFail(kind, own.head) ? 0 : undefined;
            return firstCheckForm({ idThuTuTrai, statusKiem, ketQuaTong, ...now });
          },
          storedWith(own.head, stored),
        ),
    },
  ];
}
