import type { AxiosResponse } from 'axios';

import type { MaybeList } from '@/utils/common';

import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import { fetchPage } from './fetchPage';
import type { PagedRows } from './pagedList';

/** Rows that belong to a record, such as the messages of a to-do. A slice holds those of one record at a time. */
export interface RecordList<T, Of = string> extends PagedRows<T> {
  /** The record that the rows belong to, set as soon as they are requested. */
  of?: Of;
  /** The first page is being loaded. Don't request the next one meanwhile: that would cancel it. */
  renewing?: boolean;
}

const none: PagedRows<never> = { results: [], page: 1, next: true };

/** The rows if they belong to this record, otherwise an empty list. */
export const rowsForRecord = <T, Of>(held: RecordList<T, Of>, of: Of): RecordList<T, Of> =>
  held.of === of ? held : { ...none, of, awaited: true };

type Page<T> = Promise<AxiosResponse<{ results: MaybeList<T> }>>;

/**
 * Loads and changes a `RecordList` in a slice: `read` selects it from the state, `write` creates the action
 * that replaces it.
 */
export const recordList = <T, Of>(
  read: (state: App.State) => RecordList<T, Of>,
  write: (list: RecordList<T, Of>) => AppAction,
) => {
  const held = () => read(AppStore.getState());
  return {
    /** Changes the rows of this record as they are now; nothing where the slice holds another one's. */
    change(of: Of | undefined, change: (list: RecordList<T, Of>) => RecordList<T, Of>) {
      const list = held();
      if (list.of === of) AppStore.dispatch(write(change(list)));
    },

    /**
     * Loads the first or the next page, and keeps what the user adds, changes or removes meanwhile. Returns
     * undefined if another record's rows have been requested since.
     */
    *load(of: Of, loadMore: boolean, ask: (page: number) => Page<T>) {
      const asked = rowsForRecord(held(), of);
      const renewing = !loadMore || asked.awaited === true;
      AppStore.dispatch(write({ ...asked, renewing }));
      try {
        const [joined] = yield* fetchPage({
          held: read,
          loadMore: !renewing,
          ask,
          rowsOf: ({ results }) => results,
        });
        if (held().of !== of) return undefined;
        const list: RecordList<T, Of> = { ...joined, of };
        AppStore.dispatch(write(list));
        return list;
      } finally {
        if (held().of === of && held().renewing) AppStore.dispatch(write({ ...held(), renewing: false }));
      }
    },
  };
};
