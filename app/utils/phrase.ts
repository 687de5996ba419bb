import { asText } from './common';

/** What joins two values, and means nothing without both: " - ", " → ", ", ", a new line. */
const JOINT = /^[\s·,/>→-]*$/;

/**
 * A text for people, made of values that the back end may leave out: phrase`${from} -> ${to}`. What is missing is
 * blank, and takes the sign along that would have joined it.
 */
export function phrase(pieces: TemplateStringsArray, ...values: unknown[]): string {
  let written = '';
  let joins = false;
  pieces.forEach((piece, place) => {
    const value = asText(values[place]);
    const isJoint = place > 0 && place < values.length && JOINT.test(piece);
    if (!isJoint || (joins && value)) written += piece;
    written += value;
    joins = (isJoint && joins) || value !== '';
  });
  return written;
}
