import axios from 'axios';
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

import type { Fault, Spoiled } from '../devserver/faults';

const server = process.env.EXPO_PUBLIC_SERVER!;

/** Runs the stand-in back end, fresh, for the tests of a file. Each test starts without faults. `clock`: its time at first. */
export function withBackEnd(clock = '') {
  let backEnd: ChildProcess;
  beforeAll(async () => {
    const folder = join(__dirname, '..');
    backEnd = spawn(process.execPath, ['--import', 'tsx', 'devserver/main.ts', new URL(server).port], {
      cwd: folder,
      env: { ...process.env, CLOCK: clock },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    await once(backEnd.stdout!, 'data');
    // A busy machine takes long to start it.
  }, 60_000);
  afterEach(async () => {
    await outside('DELETE', 'faults');
    await spoil();
    // What the company's back end would have refused.
    expect(await outside('GET', 'breaches')).toEqual([]);
  });
  afterAll(async () => {
    backEnd.kill('SIGKILL');
    await once(backEnd, 'exit');
  });
}

/** Turns the stand-in's switches or reads what it keeps for tests, e.g. its mailbox. */
export async function outside<T = any>(method: string, path: string, body?: object): Promise<T> {
  return (await axios.request({ method, url: `${server}/outside/${path}`, data: body })).data;
}

/** Makes a route fail, wait or lie, `'PUT /zund/api/profile/phone'`, until what is given back is called. */
export async function fault(route: string, fault: Fault): Promise<() => Promise<void>> {
  await outside('PUT', 'faults', { route, ...fault });
  return () => outside('DELETE', `faults?${new URLSearchParams({ route })}`);
}

/** Waits until the fault of a route, a `delay` or `replyDelay`, holds a request back. */
export const holding = (route: string) =>
  until(() => outside('GET', `faults?${new URLSearchParams({ route })}`));

/** Spoils what signed-in people read, or no longer. */
export const spoil = (how?: Spoiled) => outside<void>('PUT', 'spoiled', { how });

/** Waits until the store, the phone or the back end has come to what is expected. */
export async function until<T>(read: () => T | Promise<T>, ms = 30_000): Promise<NonNullable<T>> {
  const end = Date.now() + ms;
  for (;;) {
    const value = await read();
    if (value) return value;
    if (Date.now() > end) throw new Error('Waited in vain');
    await new Promise(resolve => setTimeout(resolve, 10));
  }
}
