import demo from '../settings/demo.json';
import requests from './contract.json';
import { fieldsOf, unknownIn } from './fields';
import { type Call, Refusal } from './http';

/**
 * A request that the company's back end supports, given by its key, and by `path` if the key is a base address.
 * Fields are required unless they end in "?"; "lines[].id" is a field of each row. Other fields are rejected,
 * unless the request is `open`. `reply` lists the response fields that the back end is known to send, `assumed`
 * those that the app needs in addition.
 */
export interface Line {
  key: string;
  path?: string;
  method: string;
  query?: string[];
  body?: string[];
  form?: boolean;
  open?: boolean;
  reply?: string[];
  assumed?: string[];
}

const known = requests as Line[];
const addresses: Record<string, string> = { ...demo.ENDPOINTS, ...demo.ENDPOINTS_TO_AGREE };
const bases = { API_ENDPOINT: '', API_CBC: '', API_REPORT: '', VPS_DOMAIN: '' };
for (const base of Object.keys(bases) as (keyof typeof bases)[])
  bases[base] = demo[base].replace('{server}', '');

/** Converts an address template to a regular expression: each placeholder matches one segment of the path. */
const fitting = (template: string) =>
  template
    .split(/\{\w+\}|:[A-Za-z_]\w*|(?<=\/)id(?!\w)/)
    .map(text => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('([^/]+)');

/** Query parameters that the address template contains itself. */
const queryOf = (template: string) => [...template.matchAll(/[?&](\w+)=/g)].map(([, name]) => name);

const parsed = (value: unknown) => {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
};

/** True if a field such as "listItem[].qty" is missing, even in a single row. */
function lacks(value: unknown, field: string): boolean {
  const [, name, list, rest] = /^([^.[]*)(\[\])?\.?(.*)$/.exec(field)!;
  const held = name ? (value as Record<string, unknown> | undefined)?.[name] : value;
  if (held === undefined) return true;
  if (!list && !rest) return false;
  const inner = parsed(held);
  if (inner == null) return false;
  if (!list) return lacks(inner, rest);
  return ![inner].flat().every(row => !rest || !lacks(row, rest));
}

const nameOf = (field: string) => field.replace(/[?.[].*$/, '');

function faultsOf(kind: string, sent: unknown, fields: string[] = [], open = false, own: string[] = []) {
  const faults = fields
    .filter(field => !field.includes('?') && lacks(sent, field))
    .map(field => `${kind} lacks ${field}`);
  if (open || !sent || typeof sent !== 'object' || Array.isArray(sent)) return faults;
  const names = [...fields.map(nameOf), ...own];
  const others = Object.keys(sent).filter(name => !names.includes(name.replace(/\[\d*\]$/, '')));
  return [...faults, ...others.map(name => `${kind} has an unknown ${name}`)];
}

/** Notes a breach, which makes the current test fail. */
function tell(breaches: string[], what: string) {
  if (breaches.includes(what)) return;
  breaches.push(what);
  console.error(what);
}

/**
 * Checks requests whose address contains its key (see `tools/keyedInstallation.js`). Returns the path for the
 * routes, and `lineOf`, which finds the request in `contract.json`. Anything the company's back end would
 * reject is noted as a breach.
 */
export const strictly = (breaches: string[]) => (method: string, pathname: string) => {
  if (!pathname.startsWith('/keyed/')) return { path: pathname };
  const refuse = (what: string): never => {
    tell(breaches, what);
    throw new Refusal(400, 'MISASKED', what);
  };
  const keyed = pathname.slice('/keyed'.length);
  const [name, base] = Object.entries(bases).find(([, path]) => keyed.startsWith(path)) ?? [];
  const [, segment, rest] = /^(\w+)\/(.*)$/.exec(keyed.slice(base?.length)) ?? [];
  const key = segment?.toUpperCase();
  const address = addresses[key];
  if (!base || !address) return refuse(`${method} ${pathname} has no key`);
  const template = address.replace(`{${name}}`, '');
  const lineOf = ({ query, body, headers }: Call): Line => {
    const request = `${method} ${key} (${rest})`;
    if (/[{}]|\/:[A-Za-z_]/.test(decodeURIComponent(rest))) refuse(`${request} has an unfilled placeholder`);
    const [place] = template.split('?');
    const ofKey = known.filter(
      other => other.key === key && new RegExp(`^${fitting(place + (other.path ?? ''))}$`).test(rest),
    );
    if (!ofKey.length) refuse(`${request} isn't known: devserver/contract.json has no line for it`);
    const ofMethod = ofKey.filter(other => other.method === method);
    if (!ofMethod.length) refuse(`${request} is asked by ${ofKey.map(other => other.method).join(', ')}`);
    const isForm = /^multipart|form-urlencoded/.test(headers['content-type'] ?? '');
    const faults = ofMethod.map(({ query: asked, body: fields, form = false, open }) => [
      ...(body !== undefined && isForm !== form ? [`it wants ${form ? 'a form' : 'JSON'}`] : []),
      ...faultsOf('the query', query, asked, open, queryOf(template)),
      ...faultsOf('the body', body, fields, open),
    ]);
    return (
      ofMethod.find((_, at) => !faults[at].length) ??
      refuse(`${request} isn't as devserver/contract.json says: ${faults[0].join('; ')}`)
    );
  };
  return { path: base + rest, lineOf };
};

/** Notes a breach if a response has fields that `contract.json` doesn't list for its request. */
export function holdReply(breaches: string[], reply: unknown, { method, key, path = '', ...line }: Line) {
  const unknown = unknownIn(reply, fieldsOf([...(line.reply ?? []), ...(line.assumed ?? [])]));
  if (unknown.size)
    tell(
      breaches,
      `${method} ${key}${path}: devserver/contract.json doesn't list ${[...unknown].join(', ')} in the response`,
    );
}
