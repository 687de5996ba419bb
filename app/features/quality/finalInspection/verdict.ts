import { sumOf } from '@/utils/numbers';

import type { PreFinalDefect, SampleSizeReply, StoredDefect, StoredRound } from './types';

/** What decides whether a shipment may leave: the defects found against those that its sample allows. */

export const PASSED = 1;
export const FAILED = 0;

/**
 * Severities of defects. `count`, `allowed` and `reported` name the fields in a defect, in the sample and in
 * the report.
 */
export const severities = [
  {
    name: 'Nghiêm trọng',
    count: 'loiNghiemTrong',
    allowed: 'num_SoLoiChoPhep_LoiNghienTrong',
    reported: 'num_SoLoiPhatHien_LoiNghienTrong',
  },
  {
    name: 'Chính',
    count: 'loiChinh',
    allowed: 'num_SoLoiChoPhep_LoiChinh',
    reported: 'num_SoLoiPhatHien_LoiChinh',
  },
  {
    name: 'Phụ',
    count: 'loiPhu',
    allowed: 'num_SoLoiChoPhep_LoiPhu',
    reported: 'num_SoLoiPhatHien_LoiPhu',
  },
] as const;
export type Severity = (typeof severities)[number];

type Counts = Pick<PreFinalDefect, Severity['count'] | 'isError'>;

export const foundOf = (defects: readonly Counts[], { count }: Severity) =>
  sumOf(defects, defect => (defect.isError ? defect[count] : 0));

/** More than allowed of one severity is enough, whatever the others say. */
export const verdictOf = (defects: readonly Counts[], sample: SampleSizeReply) =>
  severities.every(severity => foundOf(defects, severity) <= sample[severity.allowed]) ? PASSED : FAILED;

/** The verdict of a stored round; older ones hold it as a text alone. */
export const storedVerdict = ({
  kq_KiemTra,
  ketQua_KiemTra,
}: Pick<StoredRound, 'kq_KiemTra' | 'ketQua_KiemTra'>) =>
  kq_KiemTra ?? (ketQua_KiemTra.toLowerCase() === 'false' ? FAILED : PASSED);

/** The defects of a round that is shown or begun. */
export const defectsOf = (stored: readonly StoredDefect[]): PreFinalDefect[] =>
  stored.map(defect => ({ ...defect, isError: defect.kiemTra_HoanThien_ID > 0 }));

/** Toggles a defect; deselecting it clears its counts and location. */
export const ticked = (defect: PreFinalDefect): PreFinalDefect =>
  defect.isError
    ? { ...defect, isError: false, ma_ViTri: '', loiNghiemTrong: 0, loiChinh: 0, loiPhu: 0 }
    : { ...defect, isError: true };

/** A ticked defect is found once it says how often. */
export const isCounted = ({ loiNghiemTrong, loiChinh, loiPhu }: StoredDefect) =>
  loiNghiemTrong + loiChinh + loiPhu > 0;
