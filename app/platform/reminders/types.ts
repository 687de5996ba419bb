/**
 * Reminds whoever has the phone at that time, also after a change of shift: it must not contain anything private.
 */
export interface Reminder {
  /** Identifies what the reminder is about: a new one with the same key replaces it. */
  key: string;
  title: string;
  body: string;
  /** In epoch milliseconds. A reminder for a time in the past appears at once. */
  at: number;
  /** What a push message about the record carries, its kind as `type`: a tap opens the same screen. */
  about: { type: string; [field: string]: unknown };
}
