/*
 * Describes the news feature to the app in one object: slices, texts, routes, menu entry, tab and
 * notifications. The global declarations give the rest of the program the types of its state,
 * texts and routes. Screens are given as import functions, so loading this module doesn't load
 * them.
 */
import { navigate } from '@/navigation/NavigationService';
import { isTab } from '@/navigation/tabs';
import type { SlicesState } from '@/store/createReducer';

import { texts as menuTexts } from '../../main/menu/texts';
import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { showNews } from './permissions';
import { NewsDetailSlice, NewsSlice } from './slice';
import { texts } from './texts';

/**
 * Serves both the state type and the feature, so that the two can't differ.
 */
const slices = [NewsSlice, NewsDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      news: typeof texts;
    }
    interface Routes {
      /**
       * The tab's name; `NewsList` shows the same screen where there is no such tab.
       */
      News: undefined;
      NewsList: undefined;
      NewsDetail: { news: { id: number } };
    }
  }
}

const answered: NotificationRule = {
  is: ['tintucComment'],
  route: 'NewsDetail',
  // A comment on item 12 opens `NewsDetail` with `{ news: { id: 12 } }`, from a push and from the
  // notification list alike.
  params: ({ tinTucID }) => ({ news: { id: tinTucID } }),
};

const list = () => import('./screens/News');

/** The company's news, to read, hear, rate and talk about. */
export const news: Feature = {
  key: 'office/news',
  slices,
  texts: { news: texts },
  routes: {
    NewsList: list,
    NewsDetail: () => import('./screens/NewsDetail'),
  },
  functions: [{ name: 'Bản tin', screen: 'NewsList', image: 'iconNews' }],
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
      screen: list,
    },
  ],
  notifications: { push: [answered], list: [answered] },
};
