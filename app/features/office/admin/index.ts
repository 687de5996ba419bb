/*
 * Joins the administrators' features into one list and adds the entry through which they are
 * reached. The list starts with `menu`, which is declared here, followed by the features imported
 * from their own folders.
 */
import { texts as menuTexts } from '../../main/menu/texts';
import type { Feature } from '../../manifest';
import { comments } from './comments';
import { passwords } from './passwords';
import { isAdminApp } from './permissions';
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

/**
 * `isAdminApp` is passed uncalled, so the right isn't checked when this module loads. `screen`
 * must match a key of `routes`.
 */
const menu: Feature = {
  key: 'office/admin',
  texts: { admin: texts },
  routes: { Admin: () => import('./screens/Admin') },
  menus: {
    Menu: [
      {
        place: 1,
        label: menuTexts.functions.admin,
        iconSet: 'fa5',
        iconName: 'user-cog',
        screen: 'Admin',
        visible: isAdminApp,
      },
    ],
  },
};

/** The tools of administrators; the menu leads to them. */
export const admin: Feature[] = [menu, comments, passwords, server, salary];
