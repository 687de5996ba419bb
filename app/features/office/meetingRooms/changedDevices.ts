import { type Texts, withOthers } from '@/components/unsaved/withOthers';

import { type DeviceEditRow, deviceOf, deviceStates, type RoomForm, rowOf } from './rules';
import type { DeviceChange, MeetingDeviceItem } from './types';

const texts: Texts<DeviceEditRow> = {
  deviceName: ({ deviceName }) => `Thiết bị: ${deviceName}`,
  quantity: ({ deviceName, quantity }) => `${deviceName}: số lượng ${quantity}`,
  status: ({ deviceName, status }) => `${deviceName}: ${deviceStates.find(({ id }) => id === status)?.name}`,
};

/** The keys of new lines are below zero. */
const idOf = ({ idDevice, key }: DeviceEditRow) => idDevice ?? key;
const wordsOf = (row: DeviceEditRow) => JSON.stringify(deviceOf(row));

/**
 * The devices of a room that have to go out: what others have changed of them since the user began stays. New ones that were
 * sent without an answer, and are read back as they were sent, are the stored ones.
 */
export async function changedDevices(
  rows: readonly DeviceEditRow[],
  known: readonly RoomForm[],
  stored: readonly MeetingDeviceItem[],
): Promise<DeviceChange[]> {
  const left = stored.map(rowOf);
  const changed: DeviceChange[] = [];
  // One question after the other; those that are stored stand first.
  for (const row of rows) {
    const isNew = row.idDevice === undefined;
    const versions = known.flatMap(({ devices }) => devices.filter(other => idOf(other) === idOf(row)));
    const place = left.findIndex(held =>
      isNew ? versions.some(sent => wordsOf(sent) === wordsOf(held)) : held.idDevice === row.idDevice,
    );
    if (place >= 0) {
      const [now] = left.splice(place, 1);
      const merged = await withOthers(row, versions, now, texts);
      if (wordsOf(merged) !== wordsOf(now)) changed.push({ id: now.idDevice, ...deviceOf(merged) });
    }
    // One that a colleague has deleted stays away.
    else if (isNew) changed.push(deviceOf(row));
  }
  return changed;
}
