import type { AppAction } from '@/store/createReducer';

/**
 * The screen from which an action or callback was sent. If the user is on another record when the response
 * arrives, the message has to name the screen that it is about.
 */
const senders = new WeakMap<object, object>();
const names = new WeakMap<object, string>();
const inFront = new Set<object>();
let speaking: object | undefined;

/** Error messages that the user had already read when an action was sent automatically. */
const heard = new WeakMap<object, string>();
let hearing: string | undefined;

/**
 * For actions that `send` dispatches automatically after an error: if they fail with the same message, it isn't
 * shown again.
 */
export function muteRepeats(message: string, send: () => void) {
  hearing = message;
  try {
    send();
  } finally {
    hearing = undefined;
  }
}

export const isRepeat = (action: AppAction, message: string) =>
  heard.get(action)?.startsWith(message) === true;

const front = () => [...inFront].at(-1);

/**
 * Records that a screen, identified by its route, is in front. Returns the function to call when it no longer
 * is.
 */
export function showScreen(route: object, name: string): () => void {
  names.set(route, name);
  inFront.add(route);
  return () => void inFront.delete(route);
}

export const screenName = (route: object) => names.get(route) ?? '';

/** Records which screen sends an action: the one in front, or the one whose response has triggered the action. */
export function recordSender(action: AppAction) {
  if (hearing) heard.set(action, hearing);
  const screen = speaking ?? front();
  if (!screen) return;
  senders.set(action, screen);
  const parts: unknown[] = Object.values(action.payload ?? {});
  for (const part of parts) if (typeof part === 'function') senders.set(part, screen);
}

export const senderOf = (action: AppAction) => senders.get(action);
export const isSenderInFront = (action: AppAction) => senderOf(action) === front();

/**
 * Runs code that handles the response to `sent`, an action or a callback from it: messages shown there count as
 * its sender's.
 */
export function runAsSender(sent: object, say: () => void) {
  const before = speaking;
  speaking = senders.get(sent);
  try {
    say();
  } finally {
    speaking = before;
  }
}

/**
 * Returns a function to call when the message is shown: it gives the sender's name, or undefined if the sender
 * is in front.
 */
export function noticeName(): () => string | undefined {
  const sender = speaking;
  return () => (sender && sender !== front() ? names.get(sender) : undefined);
}
