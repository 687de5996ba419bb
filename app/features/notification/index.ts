/*
 * Registers the notification feature, handing its reducer and watchers to the manifest and adding
 * the reducer's state to the app-wide State type.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { NotificationSagas } from './sagas';
import { NotificationSlice } from './slice';

const slices = { NotificationReducer: NotificationSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const notification: Feature = { key: 'notification', slices, watchers: NotificationSagas };
