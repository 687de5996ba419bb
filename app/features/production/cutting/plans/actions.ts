import { actionsOf } from '@/store/actions';

import { type KeHoachCatItem, PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CutPlanSagas);

/** `ngay` as "DD/MM/YYYY". */
export const getListKeHoachCatNgay = action('CUTTING_PLAN_GET_LIST', (maChiNhanh: string, ngay: string) => ({
  maChiNhanh,
  ngay,
}));

/** Loads the pictures of a marker and its sizes, and adds them to the plans that use it. */
export const loadImages = action('CUTTING_PLAN_GET_IMAGES', (id_SoDo: number, id_GhepCo_KeHoach: number) => ({
  id_SoDo,
  id_GhepCo_KeHoach,
}));

export const submitSavePlan = action(
  'CUTTING_CREATE_SUBMIT',
  (params: KeHoachCatItem, onSuccess: () => void) => ({ params, onSuccess }),
);
