/*
 * Asks for attendance records page by page, sends a clock-in or clock-out, and reads the WAN
 * addresses. The three reads go through `told` with a sample row that describes the reply, while
 * the reply to clocking stays `unknown`.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { address, type BranchDay, type Direction, record } from './types';

const records = { results: [record] };

export const getList = (query: BranchDay & { page: number }) =>
  told(records, request(Endpoints.CHAM_CONG_LIST, 'get', query));

export const getOne = (page: number) => told(records, request(Endpoints.CHAM_CONG_LIST_ONE, 'get', { page }));

export const setChamCong = (query: { ip: string; status: Direction }) =>
  request<unknown>(Endpoints.CHAM_CONG_SET_IN_OUT, 'get', query);

export const getList_ip_wan_system = () =>
  told({ results: [address] }, request(Endpoints.CHAM_CONG_LIST_IP_WAN));
