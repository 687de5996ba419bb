/*
 * Registers the feature with the app: its slices, texts, menu entry and screens. The global
 * declarations add the same slices, texts and routes to the app's types by merging, so both halves
 * have to change together.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { RequestSlice, TaskManagementGroupSlice, TaskManagementSlice } from './slice';
import { texts } from './texts';
import type { TaskListEntry } from './types';

/**
 * The `State` type and the feature object both read this array, so a slice added here reaches the
 * two at once.
 */
const slices = [TaskManagementSlice, TaskManagementGroupSlice, RequestSlice];

/** Which entry of a list was opened. */
interface Opened {
  idList: TaskListEntry['id'];
}

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      TaskManagement: typeof texts;
    }
    interface Routes {
      TaskManagement: undefined;
      TaskDetailGroup: Opened;
      TaskDetail: Opened;
      TaskRequestList: undefined;
      RequestDetail: Opened;
    }
  }
}

/** Tasks and requests. It shows examples and keeps nothing: no back end holds them yet. */
export const taskManagement: Feature = {
  key: 'office/taskManagement',
  slices,
  texts: { TaskManagement: texts },
  functions: [{ name: 'Công việc', screen: 'TaskManagement', image: 'iconTaskManager' }],
  routes: {
    // Each screen is imported only when its function is called. The keys are the route names
    // declared in `Routes`.
    TaskManagement: () => import('./screens/TaskManagement'),
    TaskDetailGroup: () => import('./screens/TaskDetailGroup'),
    TaskDetail: () => import('./screens/TaskDetail'),
    TaskRequestList: () => import('./screens/TaskRequestList'),
    RequestDetail: () => import('./screens/RequestDetail'),
  },
};
