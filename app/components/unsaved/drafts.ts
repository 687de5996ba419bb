import type { Change } from '@/store/watchers';

import type { Entries } from '../lists/useEditedRows';
import type { Tried } from './tried';

/*
 * What drafts look like on phones, where they outlive versions of the app: nothing here may be renamed, whatever the code
 * calls its own fields. Another shape needs another `DRAFTS`, and a conversion of what lies there under the former name.
 */

/** Begins the storage keys of all drafts. */
export const DRAFTS = 'drafts.1';

const kinds = {
  sets: 'update',
  adds: 'create',
  sends: 'send',
  steps: 'transition',
  deletes: 'delete',
} as const satisfies Record<Change, string>;

interface Unconfirmed<V> {
  kind: (typeof kinds)[Change];
  versions: readonly V[];
}

/** What all drafts have in common; each kind of form adds its own fields. */
export interface Draft {
  /** The title of its screen, by which users find it. */
  screen?: string;
  /** Set if some of it was sent and may be saved. */
  unconfirmed?: Unconfirmed<unknown> | boolean;
}

/** The draft of a `useForm`. */
export interface FormDraft<V> extends Draft {
  value: V;
  saved: V;
  unconfirmed?: Unconfirmed<V>;
  start: V;
  startedAt: number;
  /** The fields that still have what the form started with. */
  untouched: (keyof V)[];
}

interface RowEdit<Row> {
  id: string | number;
  own: Partial<Row>;
  base: Partial<Row>;
}

/** The draft of a `useSheet`. */
export interface CriteriaDraft<Row, Head> extends Draft {
  rows: RowEdit<Row>[];
  head: RowEdit<Head>[];
  unconfirmed?: Unconfirmed<{ rows: readonly Row[]; head: Head }>;
}

export const toUnconfirmed = <V>(tried: Tried<V> | undefined): Unconfirmed<V> | undefined =>
  tried && { kind: kinds[tried.change], versions: tried.versions };

export const fromUnconfirmed = <V>(unconfirmed: Unconfirmed<V> | undefined): Tried<V> | undefined =>
  unconfirmed && {
    change: (Object.keys(kinds) as Change[]).find(change => kinds[change] === unconfirmed.kind)!,
    versions: unconfirmed.versions,
  };

export const toEdits = <Row>(entries: Entries<Row>): RowEdit<Row>[] =>
  entries.map(([id, { own, begun }]) => ({ id, own, base: begun }));

export const fromEdits = <Row>(edits: readonly RowEdit<Row>[]): Entries<Row> =>
  edits.map(({ id, own, base }) => [id, { own, begun: base }]);
