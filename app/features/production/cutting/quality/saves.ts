import { isJudged } from '@/components/criteria/tally';
import type { Save } from '@/components/criteria/useSaving';
import { mayReplace } from '@/components/unsaved/mayReplace';
import { dialogs } from '@/notices/dialogs';
import { Outdated } from '@/store/restsOn';
import { AppColors } from '@/theme';

import {
  checkedParts,
  firstCheckForm,
  hasTooManyFaulty,
  notAllChecked,
  onNewestCheck,
  refuseParts,
  refuseSpread,
  refuseUntold,
  secondCheckForm,
  tooManyFaulty,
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

const refuseRow = (row: CheckRow) => !isJudged(row) && notAllChecked;
const isPassed = (rows: readonly CheckRow[]) => rows.every(row => !row.isKetQuaTong || row.ketQua === 1);

/** What a check of the spread, and what one of the cut parts needs before it is saved. */
const refusals = (
  kind: CheckKind,
  counts: Counts,
  untold: Opened['untold'],
): Record<'draft' | 'confirmed', Partial<CheckSave>> => {
  const spread: Partial<CheckSave> = { refuseRow, refuse: ({ rows, head }) => refuseSpread(rows, head) };
  if (kind === spreadCheck) return { draft: spread, confirmed: spread };
  const cut: Partial<CheckSave> = {
    refuseRow,
    refuse: ({ head }) => refuseUntold(untold, head) || refuseParts(head),
  };
  return {
    // The criteria are looked at once the parts are counted.
    draft: checkedParts(counts) > 0 ? cut : { refuse: () => 'Bạn phải nhập số lượng chi tiết BTP' },
    confirmed: cut,
  };
};

/** Whatever the inspector thinks of the whole. */
const mustFail = (kind: CheckKind, counts: Counts) => kind !== spreadCheck && hasTooManyFaulty(counts);

const asksFirst =
  (kind: CheckKind): CheckSave['ask'] =>
  async ({ rows, head }) => {
    const question = isPassed(rows) ? 'Bạn chắc chắn chứ?' : 'Khi xác nhận bạn sẽ phải thực hiện kiểm lại';
    const isSure = await dialogs.ask('Thông báo', question, ['Đồng ý', 'Hủy']);
    return isSure && (!mustFail(kind, head) || dialogs.ask('Cảnh báo', tooManyFaulty, ['Tiếp tục', 'Hủy']));
  };

/** No draft: it can't be taken back. */
const FINAL = AppColors.green;

interface Opened {
  kind: CheckKind;
  /** The check as it was read, and what has asked for it. */
  held: LayCheck | undefined;
  query: CheckQuery;
  /** Which of the two checks is to be filled in. */
  open: CheckRow['lanKiem'] | undefined;
  counts: Counts | undefined;
  /** Those that a draft has and nobody tells. */
  untold: readonly (keyof Counts)[];
  onSent: (counts: Counts) => void;
}

/** The buttons that store the first or the second check of a lay, whichever is open. */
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
        refuseRow,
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
            if (!(await mayReplace(now.replaced))) throw new Outdated();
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
      send: ({ rows, head }, stored) => {
        const ketQuaTong = mustFail(kind, head) ? 0 : undefined;
        return confirmKetQuaQuality(
          held,
          query,
          firstCheckForm({ idThuTuTrai, rows, counts: head, statusKiem, ketQuaTong }),
          storedWith(head, stored),
        );
      },
    },
  ];
}
