import type { Server } from 'node:http';

import type { Accounts } from './accounts';
import type { Permission, Person } from './company';
import { type Call, Refusal, type Routes } from './http';
import type { Outside } from './outside';

export type UserHandler = (call: Call, user: Person) => unknown;

/** What an area of the mock back end provides: its endpoints, and the rights that people have there. */
export interface Served {
  /** Endpoints that work without signing in. */
  open?: Routes;
  /** Endpoints for signed-in users, by method and path. The base addresses are in `settings/demo.json`. */
  routes?: Record<string, UserHandler>;
  /** Returns who sent a request; only for areas that simulate a separate server with its own sign-in. */
  caller?: (call: Call) => Person;
  /** Rights by personnel code. The manager has all of them anyway. */
  holders?: Record<string, readonly Permission[]>;
  /** Starts what doesn't work by requests, such as sockets; returns a function that stops it. */
  live?: (server: Server) => () => void;
}

/** Creates an area with new records, at every start of the mock back end. */
export type Area = (accounts: Accounts, outside: Outside) => Served;

/** Shares records between areas: `make` runs once for each mock back end. */
export function shared<T>(make: (accounts: Accounts) => T) {
  const made = new WeakMap<Accounts, T>();
  return (accounts: Accounts): T => {
    const held = made.get(accounts) ?? make(accounts);
    made.set(accounts, held);
    return held;
  };
}

/** Restricts an endpoint to people who have at least one of these rights. */
export const withRight =
  (rights: Permission | readonly Permission[], handler: UserHandler): UserHandler =>
  (call, user) => {
    if (![rights].flat().some(right => user.permissions.includes(right))) {
      throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền thực hiện chức năng này');
    }
    return handler(call, user);
  };

/**
 * The part of an endpoint's response that the app reads, taken from the service or declared request that calls
 * it. With this return type a handler only compiles if it returns every field: `({ params }): ReplyTo<typeof
 * getDetail> => …`.
 */
export type ReplyTo<Ask> = Ask extends (...args: any[]) => Promise<{ data: infer R }>
  ? Sent<R>
  : Ask extends { readonly answers?: infer R }
    ? Sent<R>
    : never;

/** Back ends send null for optional fields. */
export type Sent<R> = R extends undefined
  ? R | null
  : R extends object
    ? { [Field in keyof R]: Sent<R[Field]> }
    : R;
