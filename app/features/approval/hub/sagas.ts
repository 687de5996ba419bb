import { request } from '@/services/request';
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { APPROVAL } from '../endpoints';
import { getPermissionApprovalStart, getPermissionApprovalStop } from './actions';
import { HomeApprovalSlice } from './slice';

const APPROVAL_PERMISSION = `${APPROVAL}permission`;

/** Also a step of other workers whose screens need the rights. */
export function* loadPermission() {
  const { data } = yield* call(request<{ result: number[] }>, APPROVAL_PERMISSION);
  yield* put(getPermissionApprovalStop({ permission: data.result }));
}

export const HomeApprovalSagas: WatcherList = [
  latest(getPermissionApprovalStart, sliceWorker(HomeApprovalSlice, loadPermission)),
];
