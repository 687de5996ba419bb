import { checkAnd_GetNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

export interface Limit {
  most: number;
  /** Stands under the line when more is typed. */
  note: string;
}

/** How the quantities of a list of lines are typed, bounded and sent. */
export interface QuantityRule<Line> {
  /** Where a line holds its quantity. */
  field: keyof Line;
  limitsOf: (line: Line) => Limit[];
  /** Told when a line to be sent passes a limit. Without it the limits only warn. */
  refusal?: string;
  /** Pieces and cartons. Lengths can have decimals and stay texts, as they are typed. */
  whole?: boolean;
  /** Measured, as fabric is: three decimals are meant so. */
  lengths?: boolean;
  /** Lines without a quantity are sent as well. */
  sendsZeros?: boolean;
}

/** What can't be read counts as nothing. */
export const quantityOf = <Line>(line: Line, { field }: Pick<QuantityRule<Line>, 'field'>) =>
  rounded(checkAnd_GetNumber(line[field]));

/** A line that takes nothing passes no limit, also where more was taken before than planned. */
export function passedLimits<Line>(line: Line, rule: QuantityRule<Line>): Limit[] {
  const quantity = quantityOf(line, rule);
  return quantity > 0 ? rule.limitsOf(line).filter(({ most }) => quantity > rounded(most)) : [];
}

/** The line after a keystroke in its field. */
export const withQuantity = <Line>(line: Line, { field, whole }: QuantityRule<Line>, text: string): Line => ({
  ...line,
  [field]: whole ? Number(text) : text || 0,
});

/** A number that was left at its point goes out without it. */
export function finished<Line>(line: Line, { field }: Pick<QuantityRule<Line>, 'field'>): Line {
  const typed = line[field];
  return typeof typed === 'string' && typed.endsWith('.')
    ? { ...line, [field]: typed.slice(0, -1) || 0 }
    : line;
}

/** What of these lines is sent, and why it can't be. Give it no others than those that go along. */
export function quantitiesToSend<Line>(lines: readonly Line[], rule: QuantityRule<Line>) {
  const sent = rule.sendsZeros ? lines : lines.filter(line => quantityOf(line, rule) > 0);
  const refused = sent.some(line => passedLimits(line, rule).length > 0);
  return {
    lines: sent.map(line => finished(line, rule)),
    refusal: refused ? rule.refusal : undefined,
  };
}
