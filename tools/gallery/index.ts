/*
 * Registers the gallery's screens as extra features and, as a side effect of being imported, puts
 * openScreen on the global object. A screen name passes from there to the navigation service, and
 * the matching route loads its module on demand.
 */
import type { Feature } from '@/features/manifest';
import { navigate, reset } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';

import { pagedBills } from './pagedBills';

/**
 * Shows the components of `app/components` to developers and to the journeys that test them. Built in with
 * `QEL_EXTRA_FEATURES=tools/gallery/index.ts`; `openScreen('GalleryLists')` in the browser's console opens a
 * screen.
 */
declare global {
  // Merges with the routes declared elsewhere. A new screen needs its name both here and in the
  // routes below; undefined means that it takes no parameters.
  namespace App {
    interface Routes {
      GalleryLists: undefined;
      GalleryPickers: undefined;
      GalleryScanner: undefined;
      GalleryMedia: undefined;
      GalleryFilters: undefined;
      GallerySheets: undefined;
      GalleryCheck: undefined;
      GalleryFiles: undefined;
      GalleryCharts: undefined;
      GalleryDocuments: undefined;
      GalleryLooks: undefined;
      GalleryCards: undefined;
      GalleryTables: undefined;
      GalleryFolds: undefined;
      GalleryUnits: undefined;
      GalleryScans: undefined;
      GalleryTaps: undefined;
    }
  }
  // It has to be var: let or const in a global declaration would not add a property to the type of
  // globalThis.
  var openScreen: (name: keyof App.Routes, params?: object) => void;
}

// The token is read at each call, so the choice between navigate and reset follows the present
// login state.
globalThis.openScreen = (name, params) =>
  (AppStore.getState().AuthReducer.token ? navigate : reset)(name, params as never);

/**
 * The bills come first as a feature of their own, beside the gallery.
 */
export const extraFeatures: Feature[] = [
  pagedBills,
  {
    key: 'gallery',
    routes: {
      // Each import sits in a function, so a screen's code is loaded when its route asks for it
      // and not at start-up.
      GalleryLists: () => import('./GalleryLists'),
      GalleryPickers: () => import('./GalleryPickers'),
      GalleryScanner: () => import('./GalleryScanner'),
      GalleryMedia: () => import('./GalleryMedia'),
      GalleryFilters: () => import('./GalleryFilters'),
      GallerySheets: () => import('./GallerySheets'),
      GalleryCheck: () => import('./GalleryCheck'),
      GalleryFiles: () => import('./GalleryFiles'),
      GalleryCharts: () => import('./GalleryCharts'),
      GalleryDocuments: () => import('./GalleryDocuments'),
      GalleryLooks: () => import('./GalleryLooks'),
      GalleryCards: () => import('./GalleryCards'),
      GalleryTables: () => import('./GalleryTables'),
      GalleryFolds: () => import('./GalleryFolds'),
      GalleryUnits: () => import('./GalleryUnits'),
      GalleryScans: () => import('./GalleryScans'),
      GalleryTaps: () => import('./GalleryTaps'),
    },
  },
];
