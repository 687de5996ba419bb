/*
 * Holds the timekeeping requests. The two paged lists are bound to ChamCongSlice, each under its
 * own key, and the other two requests serve the clocking saga.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';

import { ChamCongSlice } from './slice';
import { address, type BranchDay, type Direction, record } from './types';

const records = { results: [record] };
const pages = pagesOf(ChamCongSlice);

export const getList = pages('CHAM_CONG_GET_LIST', 'data', {
  ask: (query: BranchDay, page) =>
    responseAs(records, request(Endpoints.CHAM_CONG_LIST, 'get', { ...query, page })),
  rowsOf: ({ results }) => results,
  // One query covers one branch on one day, so the person's code identifies a row.
  idOf: ({ maNS }) => maNS,
});

export const getOne = pages('CHAM_CONG_GET_ONE', 'dataOne', {
  ask: (_: object, page) => responseAs(records, request(Endpoints.CHAM_CONG_LIST_ONE, 'get', { page })),
  rowsOf: ({ results }) => results,
  // These rows all belong to the same user, so here the day identifies them.
  idOf: ({ date }) => date,
});

/**
 * Sent as a 'get' although it records something, hence the explicit `changes`.
 */
export const sendPresence = (query: { ip: string; status: Direction }) =>
  request<unknown>(Endpoints.CHAM_CONG_SET_IN_OUT, 'get', query, { changes: true });

export const askAddresses = () =>
  responseAs({ results: [address] }, request(Endpoints.CHAM_CONG_LIST_IP_WAN));
