import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';
import type { RollsToPlace } from './types';

const none: RollsToPlace = { listItemDetail: [], listTheKhoCuon: [] };

export const UpdateLocationSlice = featureSlice('Location', PREFIX, 'UPDATE_LOCATION', none);

export const { updateLocationState } = UpdateLocationSlice.actions;

/** Hands rolls over from another screen, which then opens `UpdateLocation`. */
export const sendDataToUpdateLocation = (rolls: RollsToPlace) => updateLocationState(rolls);
