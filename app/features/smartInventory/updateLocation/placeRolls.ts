import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/hooks';

import { sendDataToUpdateLocation } from './actions';
import type { RollsToPlace } from './types';

/** Goes on to the screen that puts rolls on a location, with these. */
export const placeRolls = (rolls: RollsToPlace) =>
  dispatch(sendDataToUpdateLocation(rolls, () => navigate('UpdateLocation')));
