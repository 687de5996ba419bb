/*
 * Registers the to-do feature with the app: its state, texts, routes and notification rule. The
 * global declarations give the same slices, texts and routes their types, so the two halves must
 * change together.
 */
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import type { CalendarEntry } from '../calendar/types';
import { TodoDetailSlice, TodoSlice } from './slice';
import { texts } from './texts';

/**
 * Used as a value in the feature and as the type source for App.State.
 */
const slices = [TodoSlice, TodoDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      todo: typeof texts;
    }
    interface Routes {
      TodoList: undefined;
      /** Without params, a new to-do is created. `todo` can also be a child job in the calendar. */
      TodoDetails:
        { notiData?: { id: number; tenCongViec?: string | null }; todo?: CalendarEntry } | undefined;
    }
  }
}

/**
 * Serves push messages and the notification list alike.
 */
const opens: NotificationRule = {
  is: ['todo'],
  route: 'TodoDetails',
  params: ({ id, tenCongViec }) => ({ notiData: { id, tenCongViec } }),
};

/**
 * `records` tells which to-do a route shows. notiData comes first; otherwise a child job leads to
 * its parent: a row with id 12 and parent 5 gives 5, and with parent 0 gives 12. A new to-do gives
 * undefined.
 */
export const todo: Feature = {
  key: 'office/todo',
  slices,
  texts: { todo: texts },
  functions: [{ name: 'Giao việc', screen: 'TodoList', image: 'iconTaskManager' }],
  records: { TodoDetails: ({ notiData, todo: row }) => notiData?.id ?? (row?.parent || row?.id) },
  routes: {
    TodoList: () => import('./screens/TodoList'),
    TodoDetails: () => import('./screens/TodoDetails'),
  },
  notifications: { push: [opens], list: [opens] },
};
