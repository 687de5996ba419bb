import type { AxiosResponse } from 'axios';

import type { Change } from '@/store/watchers';
import { randomID } from '@/utils/ids';

/** A request as it went out, at first and last, and its reply once there is one. */
interface Sent {
  key: string;
  first: unknown;
  body: unknown;
  reply?: AxiosResponse;
}

/**
 * Something the user does: a press, a message, what stands in a form. Until it is known what became of it, its requests
 * go out under the same keys however often it is tried, so that the back end does them once.
 */
export class Deed {
  private sent = new Map<string, Sent>();
  private places = new Map<string, number>();
  /** The back end has kept what was sent before it was corrected: that is what stands there now. */
  keptFormer = false;

  /** What its requests do, where they don't say otherwise. */
  change: Change = 'adds';

  /** Another try sends the same requests in the same order. */
  begin(change = this.change) {
    this.change = change;
    this.places.clear();
  }

  /** Tells a request of this try from the others to the same address. */
  place(address: string) {
    const place = this.places.get(address) ?? 0;
    this.places.set(address, place + 1);
    return `${address} ${place}`;
  }

  former = (request: string) => this.sent.get(request);

  note(request: string, body: unknown, former?: Sent) {
    const sent: Sent = { key: former?.key ?? randomID(), first: former?.first ?? body, body };
    this.sent.set(request, sent);
    return sent;
  }

  /** It wasn't done. */
  forget(request: string) {
    this.sent.delete(request);
  }

  /** Something of it is done, or may be. */
  get mayBeDone() {
    return this.sent.size > 0;
  }

  /** The back end has answered well, and said that it won't do it. Beside others nobody knows which one that was. */
  refused() {
    if (this.sent.size === 1) this.sent.clear();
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
