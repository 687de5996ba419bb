/*
 * Gathers the administrators' features into one list, the menu first, and adds the menu's texts
 * and its route, which takes no parameters, to the global `App` types.
 */
import type { Feature } from '../manifest';
import { comments } from './comments';
import { passwords } from './passwords';
import { salary } from './salary';
import { server } from './server';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      admin: typeof texts;
    }
    interface Routes {
      Admin: undefined;
    }
  }
}

const menu: Feature = {
  key: 'admin',
  texts: { admin: texts },
  routes: { Admin: () => import('./screens/Admin') },
};

/** The tools of administrators; the menu leads to them. */
export const admin: Feature[] = [menu, comments, passwords, server, salary];
