import { actionsOf } from '@/store/actions';
import type { Photo } from '@/utils/photos';

import { PREFIX, type truckPhotos } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TruckSagas);

/** Tells of each photo as soon as it is stored: on a poor network the next one may fail. */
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
