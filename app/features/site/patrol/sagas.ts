/*
 * Loads the guard's rounds and records scanned visits, keeping the calendar both in the slice and
 * in a copy on the phone. Reads for the screens first show what is known and then ask the server;
 * a scan replaces its day with the server's reply. Every answer passes through `keep`, so the
 * slice and the copy are written together.
 */
import type { SagaGenerator } from 'typed-redux-saga';

import { Failure, isNetworkError, isUnconfirmed } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import { phoneCopy } from '@/store/phoneCopy';
import { latest, transitions, type WatcherList } from '@/store/watchers';
import { backgroundWorker, invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { addVisit, askCalendar, askToday } from './requests';
import { PatrolCalendarSlice } from './slice';
import type { PatrolCalendarRecord, PatrolQuery } from './types';

const copy = phoneCopy<PatrolCalendarRecord>('patrolCalendar');

const show = (calendar: PatrolCalendarRecord) =>
  put(PatrolCalendarSlice.actions.updatePatrolCalendarState({ calendar }));

/** The rounds that the phone knows: the persisted ones, replaced by those loaded since the app was started. */
function* known(): SagaGenerator<PatrolCalendarRecord> {
  const { calendar } = yield* select(state => state.PatrolCalendarReducer);
  // The order matters: days in the slice are spread last and win over the persisted ones.
  return { ...(yield* call(copy.get)), ...calendar };
}

function* keep(calendar: PatrolCalendarRecord) {
  yield* show(calendar);
  yield* call(copy.keep, calendar);
}

function* readDay(query: PatrolQuery): SagaGenerator<void> {
  const { data } = yield* call(askToday, query);
  // `known` is read after the answer has arrived, so days stored in the meantime aren't lost.
  yield* keep({ ...(yield* known()), [query.date]: data.result });
}

/**
 * Guards often have no network: shows the persisted rounds at once, and keeps them if the server can't be
 * reached.
 */
const orKnown = (ask: () => SagaGenerator<void>, isKnown: (calendar: PatrolCalendarRecord) => boolean) =>
  function* () {
    const calendar = yield* known();
    yield* show(calendar);
    try {
      yield* ask();
    } catch (failure) {
      // A network error is swallowed only if the wanted rounds are already shown. Other failures,
      // or having nothing to show, still reach the worker.
      if (!isNetworkError(failure) || !isKnown(calendar)) throw failure;
    }
  };

export const SmartGuardSagas: WatcherList = [
  latest(
    actions.getPatrolCalendarToday,
    backgroundWorker(PatrolCalendarSlice, ({ param }) =>
      orKnown(
        () => readDay(param),
        calendar => param.date in calendar,
      )(),
    ),
  ),
  latest(
    actions.readPatrolDay,
    quietWorker(({ param }) => readDay(param)),
  ),
  latest(
    actions.getPatrolCalendar,
    backgroundWorker(PatrolCalendarSlice, ({ param }) =>
      orKnown(
        function* () {
          const { data } = yield* call(askCalendar, param);
          // Passes on the loaded calendar alone, without merging in the known days as `readDay`
          // does.
          yield* keep(data.result);
        },
        calendar => Object.keys(calendar).length > 0,
      )(),
    ),
  ),
  transitions(
    actions.postPatrolCalendar,
    sliceWorker(PatrolCalendarSlice, function* ({ param, onSuccess }) {
      try {
        const { data } = yield* call(addVisit, param);
        yield* keep({ ...(yield* known()), [param.date]: data.result });
      } catch (failure) {
        // Errors other than those of the network are passed on unchanged.
        if (!isNetworkError(failure)) throw failure;
        // Without a reply, the visit may or may not have been saved. The message therefore asks
        // the guard to scan again only if the point isn't shown as scanned, and the flag tells
        // whether the outcome is unconfirmed.
        throw new Failure(
          'Chưa được xác nhận',
          'Máy chủ chưa phản hồi. Khi có mạng, vui lòng quét lại nếu điểm này chưa hiện “Đã quét”.',
          isUnconfirmed(failure),
        );
      }
      // Reached only once the reply is stored, as both failure paths throw.
      invokeCallback(onSuccess);
    }),
    'scanned',
  ),
];
