import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';

import type { Line } from './contract';
import { fieldsOf, only, unknownIn } from './fields';
import { answered, type Call, Refusal, type Routes } from './http';

/** Simulated fault for requests to a route. */
export interface Fault {
  /**
   * Milliseconds before the request is handled; lifting the fault ends the wait. The other options apply
   * afterwards.
   */
  delay?: number;
  /** Milliseconds before the response is sent. It shows the data as it was before the wait, so it may be stale. */
  replyDelay?: number;
  /** The connection breaks before the request is handled, or before the response is sent. */
  lost?: 'request' | 'reply';
  /** Response in place of the back end's: JSON, text, or the HTML page of a proxy or a Wi-Fi sign-in. */
  page?: string;
  /** Rejects the request with this HTTP status. */
  status?: number;
  code?: string | number;
  message?: string;
  /** Number of requests that get the fault; all if missing. */
  times?: number;
}

/**
 * How responses are spoiled. 'assumed missing' removes the `assumed` fields of `contract.json` from all
 * responses; the others only change responses to GET requests of signed-in users.
 */
export type Spoiled =
  'lists null' | 'records null' | 'fields missing' | 'types swapped' | 'lists long' | 'assumed missing';

interface Held extends Fault {
  left: number;
  /** True while a request is being held. */
  holds: boolean;
  lifted: Promise<void>;
  lift: () => void;
}

/** Breaks the connection after sending an invalid response: without one, browsers silently repeat the request. */
function hangUp(response: ServerResponse) {
  response.socket?.end('lost');
  return answered;
}

/**
 * IDs of records that there can be thousands of, such as people, items, machines or rolls. Of others, such as
 * months, there are few.
 */
const many = /^(maNS|maNS_ID|maHang|soTheTaiSan|roll_No|id_TheKhoCuon|soPhieu)$/;
const mostOf = ([record]: object[]) => (Object.keys(record).some(name => many.test(name)) ? 5000 : 100);

const records = (list: unknown): list is object[] =>
  Array.isArray(list) && list.length > 1 && !!list[0] && typeof list[0] === 'object';

/** IDs that copied records share: even thousands of records belong to the same few units and kinds. */
const shared = /chi_?nhanh|don_?vi|phong_?ban|bo_?phan|loai/i;

/** Returns a copy of a record with different IDs. */
const another = (record: object, number: number) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => {
      if (!/^(id|ma|so|key|qr|barcode)|id$/i.test(name) || shared.test(name)) return [name, value];
      if (typeof value === 'number') return [name, value + 100_000 * number];
      return [name, typeof value === 'string' ? `${value}-${number}` : value];
    }),
  );

/** Extends one list in a response, as if the company had thousands of people, rolls and cartons. */
function lengthen(reply: unknown) {
  const lists: object[][] = [];
  const told = JSON.parse(JSON.stringify(reply ?? null), (_, value) => {
    if (records(value)) lists.push(value);
    return value;
  });
  const [longest] = lists.reverse().sort((a, b) => mostOf(b) - mostOf(a) || b.length - a.length);
  if (!longest) return told;
  const [{ length }, most] = [longest, mostOf(longest)];
  for (let at = length; at < most; at++) longest.push(another(longest[at % length], at));
  return told;
}

const spoil = (reply: unknown, how: Exclude<Spoiled, 'lists long' | 'assumed missing'>) =>
  JSON.parse(JSON.stringify(reply ?? null), function (this: unknown, name, value) {
    const listed = Array.isArray(this);
    if (how === 'lists null') return Array.isArray(value) ? null : value;
    if (how === 'records null')
      return listed || name === '' || typeof value !== 'object' || Array.isArray(value) ? value : null;
    if (typeof value !== 'string' && typeof value !== 'number') return value;
    // Texts become null, numbers are left out.
    if (how === 'fields missing') return listed ? value : typeof value === 'string' ? null : undefined;
    return typeof value === 'string' ? value.length : `số ${value}`;
  });

/** Lets tests simulate errors, delays, and lost or stale responses. */
export class Faults {
  private held = new Map<string, Held>();
  private spoiled?: Spoiled;
  /** Fields that were removed from responses by 'assumed missing'. */
  readonly withheld = new Set<string>();

  /** `isRoute` lets `fault` reject unknown routes: such a fault would never trigger. */
  constructor(private readonly isRoute: (name: string) => boolean) {}

  /** Sets a fault, which replaces the route's previous one. Returns a function that lifts it. */
  fault = (route: string, fault: Fault) => {
    if (!this.isRoute(route)) throw new Refusal(400, 'ROUTE_UNKNOWN', `No route is called ${route}`);
    this.lift(route);
    let lift = () => {};
    const lifted = new Promise<void>(resolve => (lift = resolve));
    this.held.set(route, { ...fault, left: fault.times ?? Infinity, holds: false, lifted, lift });
    return () => this.lift(route);
  };

  lift = (route?: string) => {
    for (const name of route ? [route] : [...this.held.keys()]) {
      this.held.get(name)?.lift();
      this.held.delete(name);
    }
  };

  /** True while a request to the route is being held. */
  holds = (route: string) => this.held.get(route)?.holds ?? false;

  spoil = (how?: Spoiled) => void (this.spoiled = how);

  /** Handles a request, and applies the route's fault if there is one. */
  meet = async (route: string, response: ServerResponse, answer: () => Promise<unknown>) => {
    const fault = this.held.get(route);
    if (!fault || fault.left-- <= 0) return answer();
    const { delay, replyDelay, lost, page, status, code, message = 'Lỗi thử nghiệm' } = fault;
    const wait = (ms: number) => {
      fault.holds = true;
      return Promise.race([sleep(ms, undefined, { ref: false }), fault.lifted]);
    };
    if (delay) await wait(delay);
    if (lost === 'request') return hangUp(response);
    if (page !== undefined) {
      response
        .writeHead(status ?? 200, { 'content-type': /^[[{]/.test(page) ? 'application/json' : 'text/html' })
        .end(page);
      return answered;
    }
    if (status) throw new Refusal(status, code ?? status, message);
    const reply = await answer();
    if (!replyDelay || reply === answered) return lost ? hangUp(response) : reply;
    const written = JSON.stringify(reply ?? null);
    await wait(replyDelay);
    return JSON.parse(written);
  };

  /** Spoils a response if a test asked for it. Pages of a list aren't made longer. */
  told = (reply: unknown, { query: { page, iPage }, line }: Call, read: boolean) => {
    if (!this.spoiled || reply === answered) return reply;
    if (this.spoiled === 'assumed missing') return line ? this.known(reply, line) : reply;
    if (!read) return reply;
    if (this.spoiled !== 'lists long') return spoil(reply, this.spoiled);
    return (page ?? iPage) ? reply : lengthen(reply);
  };

  private known(reply: unknown, { method, key, path = '', reply: names = [] }: Line) {
    const [told, fields] = [JSON.parse(JSON.stringify(reply ?? null)), fieldsOf(names)];
    const others = [...unknownIn(told, fields)];
    if (others.length) this.withheld.add(`${method} ${key} ${path}: ${others.join(', ')}`);
    return only(told, fields);
  }

  routes: Routes = {
    'GET /outside/faults': ({ query }) => this.holds(query.route),
    'PUT /outside/faults': ({ body: { route, ...fault } }) => void this.fault(route, fault),
    'DELETE /outside/faults': ({ query }) => this.lift(query.route),
    'PUT /outside/spoiled': ({ body }) => this.spoil(body.how),
  };
}
