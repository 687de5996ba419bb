import { emptiedAsZero, readNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import type { EmpGradingNhanSuItem } from './types';

const LEAST = 0;
const MOST = 10;

/** A line as a member of the panel fills it in. */
export interface GradedLine extends Pick<
  EmpGradingNhanSuItem,
  'idEmpGrading_NhanSu' | 'maNS' | 'hoTen' | 'noiDungCaiTien' | 'replyContent'
> {
  /** As it was typed, such as "7." on the way to "7.5". */
  point: string;
  /** From 1, as it is called out to the panel. */
  number: number;
}

export const gradedLines = (lines: readonly EmpGradingNhanSuItem[]): GradedLine[] =>
  lines.map(({ idEmpGrading_NhanSu, maNS, hoTen, noiDungCaiTien, replyContent, point }, place) => ({
    idEmpGrading_NhanSu,
    maNS,
    hoTen,
    noiDungCaiTien,
    replyContent,
    point: point === undefined ? '' : String(point),
    number: place + 1,
  }));

/** Returns the typed mark, or `undefined` if it isn't valid. An empty field counts as 0. */
export function typedMark(text: string): string | undefined {
  const mark = readNumber(text);
  if (mark === undefined || mark < LEAST || mark > MOST) return undefined;
  return emptiedAsZero(text.trim().replace(',', '.'));
}

export const isUngraded = ({ point }: GradedLine) => point.trim() === '';

/** Lists the presenters without a mark, as one text; `undefined` if all have one. */
export function forgottenText(lines: readonly GradedLine[]): string | undefined {
  const forgotten = lines
    .filter(isUngraded)
    .map(({ number, maNS, hoTen }) => phrase`NHÂN SỰ ${number}: ${maNS} - ${hoTen}`);
  return forgotten.length ? [`CHƯA TRẢ LỜI : `, ...forgotten].join('\n\n') : undefined;
}

export const marksToSend = (lines: readonly GradedLine[]) =>
  lines.map(({ number: _number, point, ...line }) => ({ ...line, point: Number(point) }));
