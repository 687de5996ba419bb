import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import {
  type ChatMemberItem,
  type ChatRoomItem,
  type ChiNhanhItem,
  HRM_ME,
  type HrmChatMessage,
  type HrmComment,
  type NhanSuItem,
  type PageRecord,
  type PostList,
  PREFIX,
} from './types';

/** What the features of the staff network share. */
export const HrmSlice = featureSlice('Hrm', PREFIX, 'HRM', {
  data: emptyPage<NhanSuItem>(),
  searchingWord: '',
  /** The profile last loaded, and whose it is. */
  dataDetail: null as unknown,
  relatives: null as unknown,
  lastmaNSID: '' as number | string,
  actionID: { isReloadHistory: false, lastMaNSView: '', lastMaNS_History: '' },
  lastStateRoute: HRM_ME as string,
  dataUserHistory: emptyPage() as PostList,
  dataMyHistory: emptyPage() as PostList,
  dataAllHistory: emptyPage() as PostList,
  dataCurrentPage: emptyPage() as PostList,
  /** The one thread that is open. */
  currentListComment: emptyPage<HrmComment>(),
  /** The codes whom the user follows. */
  listFollowUser: [] as string[],
  friends: [] as NhanSuItem[],
  dataPageManager: [] as PageRecord[],
  listRoomChat: [] as ChatRoomItem[],
  /** Of the open conversation, newest first. */
  stateChat: { messages: [] as HrmChatMessage[], userId: null as string | null },
  listMemberChat: [] as ChatMemberItem[],
  ds_ChiNhanh_Filter: [] as ChiNhanhItem[],
  /** The room whose conversation is open; 0 for none. */
  currentRoomChat: 0,
  listUserToCreateGroup: [] as NhanSuItem[],
});

export const { updateHrmState, showHrmError, dismissHrmMessage, requestingHrmStart, requestingHrmStop } =
  HrmSlice.actions;
