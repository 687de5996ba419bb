import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { allGivenBack, isBlank } from './chat/rules';
import {
  type ChatDraft,
  type ChatMemberItem,
  type ChatRoomItem,
  type ChatState,
  type CommentThread,
  type Contact,
  type OutgoingMessage,
  type PageRecord,
  type PostList,
  PREFIX,
} from './types';

/** What the features of the staff network share. */
export const HrmSlice = featureSlice(
  'Hrm',
  {
    /** The directory, and whether it is being read. */
    data: emptyPage<Contact>(),
    readingData: false,
    searchingWord: '',
    dataUserHistory: emptyPage() as PostList,
    dataMyHistory: emptyPage() as PostList,
    dataAllHistory: emptyPage() as PostList,
    /**
     * Whether the user has a new picture that the feed doesn't show yet: it reloads when its tab is tapped
     * next.
     */
    actionID: { isReloadHistory: false },
    dataCurrentPage: emptyPage() as PostList,
    /** The one thread that is open. */
    currentListComment: emptyPage() as CommentThread,
    /** The codes whom the user follows, and whether the back end has told them. */
    listFollowUser: [] as string[],
    knowsFollowed: false,
    dataPageManager: [] as PageRecord[],
    listRoomChat: [] as ChatRoomItem[],
    stateChat: { messages: [], userId: null, room: 0, next: true, newest: 'loading' } as ChatState,
    /** Drafts by room. */
    chatDrafts: {} as Record<number, ChatDraft>,
    /** Messages of all rooms that are in flight or waiting, oldest first. */
    chatSending: [] as OutgoingMessage[],
    listMemberChat: [] as ChatMemberItem[],
    /** The room whose conversation is open; 0 for none. */
    currentRoomChat: 0,
    listUserToCreateGroup: [] as Contact[],
  },
  {
    handlers: {
      [`${PREFIX}HRM_CHAT_ADD`]: (state, { payload }) => ({
        ...state,
        chatSending: [...state.chatSending, payload.data],
      }),
    },
    // Messages in flight count as drafts: if the app ends now, nobody knows whether they were saved.
    entered: ({ chatSending, chatDrafts }) => {
      const drafts: typeof chatDrafts = allGivenBack(chatSending, chatDrafts);
      const written = Object.entries(drafts).filter(([, draft]) => !isBlank(draft));
      return { chatDrafts: Object.fromEntries(written) };
    },
  },
);

export const { updateHrmState, showHrmError, dismissHrmMessage, requestingHrmStart, requestingHrmStop } =
  HrmSlice.actions;
