import type { Server } from 'node:http';

import type { Accounts } from './accounts';
import type { Permission, Person } from './company';
import { type Call, Refusal, type Routes } from './http';
import type { Outside } from './outside';

export type UserHandler = (call: Call, user: Person) => unknown;

/** What a feature's file brings: its endpoints, and who has the rights they know. */
export interface Served {
  /** For whoever isn't signed in. */
  open?: Routes;
  /** By method and path; where the app's addresses begin is in `settings/demo.json`. */
  routes?: Record<string, UserHandler>;
  /** Whom a request comes from, where the area is a server with a sign-in of its own. */
  caller?: (call: Call) => Person;
  /** What people may do, by personnel code. The manager may do everything. */
  holders?: Record<string, readonly Permission[]>;
  /** Begins what doesn't go by requests; gives what ends it. */
  live?: (server: Server) => () => void;
}

/** Made anew at every start, with records of its own. */
export type Area = (accounts: Accounts, outside: Outside) => Served;

/** Records that several areas work on: one set for each back end. */
export function shared<T>(make: (accounts: Accounts) => T) {
  const made = new WeakMap<Accounts, T>();
  return (accounts: Accounts): T => {
    const held = made.get(accounts) ?? make(accounts);
    made.set(accounts, held);
    return held;
  };
}

/** For endpoints that not everybody may call: of several rights any one opens them. */
export const withRight =
  (rights: Permission | readonly Permission[], handler: UserHandler): UserHandler =>
  (call, user) => {
    if (![rights].flat().some(right => user.permissions.includes(right))) {
      throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền thực hiện chức năng này');
    }
    return handler(call, user);
  };

/**
 * What the app reads of an endpoint's reply, told by the service or declared request that asks for it. A handler that
 * is declared to give it doesn't compile without a field: `({ params }): ReplyTo<typeof getDetail> => …`.
 */
export type ReplyTo<Ask> = Ask extends (...args: any[]) => Promise<{ data: infer R }>
  ? Sent<R>
  : Ask extends { readonly answers?: infer R }
    ? Sent<R>
    : never;

/** Back ends write null for what can be missing. */
export type Sent<R> = R extends undefined
  ? R | null
  : R extends object
    ? { [Field in keyof R]: Sent<R[Field]> }
    : R;
