export interface Reminder {
  /** What it is about: another one for the same takes its place. */
  key: string;
  title: string;
  body: string;
  /** In epoch milliseconds. Where that has passed it shows at once. */
  at: number;
  /** What a push message about the record carries, its kind as `type`: a tap opens the same screen. */
  about: { type: string; [field: string]: unknown };
}
