import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Line } from './contract';

/** A request as handlers get it. */
export interface Call {
  params: Record<string, string>;
  query: Record<string, string>;
  /** Parsed JSON body, or the fields of a form. Files are `File` objects. */
  body: any;
  headers: IncomingMessage['headers'];
  /** For responses that aren't JSON, such as event streams and pictures. */
  response: ServerResponse;
  /** Entry of the request in `contract.json`; only set if the address contains its key. */
  line?: Line;
}

export type Handler = (call: Call) => unknown;
export type Routes = Record<string, Handler>;

/** Error response of the mock back end; all errors have this format. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: number | string,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** Returned by handlers that have already sent their response themselves. */
export const answered = Symbol('answered');

/** Sends a file as the response. It supports ranges, as video players load pieces and couldn't seek otherwise. */
export function sendFile(
  response: ServerResponse,
  { range }: IncomingMessage['headers'],
  type: string,
  content: Buffer,
) {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  const piece = from ? content.subarray(Number(from), to ? Number(to) + 1 : undefined) : content;
  response.writeHead(from ? 206 : 200, {
    'content-type': type,
    'content-length': piece.length,
    'accept-ranges': 'bytes',
    ...(from && { 'content-range': `bytes ${from}-${Number(from) + piece.length - 1}/${content.length}` }),
  });
  response.end(piece);
  return answered;
}

/** Sends a small HTML page as the response. */
export function sendPage(response: ServerResponse, title: string, text: string) {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
  response.end(`<!doctype html><meta charset="utf-8"><title>${title}</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="font: 16px/1.6 system-ui, sans-serif; margin: 24px; text-align: center"><h2>${title}</h2>${text}`);
  return answered;
}

interface Route {
  name: string;
  method: string;
  parts: string[];
  handler: Handler;
}

const isParam = (part: string) => part.startsWith(':');

/**
 * Sorts the routes by priority: if two match an address, the one without a placeholder comes first. Two routes
 * that match exactly the same addresses are rejected.
 */
export function inOrder(table: [name: string, handler: Handler][]): Route[] {
  const routes = new Map<string, Route>();
  for (const [name, handler] of table) {
    const [method, path] = name.split(' ');
    const parts = path.split('/');
    // Sorts placeholders after all letters.
    const shape = [method, ...parts.map(part => (isParam(part) ? '\uffff' : part))].join('/');
    const other = routes.get(shape);
    if (other) throw new Error(`Two routes fit the same addresses: ${other.name} and ${name}`);
    routes.set(shape, { name, method, parts, handler });
  }
  return [...routes.keys()].sort().map(shape => routes.get(shape)!);
}

function match(route: Route, method: string, parts: string[]): Record<string, string> | undefined {
  if (route.method !== method || route.parts.length !== parts.length) return undefined;
  const params: Record<string, string> = {};
  const fits = route.parts.every((part, index) => {
    if (!isParam(part)) return part === parts[index];
    params[part.slice(1)] = decodeURIComponent(parts[index]);
    return true;
  });
  return fits ? params : undefined;
}

async function readBody(request: IncomingMessage): Promise<any> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const body = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (!body.length) return undefined;
  if (type.startsWith('multipart/')) {
    const form = await new Response(body, { headers: { 'content-type': type } }).formData();
    const fields: Record<string, any> = {};
    for (const [name, value] of form as unknown as Iterable<[string, unknown]>) {
      fields[name] = name in fields ? [fields[name], value].flat() : value;
    }
    return fields;
  }
  if (type.startsWith('application/x-www-form-urlencoded'))
    return Object.fromEntries(new URLSearchParams(body.toString()));
  return JSON.parse(body.toString());
}

interface Options {
  /** Wraps the handling of every request, so that tests can delay it or make it fail. */
  around?: (route: string, response: ServerResponse, answer: () => Promise<unknown>) => Promise<unknown>;
  /**
   * Converts an address to the path that the routes use. `lineOf` finds the request in `contract.json`, or
   * rejects it.
   */
  open?: (method: string, pathname: string) => { path: string; lineOf?: (call: Call) => Line };
  /** Handles GET requests that no route matches. */
  fallback?: (path: string, response: ServerResponse) => void;
}

/** A small HTTP server over `'GET /path/:id'` routes. */
export async function serve(
  table: [name: string, handler: Handler][],
  port: number,
  {
    around = (_route, _response, answer) => answer(),
    open = (_method, path) => ({ path }),
    fallback,
  }: Options = {},
) {
  const routes = inOrder(table);

  const server = createServer(async (request, response) => {
    const { pathname, searchParams } = new URL(request.url!, 'http://localhost');
    // Allows requests from other origins: the app's page may come from the bundler's own server.
    response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
    response.setHeader(
      'access-control-allow-headers',
      request.headers['access-control-request-headers'] ?? '*',
    );
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE');
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    const send = (status: number, data: unknown) => {
      response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' });
      response.end(JSON.stringify(data ?? null));
    };
    try {
      const { path, lineOf } = open(request.method!, pathname);
      const parts = path.split('/');
      for (const route of routes) {
        const params = match(route, request.method!, parts);
        if (!params) continue;
        const reply = await around(route.name, response, async () => {
          const body = await readBody(request);
          const query = Object.fromEntries(searchParams);
          const call: Call = { params, query, body, headers: request.headers, response };
          call.line = lineOf?.(call);
          return route.handler(call);
        });
        if (reply !== answered) send(200, reply);
        return;
      }
      if (fallback && path === pathname && request.method === 'GET') return fallback(pathname, response);
      throw new Refusal(
        404,
        404,
        `No area that devserver/areas.ts lists answers ${request.method} ${pathname}`,
      );
    } catch (error) {
      // The app has cancelled the request.
      if (response.destroyed) return;
      if (!(error instanceof Refusal)) console.error(error);
      const { status, code, message, data } =
        error instanceof Refusal ? error : new Refusal(500, 500, String(error));
      if (!response.headersSent) send(status, { code, message, data });
    }
  });
  await new Promise<void>(resolve => server.listen(port, resolve));
  return {
    /** For connections other than requests, such as sockets. */
    server,
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.closeAllConnections();
      return new Promise(resolve => server.close(resolve));
    },
  };
}
