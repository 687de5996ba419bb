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
      VanPhongSo: ToCome;
      VPS: ToCome;
    }
  }
}

const showNews = hasRight('newsView');
const screen = () => import('./PlannedTab');

const officeDocument: NotificationRule = {
  is: ['VAN_PHONG_SO'],
  route: 'VanPhongSo',
  params: ({ id, loaiVanBan }) => ({
    data: { Id_VanBan: id, ID_Nguon: loaiVanBan, from: 'notification' },
  }),
};
const newsComment: NotificationRule = {
  is: ['tintucComment'],
  route: 'NewsDetail',
  params: ({ tinTucID }) => ({ news: { id: tinTucID } }),
};

/** The digital office and the news. */
export const documents: Feature = {
  key: 'planned/documents',
  functions: [
    { id: 2, name: 'Văn phòng số', screen: 'VanPhongSo', image: AppImages.iconDocument },
    { id: 3, name: 'Bản tin', screen: 'NewsList', image: AppImages.iconNews },
  ],
  openTile: { NewsList: () => navigate(isTab('News') ? 'News' : 'NewsList') },
  menus: {
    Menu: [
      { place: 3, label: menuTexts.functions.news, iconName: 'rss', screen: 'NewsList', visible: showNews },
    ],
  },
  tabs: [
    {
      name: 'VPS',
      position: 2,
      visible: hasRight('documentView'),
      label: 'Văn bản',
      icon: { set: 'fa', name: 'file-word-o', grow: -2 },
      screen,
    },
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
    push: [{ ...officeDocument, delay: 500 }, newsComment],
    list: [{ ...officeDocument, delay: 200 }, newsComment],
  },
};
