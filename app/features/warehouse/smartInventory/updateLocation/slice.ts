import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';
import type { RollsToPlace } from './types';

const none: RollsToPlace = { listItemDetail: [], listTheKhoCuon: [] };

export const UpdateLocationSlice = featureSlice('Location', PREFIX, 'UPDATE_LOCATION', none);

export const { updateLocationState } = UpdateLocationSlice.actions;

/** Rolls that were left over must not go to the next location. */
export const forgetRolls = () => updateLocationState(none);

/** Hands rolls over from another screen, which then opens `UpdateLocation`. */
export const sendDataToUpdateLocation = (rolls: RollsToPlace) => updateLocationState(rolls);
