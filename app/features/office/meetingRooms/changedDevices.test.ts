import { dialogs } from '@/notices/dialogs';

import { changedDevices } from './changedDevices';
import { type DeviceEditRow, deviceOf, type RoomForm, rowOf } from './rules';

const screen = { id: 5, roomID: 1, tenThietBi: 'Máy chiếu', soLuong: 1, tinhTrang: 1 };
const board = { ...screen, id: 6, tenThietBi: 'Bảng trắng' };
const added: DeviceEditRow = { key: -1, deviceName: 'Micro', quantity: '2', status: 1 };
const room = (...devices: DeviceEditRow[]): RoomForm => ({ tenPhongHop: 'A1', soGhe: '9', devices });
const begun = [screen, board].map(rowOf);
const microphone = { ...screen, id: 7, ...deviceOf(added) };
const ask = jest.spyOn(dialogs, 'ask');

test('what was stored goes out no second time, also a new device whose answer got lost', async () => {
  const sent = room(...begun, added);
  const changed = (rows: DeviceEditRow[], stored = [screen, board]) =>
    changedDevices(rows, [room(...begun), sent], stored);
  expect(await changed(sent.devices)).toEqual([deviceOf(added)]);
  expect(await changed(sent.devices, [screen, board, microphone])).toEqual([]);
  const corrected = { ...added, quantity: '3' };
  expect(await changed([...begun, corrected], [screen, board, microphone])).toEqual([
    { id: 7, ...deviceOf(corrected) },
  ]);
  // Another one like it, which has never been sent.
  const second = { ...added, key: -2 };
  expect(await changed([...sent.devices, second], [screen, board, microphone])).toEqual([deviceOf(second)]);
});

test('what others have changed about a device stays, unless the user says otherwise', async () => {
  const own = [{ ...begun[0], quantity: '4' }, begun[1]];
  const stored = [
    { ...screen, soLuong: 3 },
    { ...board, soLuong: 8 },
  ];
  ask.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await changedDevices(own, [room(...begun)], stored)).toEqual([{ id: 5, ...deviceOf(own[0]) }]);
  expect(await changedDevices(own, [room(...begun)], stored)).toEqual([]);
  expect(ask.mock.lastCall?.[1]).toContain('Máy chiếu: số lượng 3');
  expect(await changedDevices(own, [room(...begun)], [])).toEqual([]);
});
