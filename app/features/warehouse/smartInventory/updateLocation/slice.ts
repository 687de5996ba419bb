import { featureSlice } from '@/store/featureSlice';

import type { HandedOver } from './types';

const none: HandedOver = { listItemDetail: [], listTheKhoCuon: [], onPlaced: undefined };

export const UpdateLocationSlice = featureSlice('UpdateLocation', none, {
  entered: ({ listItemDetail, listTheKhoCuon }) => ({ listItemDetail, listTheKhoCuon }),
});

/** Rolls that were left over must not go to the next location. */
export const forgetRolls = () => UpdateLocationSlice.update(none);

/** Hands rolls over from another screen, which then opens `UpdateLocation`. */
export const sendDataToUpdateLocation = (rolls: HandedOver) => UpdateLocationSlice.update(rolls);
