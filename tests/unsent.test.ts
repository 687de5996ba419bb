import { startFeatures } from '@/features';
import { doLogout, submitLogin } from '@/features/account/auth/actions';
import { onCreateGroupChat_quick } from '@/features/hrm/chat/requests';
import { getListHrm } from '@/features/hrm/people/actions';
import { xemChiTietDanhGia } from '@/features/ideas/proposals/requests';
import { onConfirmSubscription } from '@/features/ideas/uses/actions';
import { loadDoanhSoMocGio } from '@/features/report/visual/requests';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/hooks';

import { withBackEnd } from './backEnd';

withBackEnd();
beforeAll(async () => {
  await startFeatures();
  await perform(submitLogin({ username: 'QEL000001', password: 'demo123' }));
});
afterAll(() => perform(doLogout()));

/** What the company's back end knows and no screen sends yet, by the key it goes to. Kept for screens to come. */
const unsent: [key: string, action: () => AppAction][] = [
  // Main, account, approval

  // Audits

  // Device

  // Engagement

  // HRM
  ['HRM_LIST', () => getListHrm(false, { search: 'Hà' })],
  ['HRM_CHAT_CREATE_GROUP_QUICK', () => onCreateGroupChat_quick({ status: 'new', roomName: 'Hỗ trợ' })],

  // Ideas
  ['IDEAS_CHI_TIET_DANH_GIA', () => xemChiTietDanhGia(3)],
  [
    'IDEAS_SUBSCRIPTION_CANCEL',
    () =>
      onConfirmSubscription({
        idYTuong_DangKySuDung: 1,
        tieude: 'Cữ gá may túi thẳng',
        nguoiTaoYTuong: 'QEL000413',
        nguoiDuyet: 'QEL000001',
        type: 'CANCEL',
      }),
  ],

  // Office

  // Production

  // Quality

  // Report
  ['VR_DOANH_SO_MOC_GIO', () => loadDoanhSoMocGio()],

  // Site

  // Survey

  // Warehouse
];

test.each(unsent)('%s is asked as the back end wants it', async (_, action) => {
  expect(await perform(action())).toBe(true);
});
