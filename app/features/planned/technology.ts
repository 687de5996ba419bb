/*
 * Opens `TechnologyMainMenu` for pushed `TECH_` notifications, with empty data whatever the
 * notification carries.
 */
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      TechnologyMainMenu: ToCome;
    }
  }
}

export const technology: Feature = {
  key: 'planned/technology',
  notifications: {
    push: [{ has: 'TECH_', route: 'TechnologyMainMenu', params: () => ({ data: {} }), delay: 500 }],
  },
};
