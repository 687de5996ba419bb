import type { AxiosResponse } from 'axios';

import type { Change } from '@/store/watchers';
import { randomID } from '@/utils/ids';

/** A request as it went out last, and its reply once there is one. */
export interface Sent {
  key: string;
  body: unknown;
  /** What may have been stored, the likeliest first. */
  tried: unknown[];
  reply?: AxiosResponse;
  /** The requests that take it back, once they have begun: another try goes on with them. */
  withdrawal?: (Step & { key: string })[];
}

/** One of the requests that take a stored record back. */
export interface Step {
  url: string;
  method: 'put' | 'delete';
  data: unknown;
}

/**
 * Something that the user does, such as pressing a button or sending a form, with the requests that it takes. However
 * often it is tried, each of its requests has the same `Idempotency-Key`, so that the back end stores it once.
 */
export class Deed {
  private sent = new Map<string, Sent>();
  private places = new Map<string, number>();
  /** An earlier try was stored, and its correction wasn't: the record is as it was first sent. */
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
    const sent: Sent = { key: former?.key ?? randomID(), body, tried: former?.tried ?? [] };
    this.sent.set(request, sent);
    return sent;
  }

  /** The back end hasn't stored this request: the next try gets a new key. */
  forget(request: string) {
    this.sent.delete(request);
  }

  /** Some of its requests have been stored, or may have been. */
  get mayBeDone() {
    return this.sent.size > 0;
  }

  /**
   * The back end has refused with a good status. With several requests nobody knows which one: then all keep their
   * keys.
   */
  refused() {
    if (this.sent.size === 1) this.sent.clear();
  }
}

let current: Deed | undefined;

/**
 * The deed that a request is made for. It is only known until the first `await` of a service: so a service calls
 * `request` before it waits for anything. A body that isn't there yet is given to `request` as a promise.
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

/** Deeds that haven't succeeded yet, by their owners. */
const begun = new WeakMap<object, Deed>();

export const isBegun = (owner: object) => begun.has(owner);

/** The deed of an owner, such as a form or a message; a new one after the last has succeeded. */
export function deedOf(owner: object, begin = () => new Deed()): Deed {
  const deed = begun.get(owner) ?? begin();
  begun.set(owner, deed);
  return deed;
}

/** The owner's deed is over: its next one is new. */
export const settle = (owner: object) => void begun.delete(owner);

/** For things that go out with one press but are stored one by one, such as photos: each is a deed of its own. */
export async function sendAs<T>(owner: object, send: () => Promise<T>): Promise<T> {
  const deed = deedOf(owner);
  deed.begin();
  const reply = await inDeed(deed, send);
  settle(owner);
  return reply;
}
