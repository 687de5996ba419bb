import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      CuttingCapBTP: ToCome;
      CuttingProgress: ToCome;
    }
  }
}

export const cutting: Feature = {
  key: 'planned/cutting',
  functions: [{ id: 11, name: 'Phòng cắt', screen: 'CuttingProgress', image: AppImages.iconCutting }],
};
