import { dispatch } from '@/store/dispatch';
import dayjs from '@/utils/dates';

import { remindOfEnd } from './reminder';

jest.mock('@/store/dispatch', () => ({ dispatch: jest.fn() }));
jest.mock('@/store/AppStore', () => ({ AppStore: { getState: () => ({ AuthReducer: {} }) } }));

const batch = {
  id_LoSay: 1,
  id_ViTri: 103,
  tenViTri: 'A1-3',
  maChiNhanh: '01',
  tenPhongSay: 'Phòng sấy 1',
  maHang: 'VD-330',
  pO: 'PO-7106',
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('colleagues hear of a batch ten minutes before its end, and never after it', () => {
  remindOfEnd(batch, dayjs().add(2, 'hour'));
  jest.advanceTimersByTime(109 * 60_000);
  expect(dispatch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  expect(dispatch).toHaveBeenCalledTimes(1);

  // The phone sleeps for the night, and its timers with it.
  remindOfEnd(batch, dayjs().add(2, 'hour'));
  jest.setSystemTime(Date.now() + 12 * 3_600_000);
  jest.runOnlyPendingTimers();
  expect(dispatch).toHaveBeenCalledTimes(1);
});
