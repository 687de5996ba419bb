/*
 * Registers notifications as a feature with its slice, texts and two screens. It also contributes
 * one rule, used for both tapped push messages and list entries, that opens a warning's details.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { isWarning, type NotificationRule } from './rules';
import { NotificationSlice } from './slice';
import { texts } from './texts';

const slices = [NotificationSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      notification: typeof texts;
    }
    interface Routes {
      Notification: undefined;
      /** The params also contain the other fields of the warning. */
      WarningDetail: { title?: string; message?: string; details?: string };
    }
  }
}

const warning: NotificationRule = {
  when: isWarning,
  route: 'WarningDetail',
  // `title` comes after the spread so that the kind replaces the record's own title: 'Phiếu' with
  // the kind 'Quá tải' is shown as 'Quá tải'.
  params: (data, kind) => ({ ...data, title: kind }),
};

export const notification: Feature = {
  key: 'main/notification',
  slices,
  texts: { notification: texts },
  routes: {
    Notification: () => import('./screens/NotificationScreen'),
    WarningDetail: () => import('./screens/NotificationDetail'),
  },
  notifications: { push: [warning], list: [warning] },
};
