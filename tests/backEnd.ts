import axios from 'axios';
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

import type { Fault, Spoiled } from '../devserver/faults';

const server = process.env.EXPO_PUBLIC_SERVER!;

/**
 * Runs a new mock back end for the tests of a file, and lifts all faults after each test. `clock` is its time
 * at the start.
 */
export function withBackEnd(clock = '') {
  let backEnd: ChildProcess;
  beforeAll(async () => {
    const folder = join(__dirname, '..');
    backEnd = spawn(process.execPath, ['--import', 'tsx', 'devserver/main.ts', new URL(server).port], {
      cwd: folder,
      env: { ...process.env, CLOCK: clock },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const hasStarted = once(backEnd.stdout!, 'data').then(() => true);
    if (!(await Promise.race([hasStarted, once(backEnd, 'exit').then(() => false)])))
      throw new Error(`The mock back end can't start at ${server}: the reason is printed above`);
    // Starting it takes long on a busy machine.
  }, 60_000);
  afterEach(async () => {
    await outside('DELETE', 'faults');
    await spoil();
    // Requests that the company's real back end would have rejected.
    expect(await outside('GET', 'breaches')).toEqual([]);
  });
  afterAll(async () => {
    backEnd.kill('SIGKILL');
    await once(backEnd, 'exit');
  });
}

/** Sets the mock back end's switches, or reads what it keeps for tests, such as its mailbox. */
export async function outside<T = any>(method: string, path: string, body?: object): Promise<T> {
  return (await axios.request({ method, url: `${server}/outside/${path}`, data: body })).data;
}

/**
 * Makes requests to a route, such as `'PUT /zund/api/profile/phone'`, fail, wait or get a false response, until
 * the returned function is called.
 */
export async function fault(route: string, fault: Fault): Promise<() => Promise<void>> {
  await outside('PUT', 'faults', { route, ...fault });
  return () => outside('DELETE', `faults?${new URLSearchParams({ route })}`);
}

/** Waits until a `delay` or `replyDelay` of the route is holding a request. */
export const holding = (route: string) =>
  until(() => outside('GET', `faults?${new URLSearchParams({ route })}`));

/** Spoils the responses that signed-in users read; without an argument, no longer. */
export const spoil = (how?: Spoiled) => outside<void>('PUT', 'spoiled', { how });

/** Waits until `read` returns a truthy value, such as an expected state of the store, the phone or the back end. */
export async function until<T>(read: () => T | Promise<T>, ms = 30_000): Promise<NonNullable<T>> {
  const end = Date.now() + ms;
  for (;;) {
    const value = await read();
    if (value) return value;
    if (Date.now() > end) throw new Error('Waited in vain');
    await new Promise(resolve => setTimeout(resolve, 10));
  }
}
