import { checkAnd_GetNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

export interface Limit {
  most: number;
  /** Shown below the line if more is typed. */
  note: string;
}

/** How the quantities of a list of lines are typed, bounded and sent. */
export interface QuantityRule<Line> {
  /** Name of the field with a line's quantity. */
  field: keyof Line;
  limitsOf: (line: Line) => Limit[];
  /** Message shown if a line to be sent exceeds a limit. Without it the limits only warn. */
  refusal?: string;
  /** Whole numbers only, for pieces and cartons. Lengths can have decimals, and stay texts. */
  whole?: boolean;
  /** For measured lengths, such as fabric: `meansDecimals` needn't ask about three decimals. */
  lengths?: boolean;
  /** Lines without a quantity are sent as well. */
  sendsZeros?: boolean;
}

/** Quantity of a line; text that is no number counts as 0. */
export const quantityOf = <Line>(line: Line, { field }: Pick<QuantityRule<Line>, 'field'>) =>
  rounded(checkAnd_GetNumber(line[field]));

/** Limits that a line exceeds. A quantity of 0 exceeds none, even if more than planned was taken before. */
export function passedLimits<Line>(line: Line, rule: QuantityRule<Line>): Limit[] {
  const quantity = quantityOf(line, rule);
  return quantity > 0 ? rule.limitsOf(line).filter(({ most }) => quantity > rounded(most)) : [];
}

/** The line after a keystroke in its field. */
export const withQuantity = <Line>(line: Line, { field, whole }: QuantityRule<Line>, text: string): Line => ({
  ...line,
  [field]: whole ? Number(text) : text || 0,
});

/** Returns the lines to send, and the reason if they can't be sent. Pass only lines that belong to the request. */
export function quantitiesToSend<Line>(lines: readonly Line[], rule: QuantityRule<Line>) {
  const sent = rule.sendsZeros ? [...lines] : lines.filter(line => quantityOf(line, rule) > 0);
  const refused = sent.some(line => passedLimits(line, rule).length > 0);
  return { lines: sent, refusal: refused ? rule.refusal : undefined };
}
