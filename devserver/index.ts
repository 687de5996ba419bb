/*
 * Builds the mock back end from its areas and starts the server. The areas share one `Accounts`
 * and one `Outside`, and their handlers end up in a single route table. A request to an area
 * passes through its handler, then the contract check, then `faults.told`, which gives the final
 * reply. Breaches of the contract gather in one list, which tests can read through the result or
 * through a route.
 */
import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';

import { Accounts } from './accounts';
import type { UserHandler } from './area';
import { areas } from './areas';
import { holdReply, strictly } from './contract';
import { Faults } from './faults';
import { type Call, type Handler, type Routes, serve } from './http';
import { Outside } from './outside';
import { uploads } from './uploads';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** Serves the exported browser app: its files, and `index.html` for every other address. */
const page = (folder: string) => async (path: string, response: ServerResponse) => {
  const file = join(folder, normalize(path));
  // An address without an extension belongs to the app's own navigation: `/ideas/12` gets
  // `index.html`. One with an extension is taken as a file, so a missing `/logo.png` ends in the
  // 404 below.
  const name = extname(file) ? file : join(folder, 'index.html');
  try {
    const content = await readFile(name);
    response
      .writeHead(200, { 'content-type': types[extname(name)] ?? 'application/octet-stream' })
      .end(content);
  } catch {
    response.writeHead(404).end();
  }
};

interface Options {
  port?: number;
  /** Folder of the exported browser app, to serve it from the same address. */
  web?: string;
}

/** Starts the mock back end. It also simulates external services, such as push messages and mail. */
export async function startBackEnd({ port = 0, web }: Options = {}) {
  const accounts = new Accounts();
  const outside = new Outside();
  const parts = areas.map(area => area(accounts, outside));
  // Areas name the people who hold extra rights for them. These are added to the rights a person
  // already has, so several areas can name the same person. Each one named must have an account.
  for (const [maNS, rights] of parts.flatMap(({ holders = {} }) => Object.entries(holders)))
    accounts.of(maNS)!.person.permissions.push(...rights);

  // The callback reads `table`, which is declared further down. It may run only after that
  // declaration, or it throws.
  const faults: Faults = new Faults(route => table.some(([name]) => name === route));
  const breaches: string[] = [];
  /** Checks the unchanged response against `contract.json` before it is spoiled. */
  const answers = (name: string, handler: Handler, read = false): [string, Handler] => [
    name,
    async call => {
      const reply = await handler(call);
      if (call.line) holdReply(breaches, reply, call.line);
      return faults.told(reply, call, read);
    },
  ];
  /** Endpoints need a signed-in user, unless their area lists them as `open`. */
  const signedIn = (name: string, handler: UserHandler, caller = (call: Call) => accounts.caller(call)) =>
    answers(name, call => handler(call, caller(call)), name.startsWith('GET '));
  // `splice(0)` empties the list while returning it, so each request gets the breaches since the
  // last one.
  const checks: Routes = {
    'GET /outside/breaches': () => breaches.splice(0),
    'DELETE /outside/tokens': () => accounts.expireTokens(),
  };
  // The first four groups go in as they are, without the contract check of `answers`. Open routes
  // of the areas get that check, and the others also need a caller. The caller is determined
  // before the handler runs, by the area's own `caller` if it has one. Only signed-in GET routes
  // are marked as reads.
  const table = [outside.routes, faults.routes, uploads, checks]
    .flatMap(routes => Object.entries(routes))
    .concat(
      parts.flatMap(({ open = {} }) => Object.entries(open).map(([name, handler]) => answers(name, handler))),
      parts.flatMap(({ routes = {}, caller }) =>
        Object.entries(routes).map(([name, handler]) => signedIn(name, handler, caller)),
      ),
    );
  const server = await serve(table, port, {
    around: faults.meet,
    open: strictly(breaches),
    fallback: web ? page(web) : undefined,
  });
  // `live` receives the running server, so this must come after `serve`. Areas without it leave an
  // undefined entry, which `close` skips.
  const ends = parts.map(({ live }) => live?.(server.server));
  const close = () => {
    ends.forEach(end => end?.());
    return server.close();
  };
  const { fault, holds, spoil, withheld } = faults;
  // `close` must follow the spread to replace the server's own, which would not end the live
  // parts.
  return { ...server, close, accounts, outside, fault, holds, spoil, withheld, breaches };
}
