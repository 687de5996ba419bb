import { planItem } from './types';

const dataPlan = { ...planItem, idKeHoachCat: 33, tenSoDo: 'VD-330-053 M/L', maHang: 'VD-330', soBan: '2' };

/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  CuttingProgressListCut: { dataPlan },
  CuttingProgressInputCut: { dataPlan, idTienDoCat: 1 },
};
