import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ModelManagerSlice } from './slice';
import type { ModelItem } from './types';

const slices = [ModelManagerSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ModelManager: undefined;
      /** Without a model, the screen adds a new one. */
      ModelManagerCreate: ModelItem | undefined;
    }
  }
}

/** Capacity of a location for each model of fabric; opened from the settings of the warehouse. */
export const models: Feature = {
  key: 'warehouse/smartInventory/models',
  slices,
  routes: {
    ModelManager: () => import('./screens/ModelManager'),
    ModelManagerCreate: () => import('./screens/ModelManagerCreate'),
  },
  records: {
    ModelManagerCreate: ({ modelNo }) => modelNo,
  },
};
