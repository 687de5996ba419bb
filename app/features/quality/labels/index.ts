/*
 * Registers label checking with the app: its state, its menu entry and its screens. The global
 * declarations give the store and the navigation their types, while `labels` supplies the matching
 * values at run time.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { canViewLayoutMac } from '../permissions';
import { texts } from '../texts';
import { LayoutMacSlice } from './slice';
import type { LabelReportRow } from './types';

/**
 * Used twice, as a value in `labels` and as a type for `App.State`, so a slice added here reaches
 * both.
 */
const slices = [LayoutMacSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      LayoutMac_Init: undefined;
      LayoutMac: undefined;
      LayoutMac_Report: undefined;
      LayoutMac_Report_Detail: { dataMain: LabelReportRow };
    }
  }
}

/** Compares the text of sewn-in labels with that of a sample, by photo. */
export const labels: Feature = {
  key: 'quality/labels',
  slices,
  menus: {
    QualityHome: [
      {
        place: 3,
        label: texts.line.layoutMac,
        iconSet: 'fa5',
        iconName: 'spell-check',
        screen: 'LayoutMac_Init',
        visible: canViewLayoutMac,
      },
    ],
  },
  routes: {
    // These keys must match the names in `App.Routes`; each screen is loaded by a dynamic import
    // when its function is called.
    LayoutMac_Init: () => import('./screens/LabelMenu'),
    LayoutMac: () => import('./screens/LayoutMac'),
    LayoutMac_Report: () => import('./screens/LabelReport'),
    LayoutMac_Report_Detail: () => import('./screens/LabelReportDetail'),
  },
};
