import { point } from './types';

/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  PatrolDetail: { ...point, id_Diem: 10, tenDiem: 'Cổng chính', mocTG: '2026-03-08T14:00:00.000Z' },
  ProblemDetail: { id: 1 },
  FollowDetail: {
    ...{ id_Diem: 10, tenDiem: 'Cổng chính', ngay: '2026-03-08', id_KhuVuc: 101 },
    ...{ thucHien: 5, keHoach: 6 },
  },
};
