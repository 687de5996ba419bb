import type { ComponentProps } from 'react';

import type { Icon } from '@/components/icons/Icon';

import { canViewChat } from '../permissions';

export type HrmTab = 'HrmHistory' | 'HrmList' | 'HrmMyHistory' | 'HrmChatList';

interface Tab extends Pick<ComponentProps<typeof Icon>, 'size'> {
  name: HrmTab;
  label: string;
  /** Icon of the selected tab; the others use its outlined version. */
  icon: string;
  /** Built anew at each visit. */
  dropped?: boolean;
  visible?: () => boolean;
}

/** From left to right. */
export const hrmTabs: Tab[] = [
  { name: 'HrmHistory', label: 'Nhật ký', icon: 'home', size: 26 },
  { name: 'HrmList', label: 'Danh bạ', icon: 'people', size: 26 },
  { name: 'HrmMyHistory', label: 'Tôi', icon: 'person', size: 26, dropped: true },
  {
    name: 'HrmChatList',
    label: 'Tin nhắn',
    icon: 'chatbubble-ellipses',
    size: 26,
    dropped: true,
    visible: canViewChat,
  },
];

/** What a tapped notification wants to see. */
export interface HrmEntry {
  dataRoute?: string;
  /** Code of the person or page that `dataRoute` is to show. */
  maNS?: string;
  /** Set where `dataRoute` names one of the tabs. */
  route?: unknown;
}

/** The tab that a notification brings to the front, if any. */
export const tabOf = ({ dataRoute, route }: HrmEntry = {}): HrmTab | undefined =>
  hrmTabs.find(({ name }) => name === dataRoute && (route || name === 'HrmChatList'))?.name;
