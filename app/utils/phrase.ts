import { asText } from './common';

/** A separator, which is only needed between two values: " - ", " → ", ", ", a new line. */
const JOINT = /^[\s·,/>→-]*$/;

/**
 * Builds a text from values that the back end may leave out: phrase`${from} -> ${to}`. A missing value is left
 * out together with its separator.
 */
export function phrase(pieces: TemplateStringsArray, ...values: unknown[]): string {
  let written = '';
  let joins = false;
  pieces.forEach((piece, index) => {
    const value = asText(values[index]);
    const isJoint = index > 0 && index < values.length && JOINT.test(piece);
    if (!isJoint || (joins && value)) written += piece;
    written += value;
    joins = (isJoint && joins) || value !== '';
  });
  return written;
}
