import { AppImages } from '@/config/AppImages';

import {
  canViewAIDashboard,
  canViewDictionary,
  hasReportFunction,
  showDocument,
  showNews,
} from './home/permissions';
import type { MenuFunction } from './home/types';
import type { Feature, Tab } from './manifest';
import { notifications } from './plannedNotifications';

/**
 * Areas the company has but the app doesn't yet. Their home tiles and tabs are shown and say
 * so when opened. Whoever builds one moves them into the manifest of the new feature.
 */
const functions: MenuFunction[] = [
  { id: 2, name: 'Văn phòng số', screen: 'VanPhongSo', image: AppImages.iconDocument },
  { id: 3, name: 'Bản tin', screen: 'NewsList', image: AppImages.iconNews },
  { id: 5, name: 'Công việc', screen: 'TaskManagement', image: AppImages.iconTaskManager },
  { id: 8, name: 'Báo cáo', screen: 'Report', image: AppImages.iconReport },
  { id: 9, name: 'Thiết bị', screen: 'LocationDevice', image: AppImages.iconDevice },
  { id: 10, name: 'Kho', screen: 'HomeInventory', image: AppImages.iconInventory },
  { id: 11, name: 'Phòng cắt', screen: 'CuttingProgress', image: AppImages.iconCutting },
  { id: 12, name: 'Đánh giá', screen: 'EVLHome', image: AppImages.iconEvaluate },
  { id: 13, name: 'Xe ra vào', screen: 'ListTruck', image: AppImages.iconTruck },
  { id: 16, name: 'Nhân sự', screen: 'Hrm', image: AppImages.iconHrm },
  { id: 17, name: 'Tuần tra', screen: 'HomeSmartGuard', image: AppImages.iconSmartGuard },
  { id: 18, name: 'Bữa ăn ca', screen: 'MealOrder', image: AppImages.iconMeal },
  { id: 19, name: 'Trò chuyện', screen: 'HrmChatList', image: AppImages.iconChat },
  { id: 20, name: 'Ý tưởng', screen: 'IdeasDetail', image: AppImages.iconIdea },
  { id: 21, name: 'Khảo sát', screen: 'Survey', image: AppImages.iconSurvey },
  { id: 22, name: 'Gemba walk', screen: 'GembaWalkTab', image: AppImages.gembaWalk_icon },
];

const screen: Tab['screen'] = () => import('./home/screens/PlannedTab');

const tabs: Tab[] = [
  {
    name: 'AIDashboard',
    position: 1,
    visible: canViewAIDashboard,
    label: 'Rss',
    icon: { set: 'fa', name: 'dashboard', grow: 1 },
    screen,
  },
  {
    name: 'VPS',
    position: 2,
    visible: showDocument,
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
  {
    name: 'Report',
    position: 5,
    visible: hasReportFunction,
    label: 'Báo cáo',
    icon: { set: 'fa', name: 'pie-chart', grow: -1 },
    screen,
  },
  {
    name: 'Dictionary',
    position: 5,
    visible: canViewDictionary,
    label: 'Từ điển',
    icon: { set: 'fa', name: 'book' },
    screen,
  },
];

export const planned: Feature = { key: 'planned', functions, tabs, notifications };
