import {
  beginLoad,
  dueOnReturn,
  dueOnVisit,
  type DueReload,
  failLoad,
  finishLoad,
  type LoadResult,
  type LoadState,
  loadStateOf,
} from './loadState';

type Event = (last: LoadResult) => LoadResult;

const firstPage = { requestKey: 'Monday', params: {}, isNextPage: false };
const nextPage = { ...firstPage, isNextPage: true };
const begin: Event = last => beginLoad(last, false);
const finish: Event = last => finishLoad(last, firstPage);
const finishNext: Event = last => finishLoad(last, nextPage);
const fail =
  (circumstances: Partial<Parameters<typeof failLoad>[1]> = {}): Event =>
  last =>
    failLoad(last, {
      ...firstPage,
      inBackground: false,
      wasLoaded: last.succeeded === true,
      isThere: true,
      lacksChange: false,
      ...circumstances,
    });

test.each<[string, Event[], LoadState, LoadResult['staleness']]>([
  ['the first load fails', [begin, fail()], 'failed', undefined],
  ['a failed load is repeated', [fail(), begin], 'loading', undefined],
  ['a reload fails', [finish, begin, fail()], 'loaded', 'old'],
  ['a reload in the background fails', [finish, begin, fail({ inBackground: true })], 'loaded', 'old'],
  [
    'a reload fails after a change by the user',
    [finish, fail({ lacksChange: true })],
    'loaded',
    'lacksChange',
  ],
  [
    'a reload fails after another screen has replaced the data',
    [finish, fail({ isThere: false })],
    'failed',
    'old',
  ],
  ['a failed reload is repeated', [finish, fail(), begin], 'loaded', 'old'],
  ['a reload succeeds after a failure', [finish, fail(), begin, finish], 'loaded', undefined],
  ['the next page fails', [finish, fail(nextPage)], 'loaded', undefined],
  ['the next page is loaded after a failed reload', [finish, fail(), finishNext], 'loaded', 'old'],
])('%s', (_name, events, state, staleness) => {
  const result = events.reduce((last, event) => event(last), {} as LoadResult);
  expect([loadStateOf(result, 'Monday'), result.staleness]).toEqual([state, staleness]);
  expect(loadStateOf(result, 'Tuesday')).toBe('loading');
});

const visit = { reloads: false, isPutOff: false, isCurrent: true };

test.each<[string, Parameters<typeof dueOnVisit>[0], DueReload]>([
  ['sees data that hardly changes', visit, 'none'],
  ['sees data that is reloaded on each visit', { ...visit, reloads: true }, 'covered'],
  ['comes back after a reload was put off', { ...visit, isPutOff: true }, 'covered'],
  ['comes back after a failed reload', { ...visit, staleness: 'old' }, 'inBackground'],
  ['comes back during the first load', { ...visit, isCurrent: false, running: 'own' }, 'none'],
  ['comes back to a filter while another is loading', { ...visit, running: 'other' }, 'covered'],
])('when the user %s', (_name, circumstances, due) => {
  expect(dueOnVisit(circumstances)).toBe(due);
});

const list = { inBackground: true, isLoaded: true, followsOthers: true, isFocused: true };
const news = { ...list, followsOthers: false };

test.each<[minutes: number, string, Omit<Parameters<typeof dueOnReturn>[0], 'away'>, DueReload]>([
  [1, 'a list', list, 'inBackground'],
  [1, 'a list that has failed to load', { ...list, isLoaded: false }, 'covered'],
  [1, 'a list behind another screen', { ...list, isFocused: false }, 'onNextVisit'],
  [1, 'data that hardly changes', news, 'none'],
  [10, 'data that hardly changes', news, 'inBackground'],
  [Infinity, 'data that hardly changes, after a change', { ...news, inBackground: false }, 'covered'],
])('after %s minutes in other apps: %s', (minutes, _name, circumstances, due) => {
  expect(dueOnReturn({ ...circumstances, away: minutes * 60_000 })).toBe(due);
});
