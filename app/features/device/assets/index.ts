import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      DetailDevice: { id_TaiSan: number };
    }
  }
}

/** A machine: where it stands, what is proposed for it, and what was done to it. */
export const assets: Feature = {
  key: 'device/assets',
  routes: { DetailDevice: () => import('./screens/DetailDevice') },
  records: { DetailDevice: ({ id_TaiSan }) => id_TaiSan },
};
