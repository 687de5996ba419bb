import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';

import type { Line } from './contract';
import { fieldsOf, only, unknownIn } from './fields';
import { answered, type Call, Refusal, type Routes } from './http';

/** What a test makes of the requests to a route. */
export interface Fault {
  /** Milliseconds to wait first, or until the fault is lifted: then the request meets the rest of it. */
  delay?: number;
  /** The same for the way back: the reply tells how things were before it. */
  replyDelay?: number;
  /** The line breaks before the back end has heard the request, or after it has carried it out. */
  lost?: 'request' | 'reply';
  /** Answers in the back end's place: JSON, a bare text, or the page of a proxy or of a wifi that wants a sign-in. */
  page?: string;
  /** Refuses with this status. */
  status?: number;
  code?: string | number;
  message?: string;
  /** How many requests it meets; all when left out. */
  times?: number;
}

/** How replies come: all of them without what `contract.json` has as assumed, else those to a signed-in person's reading. */
export type Spoiled =
  'lists null' | 'records null' | 'fields missing' | 'types swapped' | 'lists long' | 'assumed missing';

interface Held extends Fault {
  left: number;
  /** A request is being held back. */
  holds: boolean;
  lifted: Promise<void>;
  lift: () => void;
}

/** Breaks the line with what is no reply: where none has begun, browsers silently send the request again. */
function hangUp(response: ServerResponse) {
  response.socket?.end('lost');
  return answered;
}

/** People, items, machines, rolls and papers: of what isn't known by one of these, such as months, there are few. */
const many = /^(maNS|maNS_ID|maHang|soTheTaiSan|roll_No|id_TheKhoCuon|soPhieu)$/;
const mostOf = ([record]: object[]) => (Object.keys(record).some(name => many.test(name)) ? 5000 : 100);

const records = (list: unknown): list is object[] =>
  Array.isArray(list) && list.length > 1 && !!list[0] && typeof list[0] === 'object';

/** However many there are, they belong to the same units and kinds. */
const shared = /chi_?nhanh|don_?vi|phong_?ban|bo_?phan|loai/i;

/** Another record like this one: what it is known by differs. */
const another = (record: object, number: number) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => {
      if (!/^(id|ma|so|key|qr|barcode)|id$/i.test(name) || shared.test(name)) return [name, value];
      if (typeof value === 'number') return [name, value + 100_000 * number];
      return [name, typeof value === 'string' ? `${value}-${number}` : value];
    }),
  );

/** The reply of a company with thousands of people, rolls and cartons: one of its lists is as long as can be. */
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
    // Texts come as null, numbers don't come.
    if (how === 'fields missing') return listed ? value : typeof value === 'string' ? null : undefined;
    return typeof value === 'string' ? value.length : `số ${value}`;
  });

/** Lets tests make the back end fail, wait and lie. */
export class Faults {
  private held = new Map<string, Held>();
  private spoiled?: Spoiled;
  /** Fields that replies would have had, but for 'assumed missing'. */
  readonly withheld = new Set<string>();

  /** Where it is told which routes there are: a fault for another would never be met. */
  constructor(private readonly isRoute: (name: string) => boolean) {}

  /** Takes the place of the route's former fault. What is given back lifts it. */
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

  /** Whether a request to the route is being held back. */
  holds = (route: string) => this.held.get(route)?.holds ?? false;

  spoil = (how?: Spoiled) => void (this.spoiled = how);

  /** Answers a request, unless a fault has other plans for it. */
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

  /** Spoils a reply, where a test asked for it. Pages stay as long as they are. */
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
