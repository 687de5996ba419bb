import { randomBytes } from 'node:crypto';

import { fixedRights, type Right } from '@/config/rights';

import settings from '../settings/demo.json';
import type { HomeFunction } from './area';
import { people, type Permission, type Person } from './company';
import { type Call, Refusal } from './http';

interface Account {
  person: Person;
  password: string;
  /** The home tiles of the own work. */
  functions: number[];
  /** Phones the account may be used on. */
  devices: Set<string>;
}

const MANAGER = 'QEL000001';
const allRights: Permission[] = [...fixedRights, ...(Object.keys(settings.RIGHTS) as Right[])];

/** What everybody has, after the tiles of the own work: the clock, meals, pay, the gate, and what concerns the staff. */
const common = [38, 18, 14, 39, 16, 20, 35, 21, 43, 37];

/** The tiles of people's own work, what they need first at the front. Everybody else has a sewing worker's. */
const granted: Record<string, number[]> = {
  [MANAGER]: [7, 8, 26, 4, 22, 2, 6, 11, 10, 9, 13, 41, 12, 34, 25, 3],
  QEL000102: [6, 12, 24, 28, 31, 26, 3, 19, 36],
  QEL000203: [10, 3],
  QEL000304: [17, 41, 13, 12, 29],
  QEL000413: [22, 31, 33, 42, 15],
  QEL000421: [6, 22, 34, 33, 31],
  QEL000422: [6, 22, 31, 15],
  QEL000426: [11, 15],
  QEL000429: [31, 32, 22],
  QEL000431: [9, 22, 15],
  QEL000432: [41, 44, 19, 45],
  QEL000506: [7, 8, 3, 42],
  QEL000820: [17],
  QEL000920: [17],
};
const sewing = [31, 15, 36];

export const secret = () => randomBytes(16).toString('hex');
export const digits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

/** The company's people as they sign in, alive in memory: the same at every start, changed by what they do. */
export class Accounts {
  private all: Account[] = people.map(person => ({
    person: { ...person, permissions: person.maNS === MANAGER ? [...allRights] : [] },
    password: 'demo123',
    functions: granted[person.maNS] ?? sewing,
    devices: new Set(),
  }));
  functions: HomeFunction[] = [];
  private tokens = new Map<string, { maNS: string; expires: number }>();
  tokenSeconds = 3600;
  /** How many notifications a person hasn't read; the notifications' area fills it in. */
  unread: (maNS: string) => number = () => 0;

  get people() {
    return this.all.map(({ person }) => person);
  }

  of(maNS: string): Account | undefined {
    return this.all.find(({ person }) => person.maNS === maNS.trim().toUpperCase());
  }

  /** The home tiles in the order of somebody's own day; the manager has all. */
  functionsOf({ functions, person: { maNS } }: Account) {
    const others = maNS === MANAGER ? this.functions.map(({ id }) => id) : common;
    return [...new Set([...functions, ...others])]
      .flatMap(id => this.functions.find(tile => tile.id === id) ?? [])
      .map(({ badgeOf, ...tile }, stt) => ({
        ...tile,
        stt,
        ...(badgeOf && { badgeNumber: badgeOf(maNS) }),
      }));
  }

  newToken(maNS: string): string {
    const token = secret();
    this.tokens.set(token, { maNS, expires: Date.now() + this.tokenSeconds * 1000 });
    return token;
  }

  /** Whose a valid access token is. */
  holderOf(token: unknown): string | undefined {
    const held = this.tokens.get(String(token));
    return held && held.expires >= Date.now() ? held.maNS : undefined;
  }

  /** Whom a request comes from; 401 without a valid access token. */
  caller({ headers }: Call): Person {
    const maNS = this.holderOf(headers.authorization?.replace(/^JWT /, ''));
    if (!maNS) throw new Refusal(401, 'TOKEN_EXPIRED', 'Phiên đăng nhập đã hết hạn');
    return this.of(maNS)!.person;
  }
}
