/*
 * Creates the actions that load the three lists of this feature, each carrying a query and whether
 * to load more. The sagas are imported inside a function, so loading this module doesn't load
 * them.
 */
import { actionsOf } from '@/store/actions';

import { type InvitationQuery, type PartyQuery, PREFIX, type VisitQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CustomerSagas);

export const getListCustomerInOut = action(
  'GET_LIST_CUSTOMER_IN_OUT',
  (param: VisitQuery, loadMore: boolean) => ({ param, loadMore }),
);

export const getListCustomerCategory = action(
  'GET_LIST_CUSTOMER_CATEGORY',
  (param: PartyQuery, loadMore: boolean) => ({ param, loadMore }),
);

export const getListAppointmentWithCustomer = action(
  'GET_LIST_APPOINTMENT_WITH_CUSTOMER',
  (param: InvitationQuery, loadMore: boolean) => ({ param, loadMore }),
);
