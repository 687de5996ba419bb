import { CriterionRow } from '@/components/criteria/CriterionRow';
import { type Detail, detailsOf } from '@/components/criteria/detailsOf';
import { verdictOf } from '@/components/criteria/tally';
import type { EditRow } from '@/components/criteria/useEditedRows';

import { isFilled, titleOf } from './results';
import type { CheckCriterionRow } from './types';

const details: Detail<CheckCriterionRow>[] = [
  { label: 'Ảnh', photos: 'files', limit: 2, size: { height: 500 } },
  { label: 'Ghi chú', text: 'ghiChu', placeholder: 'Nhập ghi chú' },
];

/** Criterion of an improvement check: whether a device that makes an operation easier is in use. */
export const ImprovementCheckRow = (row: CheckCriterionRow, edit: EditRow<CheckCriterionRow> | undefined) => (
  <CriterionRow title={titleOf(row)} {...verdictOf(row, edit)} opens={row.ketQua === 0 || isFilled(row)}>
    {detailsOf(row, edit, details)}
  </CriterionRow>
);
