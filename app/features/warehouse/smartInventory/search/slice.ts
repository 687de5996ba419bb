import { loadingSlice } from '@/store/loadingSlice';

import { DISMISS_ERROR, PREFIX } from '../types';

/** Nothing of what is looked up stays: its reply goes to the screen. */
export const SearchInfomationSlice = loadingSlice(
  'searchInfomation',
  `${PREFIX}SEARCH_INFOMATION`,
  {},
  DISMISS_ERROR,
);
