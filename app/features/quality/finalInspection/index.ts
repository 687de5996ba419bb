/*
 * Registers the inspection feature with the app: its state, its two screens, a menu entry and the
 * notifications that lead to it. A failed inspection's notification is turned into the parameters
 * of the detail screen, the same route that a plan uses. The screens are imported only when their
 * route asks for them.
 */
import { coerceTo } from '@/services/response/responseAs';
import type { SlicesState } from '@/store/createReducer';

import { fromNotification, type NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { canViewPreFinal_Final } from '../permissions';
import { texts } from '../texts';
import { PreFinal_FinalSlice } from './slice';
import { type PreFinalPlan, preFinalPlan } from './types';

const slices = [PreFinal_FinalSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      PreFinalView: undefined;
      /** Opened from a notification it can only be read. */
      PreFinalDetailView: { data: { dataPlan: PreFinalPlan & { from?: string } } };
    }
  }
}

/**
 * Shared by the push and list rules below, which add only their condition and delay.
 */
const inspection: NotificationRule = {
  route: 'PreFinalDetailView',
  params: data => ({ data: { dataPlan: fromNotification(data) } }),
};

/** Whether a shipment may leave: its inspections, round by round. */
export const finalInspection: Feature = {
  key: 'quality/finalInspection',
  slices,
  routes: {
    PreFinalView: () => import('./screens/PreFinalView'),
    PreFinalDetailView: () => import('./screens/PreFinalDetailView'),
  },
  records: {
    PreFinalDetailView: ({ data: { dataPlan } }) => {
      // The plan may stem from a notification, so it is brought into the shape of `preFinalPlan`
      // before its fields form the key. `from` is read from the raw data, as it isn't part of that
      // shape.
      const { maChiNhanh, maHang_ID, po, lanXuat, loai_KiemTra } = coerceTo(preFinalPlan, dataPlan);
      return [dataPlan.from, maChiNhanh, maHang_ID, po, lanXuat, loai_KiemTra].join(' ');
    },
  },
  menus: {
    QualityHome: [
      {
        place: 4,
        label: texts.line.pre_final_final,
        iconSet: 'fa5',
        iconName: 'award',
        screen: 'PreFinalView',
        visible: canViewPreFinal_Final,
      },
    ],
  },
  notifications: {
    push: [{ has: 'FINAL_FAIL', ...inspection, delay: 200 }],
    list: [{ is: ['FINAL_FAIL'], ...inspection, delay: 100 }],
  },
};
