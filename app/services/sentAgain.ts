import { isAxiosError } from 'axios';

import { randomID } from '@/utils/ids';

/** Whoever sends the same after that means to. */
const REMEMBERED = 15 * 60_000;

interface Attempt {
  key: string;
  since: number;
  /** It says how something shall be, such as approved, instead of adding to it. */
  sets: boolean;
}

const unanswered = new Map<string, Attempt>();

/** A server may have heard what it never answered. What it refused it has not done. */
const mayBeDone = (failure: unknown) => !isAxiosError(failure) || (failure.response?.status ?? 500) >= 500;

/**
 * Sends under a key of its own. What is sent again because no answer came goes under the same key, so that the
 * back end does it once and answers as it would have. What sets something and gets its answer ends that for earlier
 * settings: approved, withdrawn and approved again ends approved, though the first answer got lost.
 */
export async function underKey<T>(
  content: string,
  sets: boolean,
  send: (key: string) => Promise<T>,
): Promise<T> {
  const before = unanswered.get(content);
  const now = Date.now();
  const attempt = before && now - before.since < REMEMBERED ? before : { key: randomID(), since: now, sets };
  unanswered.set(content, attempt);
  try {
    const reply = await send(attempt.key);
    unanswered.delete(content);
    if (sets) unanswered.forEach((other, place) => other.sets && unanswered.delete(place));
    return reply;
  } catch (failure) {
    if (!mayBeDone(failure)) unanswered.delete(content);
    throw failure;
  }
}
