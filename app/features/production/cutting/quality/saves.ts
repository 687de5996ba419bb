import { isJudged } from '@/components/criteria/tally';
import type { Save } from '@/components/criteria/useSaving';
import type { Filled } from '@/components/criteria/useSheet';
import { mayReplace } from '@/components/unsaved/mayReplace';
import { dialogs } from '@/notices/dialogs';
import { reloadShown } from '@/store/shown';
import { AppColors } from '@/theme';
import { isEqual_OBJECT } from '@/utils/common';

import {
  checkedParts,
  firstCheckForm,
  hasTooManyFaulty,
  notAllChecked,
  type onNewestCheck,
  refuseParts,
  refuseSpread,
  secondCheckForm,
  tooManyFaulty,
} from './check';
import { type CheckKind, spreadCheck } from './kinds';
import { confirmKetQuaQuality, on_UpdateKetQuaQuality, on_UpdateKetQuaQuality_Lan2 } from './requests';
import type { CheckRow, Counts } from './types';

type CheckSave = Save<CheckRow, Counts>;
type FilledCheck = Pick<Filled<CheckRow, Counts>, 'rows' | 'head' | 'known'>;

const refuseRow = (row: CheckRow) => !isJudged(row) && notAllChecked;
const isPassed = (rows: readonly CheckRow[]) => rows.every(row => !row.isKetQuaTong || row.ketQua === 1);

/** What a check of the spread, and what one of the cut parts needs before it is saved. */
const refusals = (kind: CheckKind, counts: Counts): Record<'draft' | 'confirmed', Partial<CheckSave>> => {
  const spread: Partial<CheckSave> = { refuseRow, refuse: ({ rows, head }) => refuseSpread(rows, head) };
  if (kind === spreadCheck) return { draft: spread, confirmed: spread };
  const cut: Partial<CheckSave> = { refuseRow, refuse: ({ head }) => refuseParts(head) };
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

/** The buttons that store the first or the second check of a lay, whichever is open. */
export function savesOf(
  { idThuTuTrai, kind }: { idThuTuTrai: number; kind: CheckKind },
  open: CheckRow['lanKiem'] | undefined,
  counts: Counts | undefined,
  /** Tells how a check goes out; nothing where that can't be known. */
  withColleagues: (own: FilledCheck) => Promise<ReturnType<typeof onNewestCheck> | undefined>,
): CheckSave[] {
  if (!open || !counts) return [];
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
          on_UpdateKetQuaQuality_Lan2(secondCheckForm({ idThuTuTrai, rows, statusKiem }), () => stored()),
      },
    ];
  const { draft, confirmed } = refusals(kind, counts);
  return [
    {
      label: 'Lưu nháp',
      part,
      ...draft,
      send: async (own, stored) => {
        const now = await withColleagues(own);
        if (!now || !(await mayReplace(now.replaced))) return undefined;
        return on_UpdateKetQuaQuality(firstCheckForm({ idThuTuTrai, statusKiem: status_view, ...now }), () =>
          stored(),
        );
      },
    },
    {
      label: 'Xác nhận',
      fill: FINAL,
      part,
      ...confirmed,
      unchanged: true,
      ask: asksFirst(kind),
      send: async (own, stored) => {
        const now = await withColleagues(own);
        if (!now) return undefined;
        // It is confirmed for good, so as the user has seen it.
        if (!isEqual_OBJECT([now.rows, now.counts], [own.rows, own.head])) {
          await dialogs.tell('', 'Phiếu vừa được cập nhật. Hãy xem lại trước khi xác nhận.', 'warning');
          reloadShown();
          return undefined;
        }
        if (!(await mayReplace(now.replaced))) return undefined;
        const ketQuaTong = mustFail(kind, now.counts) ? 0 : undefined;
        return confirmKetQuaQuality(firstCheckForm({ idThuTuTrai, statusKiem, ketQuaTong, ...now }), () =>
          stored(),
        );
      },
    },
  ];
}
