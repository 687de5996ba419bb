import type { PhotoTarget, PickedBefore } from './interrupted';

/** A browser isn't closed while it shows its own picker. */
export const pickFor = <T>(_target: PhotoTarget | undefined, pick: () => Promise<T>): Promise<T> => pick();

export const pickedBefore = async (): Promise<PickedBefore | undefined> => undefined;

export const forgetPicked = () => {};
