import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { toComparable } from '@/utils/toComparable';

import { type DeviceEditRow, deviceOf, deviceStates, type RoomForm } from './rules';
import type { DeviceChange, MeetingDeviceItem, NewDevice } from './types';

const texts: ConflictLabels<NewDevice> = {
  tenThietBi: ({ tenThietBi }) => `Thiết bị: ${tenThietBi}`,
  soLuong: ({ tenThietBi, soLuong }) => `${tenThietBi}: số lượng ${soLuong}`,
  tinhTrang: ({ tenThietBi, tinhTrang }) =>
    `${tenThietBi}: ${deviceStates.find(({ id }) => id === tinhTrang)?.name}`,
};

/** The keys of new lines are below zero. */
const idOf = ({ idDevice, key }: DeviceEditRow) => idDevice ?? key;

const asSent = ({ tenThietBi, soLuong, tinhTrang }: MeetingDeviceItem): NewDevice => ({
  tenThietBi,
  soLuong,
  tinhTrang,
});

/**
 * Compares the form with the saved devices, and merges colleagues' changes. `changed` has the devices to save.
 * `removed` has the IDs of devices that the user has added and removed again, but that were saved by a request
 * without a response.
 */
export async function changedDevices(
  rows: readonly DeviceEditRow[],
  known: readonly RoomForm[],
  stored: readonly MeetingDeviceItem[],
) {
  const left = [...stored];
  const changed: DeviceChange[] = [];
  const versionsOf = (row: DeviceEditRow) =>
    known.flatMap(({ devices }) => devices.filter(other => idOf(other) === idOf(row)).map(deviceOf));
  /** Index in `left` of the saved device that a row belongs to; -1 if it isn't there. */
  const placeOf = (row: DeviceEditRow) =>
    left.findIndex(held =>
      row.idDevice === undefined
        ? versionsOf(row).some(sent => toComparable(sent) === toComparable(asSent(held)))
        : held.id === row.idDevice,
    );
  // In sequence, as each conflict may open a dialog. Saved devices come first in the rows.
  for (const row of rows) {
    const index = placeOf(row);
    if (index >= 0) {
      const [now] = left.splice(index, 1);
      const merged = await resolveConflicts(deviceOf(row), versionsOf(row), asSent(now), texts);
      if (toComparable(merged) !== toComparable(asSent(now))) changed.push({ id: now.id, ...merged });
    }
    // Saved devices that a colleague has deleted are left out.
    else if (row.idDevice === undefined) changed.push(deviceOf(row));
  }
  const removed: number[] = [];
  const isIn = (row: DeviceEditRow, lines: readonly DeviceEditRow[]) =>
    lines.some(line => idOf(line) === idOf(row));
  const tried = known.flatMap(({ devices }) => devices.filter(({ idDevice }) => idDevice === undefined));
  tried.forEach((row, at) => {
    const index = isIn(row, rows) || isIn(row, tried.slice(0, at)) ? -1 : placeOf(row);
    if (index >= 0) removed.push(left.splice(index, 1)[0].id);
  });
  return { changed, removed };
}
