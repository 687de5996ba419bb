import { phrase } from '@/utils/phrase';

import type { EmpGradingNhanSuItem } from './types';

export const MOST = 10;

/** A line as a member of the panel fills it in. */
export interface GradedLine extends Pick<
  EmpGradingNhanSuItem,
  'idEmpGrading_NhanSu' | 'maNS' | 'hoTen' | 'noiDungCaiTien' | 'replyContent'
> {
  point: string;
  /** From 1, as it is called out to the panel. */
  number: number;
}

export const gradedLines = (lines: readonly EmpGradingNhanSuItem[]): GradedLine[] =>
  lines.map(({ idEmpGrading_NhanSu, maNS, hoTen, noiDungCaiTien, replyContent, point }, index) => ({
    idEmpGrading_NhanSu,
    maNS,
    hoTen,
    noiDungCaiTien,
    replyContent,
    point: point === undefined ? '' : String(point),
    number: index + 1,
  }));

export const isUngraded = ({ point }: GradedLine) => point.trim() === '';

/** Returns why a line can't be sent. */
export const validateMark = (line: GradedLine) =>
  isUngraded(line)
    ? 'CHƯA TRẢ LỜI'
    : Number(line.point) > MOST && phrase`Điểm của ${line.hoTen}: tối đa ${MOST}`;

/** Lists the presenters without a mark, as one text; `undefined` if all have one. */
export function forgottenText(lines: readonly GradedLine[]): string | undefined {
  const forgotten = lines
    .filter(isUngraded)
    .map(({ number, maNS, hoTen }) => phrase`NHÂN SỰ ${number}: ${maNS} - ${hoTen}`);
  return forgotten.length ? [`CHƯA TRẢ LỜI : `, ...forgotten].join('\n\n') : undefined;
}

export const marksToSend = (lines: readonly GradedLine[]) =>
  lines.map(({ number: _number, point, ...line }) => ({ ...line, point: Number(point) }));
