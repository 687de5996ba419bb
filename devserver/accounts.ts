import { randomBytes } from 'node:crypto';

import type { HomeFunction } from './area';
import { people, type Person } from './company';
import { type Call, Refusal } from './http';

interface Account {
  person: Person;
  password: string;
  functions: number[] | 'all';
  /** Phones the account may be used on. */
  devices: Set<string>;
}

/** The home tiles everybody has: the staff network, meals, ideas with their guide, surveys, friends who look for a job, timekeeping, the gate, and opinions. */
const common = [16, 18, 20, 21, 35, 37, 38, 39, 43];

/** The home tiles of those who try the app. Everybody else has a sewing worker's. */
const granted: Record<string, Account['functions']> = {
  QEL000001: 'all',
  QEL000102: [6, 12, 3, 14, 26, 19, 24, 28, 31, 36],
  QEL000203: [10, 3, 14],
  QEL000304: [13, 17, 41, 12, 29, 14],
  QEL000413: [14, 15, 22, 31, 33, 42],
  QEL000421: [6, 14, 15, 22, 31, 33, 34],
  QEL000422: [6, 14, 15, 22, 31],
  QEL000426: [11, 14, 15],
  QEL000429: [22, 31, 32, 14],
  QEL000431: [9, 14, 15, 22],
  QEL000432: [14, 19, 41, 44, 45],
  QEL000506: [7, 8, 14, 3, 42],
};

export const secret = () => randomBytes(16).toString('hex');
export const digits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

/** The company's people as they sign in, alive in memory: the same at every start, changed by what they do. */
export class Accounts {
  private all: Account[] = people.map(person => ({
    person: { ...person, permissions: [] },
    password: 'demo123',
    functions: granted[person.maNS] ?? [14, 15, 31, 36],
    devices: new Set(),
  }));
  functions: HomeFunction[] = [];
  rights: string[] = [];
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

  /** The person as sign-ins show them; the manager may do whatever the company's features know. */
  userOf({ person, functions }: Account): Person {
    return functions === 'all' ? { ...person, permissions: this.rights } : person;
  }

  functionsOf({ functions, person }: Account) {
    return this.functions
      .filter(({ id }) => functions === 'all' || [...common, ...functions].includes(id))
      .map(({ badgeOf, ...tile }) => (badgeOf ? { ...tile, badgeNumber: badgeOf(person.maNS) } : tile));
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
    return this.userOf(this.of(maNS)!);
  }
}
