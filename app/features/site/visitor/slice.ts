import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { AppointmentItem, CustomerCategoryItem, CustomerInOutItem } from './types';

export const CustomerSlice = featureSlice('Customer', {
  listCustomerInOut: emptyPage<CustomerInOutItem>(),
  listCustomerCategory: emptyPage<CustomerCategoryItem>(),
  listAppointment: emptyPage<AppointmentItem>(),
});
