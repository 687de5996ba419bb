/** A message's own data: a map of texts. */
export type PushData = Record<string, string>;

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: PushData;
}
