import { planItem } from './types';

const dataPlan = { ...planItem, idKeHoachCat: 33, tenSoDo: 'VD-330-053 M/L', maHang: 'VD-330', soBan: '2' };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CuttingProgressListCut: { dataPlan },
  CuttingProgressInputCut: { dataPlan, idTienDoCat: 1 },
};
