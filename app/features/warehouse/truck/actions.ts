import { actionsOf } from '@/store/actions';
import type { Photo } from '@/utils/photos';

import { PREFIX, type truckPhotos } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TruckSagas);

/** Uploads photos. `onSuccess` is called for each one, as the next one may fail on a poor network. */
export const addImageBillToTruckStart = action(
  'ADD_IMAGE_BILL_TO_TRUCK_START',
  (
    param: { id: number; images: Photo[] },
    onSuccess: (stored: Photo, truck: typeof truckPhotos) => void,
  ) => ({
    param,
    onSuccess,
  }),
);
