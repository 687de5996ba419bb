import { Text } from 'react-native';

import { CriterionRow } from '@/components/criteria/CriterionRow';
import { type Detail, detailsOf } from '@/components/criteria/detailsOf';
import { verdictOf } from '@/components/criteria/tally';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { AppTexts } from '@/theme';

import { isFilled } from './results';
import { SolutionField } from './SolutionField';
import type { CheckResults, QALeaderCriterionRow } from './types';

const photos = { limit: 4, size: { side: 800 } };
const error: Detail<QALeaderCriterionRow> = { label: 'Ảnh lỗi', photos: 'files', ...photos };
const repair: Detail<QALeaderCriterionRow>[] = [
  { label: 'Ghi chú', text: 'ghiChu', placeholder: 'Nhập ghi chú' },
  { label: 'Ảnh khắc phục', photos: 'files_KhacPhuc', ...photos },
  { label: 'Nội dung khắc phục', text: 'noiDungKhacPhuc', placeholder: 'Nhập nội dung sửa lỗi' },
];

const solvedLine = ({ nguyenNhan, giaiPhap }: QALeaderCriterionRow) =>
  nguyenNhan || giaiPhap ? (
    <Text style={AppTexts.body}>
      <Text style={AppTexts.strong}>Nguyên nhân: </Text>
      {nguyenNhan}
      {'\n'}
      <Text style={AppTexts.strong}>Giải pháp: </Text>
      {giaiPhap}
    </Text>
  ) : null;

/** A criterion of a check: what is wrong, whose work it was, why, and what is done about it. */
export const QALeaderRow = (
  row: QALeaderCriterionRow,
  edit: EditRow<QALeaderCriterionRow> | undefined,
  { nhanSuToMay: team }: CheckResults,
) => (
  <CriterionRow title={row.tenTieuChi} {...verdictOf(row, edit)} opens={row.ketQua === 0 || isFilled(row)}>
    {detailsOf(row, edit, [error, { label: 'Nhân viên', member: 'nhanVienSelected', team }])}
    {solvedLine(row)}
    {edit && <SolutionField row={row} onChange={edit} />}
    {detailsOf(row, edit, repair)}
  </CriterionRow>
);
