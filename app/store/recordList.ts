import type { AxiosResponse } from 'axios';

import type { MaybeList } from '@/utils/common';

import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import { fetchPage } from './fetchPage';
import type { PagedRows } from './pagedList';

/** Rows that belong to a record, such as the messages of a to-do. A slice holds those of one record at a time. */
export interface RecordList<T, Of = string> extends PagedRows<T> {
  /** Whose they are, from the moment they were asked for. */
  of?: Of;
  /** The first page is being read: asked for meanwhile, the next one would end that. */
  renewing?: boolean;
}

const none: PagedRows<never> = { results: [], page: 1, next: true };

/** The rows of this record: of another one's there are none here. */
export const rowsForRecord = <T, Of>(held: RecordList<T, Of>, of: Of): RecordList<T, Of> =>
  held.of === of ? held : { ...none, of, awaited: true };

type Page<T> = Promise<AxiosResponse<{ results: MaybeList<T> }>>;

/** A slice's list of this kind: where it stands, and the action that puts another in its place. */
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
     * Reads the first page or the next. What the user adds, changes or removes while it is on its way stays so; gives
     * nothing where another record's rows have been asked for since.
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
