/*
 * Types the `HrmDetail` route; the feature itself holds just its key.
 */
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      HrmDetail: ToCome;
    }
  }
}

export const hrm: Feature = { key: 'planned/hrm' };
