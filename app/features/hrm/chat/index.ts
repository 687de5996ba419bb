import { routeNamed } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { canViewChat } from '../permissions';
import { listenToChat } from './actions';
import { roomWith } from './roomWith';

declare global {
  namespace App {
    interface Routes {
      HrmChatList: undefined;
      HrmChatDetail: {
        nameRoom?: string;
        /** -1 for the chat with `maNS`, whose room isn't known here; -2 for that with the support. */
        roomID: number;
        countMember?: number;
        maNS?: string;
      };
      HrmChatCreateGroup: undefined;
    }
  }
}

/** Conversations between two and in groups. */
export const chat: Feature = {
  key: 'hrm/chat',
  functions: [{ name: 'Tin nhắn', screen: 'HrmChatList', image: 'iconChat' }],
  // Those whose number isn't known yet are told apart by the rest.
  records: {
    HrmChatDetail: ({ roomID, maNS }) => (roomID > 0 ? roomID : maNS && roomWith.of(maNS)),
  },
  routes: {
    HrmChatList: () => import('./screens/HrmChatList'),
    HrmChatDetail: () => import('./screens/HrmChatDetail'),
    HrmChatCreateGroup: () => import('./screens/HrmChatCreateGroup'),
  },
  whenHome: () => (canViewChat() ? [listenToChat()] : []),
  unsent: {
    title: 'Tin nhắn',
    isThere: async () => (await import('./drafts')).holdsUnsent(),
    hasOwner: true,
  },
  notifications: {
    push: [
      {
        has: 'HRM_',
        when: ({ data }) => String(data.dataRoute).includes('HrmChatDetail'),
        route: ({ data }) => routeNamed(data.dataRoute),
        params: ({ roomName, idGroup, countMember }) => ({
          nameRoom: roomName,
          roomID: idGroup,
          countMember,
        }),
        delay: 500,
      },
    ],
  },
};
