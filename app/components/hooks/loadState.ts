import type { Reload } from '@/store/shown';

/** "unasked": there is no request yet, for example because the user has to choose something first. */
export type LoadState = 'unasked' | 'loading' | 'loaded' | 'failed';

/**
 * How the last load has ended. As in a reducer, `beginLoad`, `finishLoad` and `failLoad` each handle one event
 * and return the next result.
 */
export interface LoadResult {
  /** The request, from `requestKeyOf`; missing before a load has ended. */
  requestKey?: string;
  /** Params of the screen: a notification that leads to it brings new ones. */
  params?: object;
  succeeded?: boolean;
  /**
   * Set after a failed reload. The old data stays on screen under a warning, and the reload is repeated when
   * the network returns, and every minute or two.
   * - `old`: colleagues may have changed the data.
   * - `lacksChange`: the old data may lack what the user has changed on this screen, so deciding and saving are
   *   blocked.
   */
  staleness?: 'old' | 'lacksChange';
}

export function loadStateOf(last: LoadResult, requestKey: string | undefined): LoadState {
  if (requestKey === undefined) return 'unasked';
  if (last.requestKey !== requestKey) return 'loading';
  return last.succeeded ? 'loaded' : 'failed';
}

/** After a failure, a new attempt shows the loading state again. */
export const beginLoad = (last: LoadResult, isNextPage: boolean): LoadResult =>
  last.succeeded === false && !isNextPage ? { staleness: last.staleness } : last;

interface EndedLoad extends Pick<LoadResult, 'requestKey' | 'params'> {
  /** The request was for a list's next page, not for its first. */
  isNextPage: boolean;
}

export const finishLoad = (last: LoadResult, { requestKey, params, isNextPage }: EndedLoad): LoadResult => ({
  requestKey,
  params,
  succeeded: true,
  // Loading the next page doesn't show whether the other pages are stale.
  staleness: isNextPage ? last.staleness : undefined,
});

interface FailedLoad extends EndedLoad {
  inBackground: boolean;
  /** An earlier load of the same data has succeeded. */
  wasLoaded: boolean;
  /** Another screen hasn't replaced that data. */
  isThere: boolean;
  /** The user has changed something on this screen since that load. */
  lacksChange: boolean;
}

/** If a reload or the next page fails, the loaded data stays on screen. */
export function failLoad(last: LoadResult, failed: FailedLoad): LoadResult {
  const { requestKey, params, isNextPage, inBackground, wasLoaded, isThere, lacksChange } = failed;
  const keepsData = isNextPage || inBackground || (wasLoaded && isThere);
  const isReload = inBackground || wasLoaded;
  const staleness = isNextPage ? last.staleness : isReload ? 'old' : undefined;
  return {
    ...(keepsData && last.requestKey === requestKey ? last : { requestKey, params, succeeded: false }),
    staleness: lacksChange ? 'lacksChange' : staleness,
  };
}

/**
 * - `covered`: now, with the loading overlay, and with an error message if it fails.
 * - `inBackground`: now, without either, for example when the user comes back from another app.
 * - `onNextVisit`: when the user comes back to the screen.
 */
export type DueReload = 'none' | 'covered' | 'inBackground' | 'onNextVisit';

interface Visit {
  reloads: boolean;
  /** A reload was due `onNextVisit`. */
  isPutOff: boolean;
  /** The data is loaded, and no notification has led to the screen since. */
  isCurrent: boolean;
  /** The request in flight: for this data, or for other data, which would replace it. */
  running?: 'own' | 'other';
  staleness?: LoadResult['staleness'];
}

/** What is due when the user opens the screen or comes back to it, and when the request changes. */
export function dueOnVisit({ reloads, isPutOff, isCurrent, running, staleness }: Visit): DueReload {
  if (reloads || isPutOff) return 'covered';
  if (running === 'own') return 'none';
  if (running === 'other' || !isCurrent) return 'covered';
  // Repeats a failed reload, which has waited until somebody sees the screen.
  return staleness ? 'inBackground' : 'none';
}

/**
 * Milliseconds in other apps after which data with `reloads` off is reloaded, too: otherwise the news would stay
 * that of the morning.
 */
const LONG_AWAY = 10 * 60_000;

interface Return extends Reload {
  isLoaded: boolean;
  followsOthers: boolean;
  isFocused: boolean;
}

/** What is due when the user comes back from another app, and after changes that may concern the screen. */
export function dueOnReturn({ away, inBackground, isLoaded, followsOthers, isFocused }: Return): DueReload {
  if (isLoaded && !followsOthers && away < LONG_AWAY) return 'none';
  if (!isFocused) return 'onNextVisit';
  return inBackground && isLoaded ? 'inBackground' : 'covered';
}

/** When a request was sent, and how many changes the user had made by then. */
export interface RequestTime {
  at: number;
  changes: number;
}

/** Milliseconds after which a list's other pages are reloaded, too, as colleagues may have changed them. */
const OTHER_PAGES_MAX_AGE = 5 * 60_000;

/**
 * Whether it is enough to reload a list's first page: not after a change by the user, which may concern the
 * others. `allPages`: when all pages were last requested.
 */
export const isFirstPageEnough = (allPages: RequestTime | undefined, now: RequestTime) =>
  allPages !== undefined && allPages.changes === now.changes && now.at - allPages.at < OTHER_PAGES_MAX_AGE;
