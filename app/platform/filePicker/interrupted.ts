import { getPendingResultAsync, type ImagePickerAsset } from 'expo-image-picker';

import { stored } from '@/utils/stored';

/** The place for which the camera or the library is open. */
const askedFor = stored('photos_asked_for', '');

/** A phone with little memory closes the app behind its camera: it has to know later for which place that was open. */
export async function pickFor<T>(place: string, pick: () => Promise<T>): Promise<T> {
  void askedFor.set(place);
  try {
    return await pick();
  } finally {
    void askedFor.clear();
  }
}

export interface PickedBefore {
  place: string;
  assets: ImagePickerAsset[];
}

async function readInterrupted(): Promise<PickedBefore | undefined> {
  const place = await askedFor.get();
  if (!place) return undefined;
  await askedFor.clear();
  const result = await getPendingResultAsync();
  return result && 'assets' in result && result.assets ? { place, assets: result.assets } : undefined;
}

let interrupted: ReturnType<typeof readInterrupted> | undefined;

/** What was taken or chosen when the phone closed the app, and for which place; nothing once that was taken back. */
export const pickedBefore = () => (interrupted ??= readInterrupted());

export const forgetPicked = () => void (interrupted = Promise.resolve(undefined));
