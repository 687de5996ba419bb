import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      TaskManagement: ToCome;
      TodoDetails: ToCome;
    }
  }
}

/** To-dos, tasks and requests. */
export const taskManagement: Feature = {
  key: 'planned/taskManagement',
  functions: [{ id: 5, name: 'Công việc', screen: 'TaskManagement', image: AppImages.iconTaskManager }],
  notifications: {
    push: [
      {
        is: ['todo'],
        route: 'TodoDetails',
        params: ({ id, tenCongViec }) => ({ notiData: { id, tenCongViec } }),
      },
    ],
  },
};
