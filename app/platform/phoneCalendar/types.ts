/** An event of the phone's own calendar; start and end in epoch milliseconds. */
export interface PhoneEvent {
  title: string;
  notes: string;
  start: number;
  end: number;
}

export interface HeldEvent {
  title: string;
  notes: string;
  delete: () => Promise<void>;
}
