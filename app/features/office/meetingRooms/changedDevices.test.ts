import { dialogs } from '@/notices/dialogs';

import { changedDevices } from './changedDevices';
import { type DeviceEditRow, deviceOf, type RoomForm, rowOf } from './rules';
import type { MeetingDeviceItem } from './types';

const screen = { id: 5, roomID: 1, tenThietBi: 'Máy chiếu', soLuong: 1, tinhTrang: 1 };
const board = { ...screen, id: 6, tenThietBi: 'Bảng trắng' };
const added: DeviceEditRow = { key: -1, deviceName: 'Micro', quantity: '2', status: 1 };
const room = (...devices: DeviceEditRow[]): RoomForm => ({ tenPhongHop: 'A1', soGhe: '9', devices });
const begun = [screen, board].map(rowOf);
const microphone = { ...screen, id: 7, ...deviceOf(added) };
const ask = jest.spyOn(dialogs, 'ask');

test('doesn’t send a saved device again, even if the response to its creation was lost', async () => {
  const sent = room(...begun, added);
  const all = (rows: DeviceEditRow[], stored: MeetingDeviceItem[]) =>
    changedDevices(rows, [room(...begun), sent], stored);
  const changed = async (rows: DeviceEditRow[], stored = [screen, board]) =>
    (await all(rows, stored)).changed;
  expect(await changed(sent.devices)).toEqual([deviceOf(added)]);
  expect(await changed(sent.devices, [screen, board, microphone])).toEqual([]);
  const corrected = { ...added, quantity: '3' };
  expect(await changed([...begun, corrected], [screen, board, microphone])).toEqual([
    { id: 7, ...deviceOf(corrected) },
  ]);
  // Another one like it, which has never been sent.
  const second = { ...added, key: -2 };
  expect(await changed([...sent.devices, second], [screen, board, microphone])).toEqual([deviceOf(second)]);
  // Taken out again: it is deleted where it was stored, and one that looks the same stays.
  expect(await all(begun, [screen, board, microphone])).toEqual({ changed: [], removed: [7] });
  expect(await all([...begun, second], [screen, board, microphone])).toEqual({
    changed: [deviceOf(second)],
    removed: [7],
  });
  expect(await all(begun, [screen, board])).toEqual({ changed: [], removed: [] });
});

test('keeps colleagues’ changes to a device unless the user chooses to overwrite them', async () => {
  const own = [{ ...begun[0], quantity: '4' }, begun[1]];
  const stored = [
    { ...screen, soLuong: 3 },
    { ...board, soLuong: 8 },
  ];
  ask.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const changed = async (now: MeetingDeviceItem[]) =>
    (await changedDevices(own, [room(...begun)], now)).changed;
  expect(await changed(stored)).toEqual([{ id: 5, ...deviceOf(own[0]) }]);
  expect(await changed(stored)).toEqual([]);
  expect(ask.mock.lastCall?.[1]).toContain('Máy chiếu: số lượng 3');
  expect(await changed([])).toEqual([]);
});
