/** A message of a thread; the text only where it is the user's own. */
export interface Said {
  id: number | string;
  text?: string | null;
}

/** Message that was sent without a response, with the IDs in its thread `before` that. */
export interface Lost {
  text: string;
  before: readonly Said['id'][];
}

/**
 * Remembers a message that may get lost; undefined if the thread isn't known, as the message couldn't be found
 * there later.
 */
export const lostIn = (thread: readonly Said[] | undefined, text: string): Lost | undefined =>
  thread && text.trim() ? { text: text.trim(), before: thread.map(({ id }) => id) } : undefined;

/**
 * Whether the message was added later. With numbers as IDs, older messages loaded with a later page don't count
 * as new.
 */
const isNew = (id: Said['id'], { before }: Lost) =>
  !before.some(old => old === id || Number(id) < Number(old));

/** Whether this is the lost message, not the same words said before. */
export const isFound = (lost: Lost, { id, text }: Said) => text?.trim() === lost.text && isNew(id, lost);

/**
 * For a worker, before it sends a message: whether an earlier request for it got no response, but the message
 * is in the thread.
 */
export const isThere = async (lost: Lost | undefined, read: () => Promise<readonly Said[]>) =>
  lost !== undefined && (await read()).some(said => isFound(lost, said));
