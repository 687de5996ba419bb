import type { AppAction } from '@/store/createReducer';

/**
 * From which screen something was sent. The answer may come when the user has gone on to another record: without a name
 * it would pass for that one's.
 */
const senders = new WeakMap<object, object>();
const names = new WeakMap<object, string>();
const inFront = new Set<object>();
let speaking: object | undefined;

/** What the user has read already when an action is sent without his asking. */
const heard = new WeakMap<object, string>();
let hearing: string | undefined;

/** What is sent by this fails without a word where it would say the same once more. */
export function muteRepeats(message: string, send: () => void) {
  hearing = message;
  try {
    send();
  } finally {
    hearing = undefined;
  }
}

/** Reads that leave the screen free: it already shows what they read again. */
const uncovered = new WeakSet<AppAction>();
let covers = true;

/** Whether the reads that `send` dispatches cover the screen until they have ended. */
export function withCover(isCovered: boolean, send: () => void) {
  const before = covers;
  covers = isCovered;
  try {
    send();
  } finally {
    covers = before;
  }
}

export const isCovering = () => covers;
export const isUncovered = (action: AppAction) => uncovered.has(action);

export const isRepeat = (action: AppAction, message: string) =>
  heard.get(action)?.startsWith(message) === true;

const front = () => [...inFront].at(-1);

/** A screen comes to the front, known by its route; gives what to call when it no longer is there. */
export function showScreen(route: object, name: string): () => void {
  names.set(route, name);
  inFront.add(route);
  return () => void inFront.delete(route);
}

export const screenName = (route: object) => names.get(route) ?? '';

/** The screen in front is what sends this action, or the one whose answer has led to it. */
export function recordSender(action: AppAction) {
  if (hearing) heard.set(action, hearing);
  if (!covers) uncovered.add(action);
  const screen = speaking ?? front();
  if (!screen) return;
  senders.set(action, screen);
  const parts: unknown[] = Object.values(action.payload ?? {});
  for (const part of parts) if (typeof part === 'function') senders.set(part, screen);
}

export const senderOf = (action: AppAction) => senders.get(action);
export const isSenderInFront = (action: AppAction) => senderOf(action) === front();

/** Runs what answers an action, or a callback that it carried: notices told in it are its sender's. */
export function runAsSender(sent: object, say: () => void) {
  const before = speaking;
  speaking = senders.get(sent);
  try {
    say();
  } finally {
    speaking = before;
  }
}

/** Gives, for a notice of this moment, what tells the name it needs when it is shown: none where its sender is in front. */
export function noticeName(): () => string | undefined {
  const sender = speaking;
  return () => (sender && sender !== front() ? names.get(sender) : undefined);
}
