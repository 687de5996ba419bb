/*
 * Offers the drying room in the `HomeInventory` menu and leads `dryer` notifications from the list
 * to `DryerCheckItem`, with three named fields as params. There is no push rule here.
 */
import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';
import { fields } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      HomeDryerRoom: ToCome;
      DryerCheckItem: ToCome;
    }
  }
}

export const dryer: Feature = {
  key: 'planned/dryer',
  menus: {
    HomeInventory: [
      {
        place: 4,
        label: 'Phòng sấy',
        imageAssets: AppImages.truc_quan_phong_say,
        screen: 'HomeDryerRoom',
      },
    ],
  },
  notifications: {
    list: [{ is: ['dryer'], route: 'DryerCheckItem', params: fields('id_ViTri', 'maChiNhanh', 'id_LoSay') }],
  },
};
