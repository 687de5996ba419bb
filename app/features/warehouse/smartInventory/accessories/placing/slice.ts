import { createReducer } from '@/store/createReducer';

import { type CartonItem, PREFIX } from '../types';

const TYPE = `${PREFIX}UPDATE_LOCATION_RECEIVED_DATA_SUCCESS`;

interface Basket {
  /** The cartons that wait to be put on a location. */
  listCarton: CartonItem[];
}

const empty: Basket = { listCarton: [] };

export const BasketSlice = createReducer(empty, {
  [TYPE]: (basket, { data }: { data?: Partial<Basket> }) => ({ ...basket, ...data }),
});

export const updateLocationReceivedDataSuccess = (data: Basket) => ({ type: TYPE, data });
