import type { WriteKind } from '@/store/watchers';

import type { Entries } from '../criteria/useEditedRows';
import type { Unconfirmed } from './unconfirmed';

/*
 * What drafts look like on phones, where they outlive versions of the app: nothing here may be renamed, whatever the code
 * calls its own fields. Another shape needs another `DRAFTS`, and a conversion of what lies there under the former name.
 */

/** Begins the storage keys of all drafts. */
export const DRAFTS = 'drafts.1';

const kinds = {
  updates: 'update',
  creates: 'create',
  sends: 'send',
  transitions: 'transition',
  deletes: 'delete',
} as const satisfies Record<WriteKind, string>;

interface UnconfirmedDraft<V> {
  kind: (typeof kinds)[WriteKind];
  versions: readonly V[];
}

/** What all drafts have in common; each kind of form adds its own fields. */
export interface Draft {
  /** The title of its screen, by which users find it. */
  screen?: string;
  /** Set if some of it was sent and may be saved. */
  unconfirmed?: UnconfirmedDraft<unknown> | boolean;
}

/** The draft of a `useForm`. */
export interface FormDraft<V> extends Draft {
  value: V;
  saved: V;
  unconfirmed?: UnconfirmedDraft<V>;
}

interface RowEdit<Row> {
  id: string | number;
  own: Partial<Row>;
  base: Partial<Row>;
}

/** The draft of a `useCriteriaForm`. */
export interface CriteriaDraft<Row, Head> extends Draft {
  rows: RowEdit<Row>[];
  head: RowEdit<Head>[];
  unconfirmed?: UnconfirmedDraft<{ rows: readonly Row[]; head: Head }>;
}

export const toUnconfirmed = <V>(unconfirmed: Unconfirmed<V> | undefined): UnconfirmedDraft<V> | undefined =>
  unconfirmed && { kind: kinds[unconfirmed.change], versions: unconfirmed.versions };

export const fromUnconfirmed = <V>(
  unconfirmed: UnconfirmedDraft<V> | undefined,
): Unconfirmed<V> | undefined =>
  unconfirmed && {
    change: (Object.keys(kinds) as WriteKind[]).find(change => kinds[change] === unconfirmed.kind)!,
    versions: unconfirmed.versions,
  };

export const toEdits = <Row>(entries: Entries<Row>): RowEdit<Row>[] =>
  entries.map(([id, { own, base }]) => ({ id, own, base }));

export const fromEdits = <Row>(edits: readonly RowEdit<Row>[]): Entries<Row> =>
  edits.map(({ id, own, base }) => [id, { own, base }]);
