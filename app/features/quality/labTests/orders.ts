import dayjs, { type Day } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';
import { hasWords } from '@/utils/vietnamese';

import { type DonHangLabItem, MOMENT, type RoomLabItem } from './types';

export interface OrdersFilter {
  month?: Day;
  room?: RoomLabItem;
}

const MONTHS_BEFORE = 4;

/** Query for the orders of a month; if none is given, for the current month and the `MONTHS_BEFORE` before it. */
export function ordersOf({ month, room }: OrdersFilter) {
  const last = month ?? dayjs();
  const first = month ?? last.startOf('month').subtract(MONTHS_BEFORE, 'month');
  return {
    startDate: first.startOf('month').format(MOMENT),
    endDate: last.endOf('month').format(MOMENT),
    maChiNhanhRoomLab: room?.id_ChiNhanh ?? '',
  };
}

/** Whether an order matches a search: each word has to occur in its item code, branch, creator or ID. */
export const isSought = (
  { maHang, tenChiNhanhMay, usernameCreate, id_dmDonHang }: DonHangLabItem,
  search: string,
) => hasWords(`${maHang}${tenChiNhanhMay}${usernameCreate}${id_dmDonHang}`, search);

export const branchOf = ({ tenChiNhanhMay }: DonHangLabItem) => `CN ${replaceChiNhanh(tenChiNhanhMay)}`;
