import { PREFIX } from '../types';
import { HomeApprovalSlice } from './slice';

export const GET_PERMISSION_APPROVAL_START = `${PREFIX}GET_PERMISSION_APPROVAL_START`;

export const getPermissionApprovalStart = () => ({ type: GET_PERMISSION_APPROVAL_START });
export const getPermissionApprovalStop = HomeApprovalSlice.actions.homeApprovalReceivedDataSuccess;
