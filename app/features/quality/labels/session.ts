import type { LayoutMacCheck, LayoutMacRecord, LayoutMacShot } from './types';

/** What is stored together, under one name. */
export interface Session {
  tenMau: string;
  session_id: number;
}

/** An unnamed one must be found again too. */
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
      // Named when it was compared with another sample.
      record(fileMediaLayout, false, percent, percent === '100' ? '' : textError),
    ),
  ];
}

/** Whether it is stored as it is now: since then it may have been compared with another sample, or its error named. */
export const isAmong = (stored: LayoutMacRecord[], { id, percent, textError }: LayoutMacRecord) =>
  stored.some(record => record.id === id && record.percent === percent && record.textError === textError);
