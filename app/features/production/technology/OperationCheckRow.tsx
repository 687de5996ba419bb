import { CriterionRow } from '@/components/criteria/CriterionRow';
import { type Detail, detailsOf } from '@/components/criteria/detailsOf';
import { verdictOf } from '@/components/criteria/tally';
import type { EditRow } from '@/components/criteria/useEditedRows';

import { isFilled, titleOf } from './results';
import type { CheckCriterionRow, CheckResults } from './types';

const photos = { limit: 3, size: { side: 800 } };
const details: Detail<CheckCriterionRow>[] = [
  { label: 'Ghi chú', text: 'ghiChu', placeholder: 'Nhập ghi chú' },
  { label: 'Ảnh lỗi', photos: 'files', ...photos },
  { label: 'Ảnh khắc phục', photos: 'files_KhacPhuc', ...photos },
  { label: 'Nội dung khắc phục', text: 'noiDungKhacPhuc', placeholder: 'Nhập nội dung sửa lỗi' },
];

/** Criterion of an operation check: whether a sewing operation is done to standard, and who is at fault. */
export const OperationCheckRow = (
  row: CheckCriterionRow,
  edit: EditRow<CheckCriterionRow> | undefined,
  { nhanSuToMay: team }: CheckResults,
) => (
  <CriterionRow title={titleOf(row)} {...verdictOf(row, edit)} opens={row.ketQua === 0 || isFilled(row)}>
    {detailsOf(row, edit, [{ label: 'Nhân sự may', member: 'nhanVienSelected', team }, ...details])}
  </CriterionRow>
);
