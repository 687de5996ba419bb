/*
 * Offers tasks as function tile 5, which leads to `TaskManagement`, and types that route as
 * `ToCome`.
 */
import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      TaskManagement: ToCome;
    }
  }
}

/** Tasks and requests. */
export const taskManagement: Feature = {
  key: 'planned/taskManagement',
  functions: [{ id: 5, name: 'Công việc', screen: 'TaskManagement', image: AppImages.iconTaskManager }],
};
