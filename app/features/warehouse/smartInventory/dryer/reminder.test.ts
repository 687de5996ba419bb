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

const told = (text: string) =>
  expect.objectContaining({
    payload: { param: expect.objectContaining({ message: expect.stringContaining(text) }) },
  });

test('colleagues hear of a batch ten minutes before its end, and never after it', () => {
  remindOfEnd(batch, dayjs().add(2, 'hour'));
  jest.advanceTimersByTime(109 * 60_000);
  expect(dispatch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(dispatch).toHaveBeenLastCalledWith(told('lô sấy VD-330/PO-7106 tại'));

  // The phone sleeps overnight, and its timers are held back.
  remindOfEnd(batch, dayjs().add(2, 'hour'));
  jest.setSystemTime(Date.now() + 12 * 3_600_000);
  jest.runOnlyPendingTimers();
  expect(dispatch).toHaveBeenCalledTimes(1);
});

test('names a batch by its item alone if its PO is unknown', () => {
  remindOfEnd({ ...batch, pO: undefined }, dayjs().add(1, 'minute'));
  jest.runOnlyPendingTimers();
  expect(dispatch).toHaveBeenLastCalledWith(told('lô sấy VD-330 tại'));
});
