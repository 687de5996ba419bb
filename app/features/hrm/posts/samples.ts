import { coerceTo } from '@/services/response/responseAs';

import { employee, pageRecord } from '../types';

const user = coerceTo(pageRecord, {
  maNS: 'VIDADUV01',
  maNS_ID: 90_001,
  hoDem: 'Xưởng may',
  ten: 'Bình Minh',
  countFollowUser: 16,
});
const colleague = coerceTo(employee, { maNS: 'QEL000811', maNSID: 811, hoDem: 'Đặng Mỹ', ten: 'Linh' });

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  HrmUserHistory: { data: { maNSID: 811, maNS: colleague.maNS, user: colleague, myAccount: false } },
  HrmPage: { data: { maNSID: user.maNS_ID, maNS: user.maNS, user, isAdmin: false, isModPage: true } },
};
