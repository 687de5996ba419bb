import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type AppointmentItem, type CustomerCategoryItem, type CustomerInOutItem, PREFIX } from './types';

export const CustomerSlice = featureSlice('Customer', PREFIX, 'CUSTOMER_FOLLOW', {
  listCustomerInOut: emptyPage<CustomerInOutItem>(),
  listCustomerCategory: emptyPage<CustomerCategoryItem>(),
  listAppointment: emptyPage<AppointmentItem>(),
});
