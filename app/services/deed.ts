import { randomID } from '@/utils/ids';

/** A request as it was sent first. */
interface First {
  key: string;
  send: (key: string) => Promise<unknown>;
  body: unknown;
}

/**
 * Something the user does: one press, one message, one garment. What is sent for it has keys of its own, the same
 * ones however often it is tried, so that the back end does it once.
 */
export class Deed {
  private first = new Map<string, First>();
  private sent = new Map<string, number>();

  /** Another try sends the same requests in the same order. */
  begin() {
    this.sent.clear();
  }

  /** Tells a request of this try from the others to the same address. */
  place(address: string) {
    const place = this.sent.get(address) ?? 0;
    this.sent.set(address, place + 1);
    return `${address} ${place}`;
  }

  /** It went out before, and nobody knows what became of it. */
  hasSent(request: string) {
    return this.first.has(request);
  }

  /** How the request was sent first: now, if it never was. */
  firstOf(request: string, send: First['send'], body: unknown): First {
    const first = this.first.get(request) ?? { key: randomID(), send, body };
    this.first.set(request, first);
    return first;
  }

  /** Something of it is done, or may be. */
  get mayBeDone() {
    return this.first.size > 0;
  }

  /** It wasn't done, or shall be done once more: the next one has another key. */
  forget(request: string) {
    this.first.delete(request);
  }

  /** The back end has answered well, and said that it won't do it. Beside others nobody knows which one that was. */
  refused() {
    if (this.first.size === 1) this.first.clear();
  }

  /** For what says how something shall be: another setting has been made since. */
  forgetSettings() {
    for (const request of this.first.keys()) if (!request.startsWith('post')) this.first.delete(request);
  }
}

let current: Deed | undefined;

/**
 * The deed that a request is made for. It is known until the first `await` of a service; `request` waits for its body
 * itself.
 */
export function deedOfNow(): Deed {
  if (!current && __DEV__)
    throw new Error('This change would be done twice if its answer got lost: see `deedOfNow`');
  return current ?? new Deed();
}

export function inDeed<T>(deed: Deed | undefined, steps: () => T): T {
  const outer = current;
  current = deed;
  try {
    return steps();
  } finally {
    current = outer;
  }
}

/** Those that may not be done yet, by what stands for them. */
const begun = new WeakMap<object, Deed>();

export const isBegun = (owner: object) => begun.has(owner);

/** The deed that something stands for, such as a message, until it is done. */
export function deedOf(owner: object, begin = () => new Deed()): Deed {
  const deed = begun.get(owner) ?? begin();
  begun.set(owner, deed);
  return deed;
}

/** It is kept in another form. */
export function goesOnAs(kept: object, owner: object) {
  const deed = begun.get(owner);
  if (deed) begun.set(kept, deed);
}

/** Nobody has to ask any more what became of it. */
export const settle = (owner: object) => void begun.delete(owner);

/** For what is a deed of its own though no press of its own sends it, such as each of several photos. */
export async function sendAs<T>(owner: object, send: () => Promise<T>): Promise<T> {
  const deed = deedOf(owner);
  deed.begin();
  const reply = await inDeed(deed, send);
  settle(owner);
  return reply;
}
