/*
 * Registers the visitor feature with the app: its state, screens, entry in the function list and
 * notifications. The global declarations add the slice's state and the route parameters to the
 * app's types, so the keys under `Routes` and those under `routes` have to match. Screens are
 * imported inside functions and load only when these are called.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { fields, type NotificationRule } from '../../main/notification/rules';
import { CustomerSlice } from './slice';
import type { CustomerCategoryItem, FoundInvitation } from './types';

const slices = [CustomerSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      CustomerInOut: undefined;
      CustomerInOutDetail: { id_TheoDoi: number };
      /**
       * The scanned text travels along with the invitation found for it, because letting the party
       * in looks the same code up again.
       */
      CustomerInOutCreate: FoundInvitation & { qrcode: string };
      CustomerCategory: undefined;
      CustomerCategoryCreate: undefined;
      /**
       * Carries the whole party to fill the form with; `AppointmentUpdate` gets by with an id.
       */
      CustomerCategoryUpdate: CustomerCategoryItem;
      ListAppointment: { id_Khach: number };
      AppointmentDetail: { id_GiayMoi: number };
      AppointmentCreate: { id_Khach: number };
      AppointmentUpdate: { id_GiayMoi: number };
    }
  }
}

/**
 * Shared by push messages and the notification list, which differ only in the `delay` they add.
 */
const visit: NotificationRule = {
  is: ['CUSTOMER_FOLLOW'],
  route: 'CustomerInOutDetail',
  params: fields('id_TheoDoi'),
};

/** Parties that visit the company: invited by the offices, let in and out at the gate. */
export const visitor: Feature = {
  key: 'site/visitor',
  slices,
  routes: {
    CustomerInOut: () => import('./screens/CustomerInOut'),
    CustomerInOutDetail: () => import('./screens/CustomerInOutDetail'),
    CustomerInOutCreate: () => import('./screens/CustomerInOutCreate'),
    CustomerCategory: () => import('./screens/CustomerCategory'),
    CustomerCategoryCreate: () => import('./screens/CustomerCategoryCreate'),
    CustomerCategoryUpdate: () => import('./screens/CustomerCategoryUpdate'),
    ListAppointment: () => import('./screens/ListAppointment'),
    AppointmentDetail: () => import('./screens/AppointmentDetail'),
    AppointmentCreate: () => import('./screens/AppointmentCreate'),
    AppointmentUpdate: () => import('./screens/AppointmentUpdate'),
  },
  records: {
    // The parameters of these two routes are whole records, so the id that identifies the record
    // is picked out here.
    CustomerInOutCreate: ({ id_GiayMoi }) => id_GiayMoi,
    CustomerCategoryUpdate: ({ id_Khach }) => id_Khach,
  },
  functions: [{ name: 'Khách ra vào', screen: 'CustomerInOut', image: 'customerFollow' }],
  notifications: { push: [{ ...visit, delay: 500 }], list: [{ ...visit, delay: 200 }] },
};
