import type { Feature } from '../manifest';
import { fields } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      HomeCottonRoom: ToCome;
      HomeDryerRoom: ToCome;
      DryerCheckItem: ToCome;
    }
  }
}

export const dryer: Feature = {
  key: 'planned/dryer',
  notifications: {
    list: [{ is: ['dryer'], route: 'DryerCheckItem', params: fields('id_ViTri', 'maChiNhanh', 'id_LoSay') }],
  },
};
