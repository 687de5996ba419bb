/*
 * Ties each due-task action to a worker that asks the service and hands the list to whoever
 * dispatched the action, with nothing kept in the store.
 */
import { latest, type WatcherList } from '@/store/watchers';
import { asideWorker, sliceWorker } from '@/store/workers';

import { handOverResults } from '../handOverResults';
import { HrmSlice } from '../slice';
import * as actions from './actions';
import * as services from './services';

export const DueTaskSagas: WatcherList = [
  latest(actions.getHrm_Timeline_PendingToDay, asideWorker(HrmSlice, handOverResults(services.getDueTasks))),
  latest(actions.getHrm_Timeline_PendingUser, sliceWorker(HrmSlice, handOverResults(services.getDueItems))),
];
