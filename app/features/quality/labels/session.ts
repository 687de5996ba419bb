import type { LayoutMacCheck, LayoutMacRecord, LayoutMacShot } from './types';

/** What is stored together, under one name. */
export interface Session {
  tenMau: string;
  session_id: number;
}

/** The default name "noname" makes sure that the session can be found again. */
export const newSession = (name: string): Session => ({
  tenMau: name.replace(/\s+/g, '') || 'noname',
  session_id: Date.now(),
});

/** The photos of a session as they are stored: the sample first, then each label with what was found out about it. */
export function recordsOf(
  session: Session,
  sample: LayoutMacShot,
  checks: LayoutMacCheck[],
): LayoutMacRecord[] {
  const record = ({ id, image, text }: LayoutMacShot, isMau: boolean, percent = '0', textError = '') => ({
    ...session,
    id,
    isMau,
    percent,
    textError,
    file: image,
    noiDung: text,
  });
  return [
    record(sample, true),
    ...checks.map(({ fileMediaLayout, percent, textError }) =>
      // A label that matches has no error. `textError` may still be set from the comparison with an earlier
      // sample.
      record(fileMediaLayout, false, percent, percent === '100' ? '' : textError),
    ),
  ];
}

/** Whether a record is saved in its current state: its result or its error may have changed since the last save. */
export const isAmong = (stored: LayoutMacRecord[], { id, percent, textError }: LayoutMacRecord) =>
  stored.some(record => record.id === id && record.percent === percent && record.textError === textError);
