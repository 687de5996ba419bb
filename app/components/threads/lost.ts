/** A message of a thread; the text only where it is the user's own. */
export interface Said {
  id: number | string;
  text?: string | null;
}

/** A message that got no answer, and what stood in its thread `before` it was sent. */
export interface Lost {
  text: string;
  before: readonly Said['id'][];
}

/** What is to be remembered of a message; nothing where no thread could tell it later. */
export const lostIn = (thread: readonly Said[] | undefined, text: string): Lost | undefined =>
  thread && text.trim() ? { text: text.trim(), before: thread.map(({ id }) => id) } : undefined;

/** Where messages are numbered, older ones that come with a later page aren't new. */
const isNew = (id: Said['id'], { before }: Lost) =>
  !before.some(old => old === id || Number(id) < Number(old));

/** Whether this is the lost message, not the same words said before. */
export const isFound = (lost: Lost, { id, text }: Said) => text?.trim() === lost.text && isNew(id, lost);

/** For a worker, before it sends a message: whether that is one that got no answer, and stands in its thread after all. */
export const isThere = async (lost: Lost | undefined, read: () => Promise<readonly Said[]>) =>
  lost !== undefined && (await read()).some(said => isFound(lost, said));
