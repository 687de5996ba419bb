import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      SHUQrCodeDetail: { qrCode: string };
    }
  }
}

export const tracing: Feature = {
  key: 'production/tracing',
  routes: { SHUQrCodeDetail: () => import('./screens/SHUQrCodeDetail') },
};
