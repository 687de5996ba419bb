import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getPermissionApprovalStart } from './actions';
import { HomeApprovalSlice } from './slice';

/** Also called by other workers, whose screens need the rights. */
export function* loadPermission() {
  const { data } = yield* call(() => responseAs({ result: [0] }, request(Endpoints.APPROVAL_PERMISSION)));
  yield* put(HomeApprovalSlice.actions.updateHomeApprovalState({ permission: data.result }));
}

export const HomeApprovalSagas: WatcherList = [
  latest(getPermissionApprovalStart, sliceWorker(HomeApprovalSlice, loadPermission)),
];
