/*
 * Brings the news into the app in four ways: a function tile, a menu entry, a tab and a rule for
 * comment notifications. Menu entry and tab share one right, and push and list share one rule, so
 * neither pair can drift apart. The tile goes to the `News` tab where `isTab` finds one, otherwise
 * to `NewsList`.
 */
import { AppImages } from '@/config/AppImages';
import { navigate } from '@/navigation/NavigationService';
import { isTab } from '@/navigation/tabs';
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../manifest';
import { texts as menuTexts } from '../menu/texts';
import type { NotificationRule } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      News: ToCome;
      NewsDetail: ToCome;
      NewsList: ToCome;
    }
  }
}

const showNews = hasRight('newsView');
/**
 * The import runs when this is called, not when the manifest is read.
 */
const screen = () => import('./PlannedTab');

const newsComment: NotificationRule = {
  is: ['tintucComment'],
  route: 'NewsDetail',
  // A `tinTucID` of 7 becomes `{ news: { id: 7 } }`.
  params: ({ tinTucID }) => ({ news: { id: tinTucID } }),
};

/** The news. */
export const documents: Feature = {
  key: 'planned/documents',
  functions: [{ id: 3, name: 'Bản tin', screen: 'NewsList', image: AppImages.iconNews }],
  openTile: { NewsList: () => navigate(isTab('News') ? 'News' : 'NewsList') },
  menus: {
    Menu: [
      { place: 3, label: menuTexts.functions.news, iconName: 'rss', screen: 'NewsList', visible: showNews },
    ],
  },
  tabs: [
    {
      name: 'News',
      position: 2,
      visible: showNews,
      label: 'Bản tin',
      icon: { set: 'fa', name: 'rss' },
      screen,
    },
  ],
  notifications: {
    push: [newsComment],
    list: [newsComment],
  },
};
