import { featureSlice } from '@/store/featureSlice';

import type { HandedOver } from './types';

const none: HandedOver = { listItemDetail: [], listTheKhoCuon: [], onPlaced: undefined };

export const UpdateLocationSlice = featureSlice('UpdateLocation', none, {
  entered: ({ listItemDetail, listTheKhoCuon }) => ({ listItemDetail, listTheKhoCuon }),
});

/** Clears the list, so that rolls that are left aren't put on the next location. */
export const forgetRolls = () => UpdateLocationSlice.update(none);

/** Passes rolls on from another screen, which then has to open `UpdateLocation`. */
export const sendDataToUpdateLocation = (rolls: HandedOver) => UpdateLocationSlice.update(rolls);
