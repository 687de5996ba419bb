import type { FormFile } from '@/services/formBody';
import { actionsOf } from '@/store/actions';

import {
  type ChatMemberItem,
  type ChatRoomItem,
  type HrmChatMessage,
  type OutgoingMessage,
  PREFIX,
} from '../types';
import { withData } from '../withData';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ChatSagas);

/** The room of a one-to-one chat, made if there is none yet. */
export interface OneToOne {
  idGroup: number;
}

export interface NewGroup {
  /** Codes, joined by ",". */
  members: string;
  roomName: string;
  file?: FormFile;
}

/** A member of a group that was just made. */
export interface GroupMember {
  idGroup: number;
  maNS: string;
}

/** Keeps the chat's connection as long as the user is signed in, and shows what arrives by it. */
export const listenToChat = action('HRM_CHAT_LISTEN');

/** The user's rooms; their unread messages are counted on the home tile. */
export const getHrm_ChatListRoom = action(
  'HRM_CHAT_LIST_ROOM',
  (data?: object, onSuccess?: (rooms: readonly ChatRoomItem[]) => void, onEndLoading?: () => void) =>
    withData(data, onSuccess, onEndLoading),
);
/** The same beside a screen that reads them, which must not take it for a newer question. Several at once are one. */
export const refreshRooms = action('HRM_CHAT_REFRESH_ROOMS', (pause: number = 0) => ({ pause }));
/** The newest messages of a room, tried until they come, or those before the oldest one held. */
export const getHrm_ChatDetail = action(
  'HRM_CHAT_DETAIL',
  withData<{ idNhom: number; beforeId?: number }, readonly HrmChatMessage[]>,
);
/** Messages of a room go out one after the other; the slice holds those that wait. */
export const addHrm_ChatMessage = action('HRM_CHAT_ADD', (data: OutgoingMessage) => ({ data }));
/** Shows messages in the conversation that is open. */
export const addMessage_FromSocketServer = action(
  'HRM_CHAT_ADD_FROM_SOCKET_SERVER',
  (data: { messages: HrmChatMessage[] }, onEndLoading?: () => void) => ({ data, onEndLoading }),
);
/** Puts a picture of a conversation among the phone's own. */
export const saveChatPicture = action('HRM_CHAT_SAVE_PICTURE', (uri: string) => ({ uri }));
export const onCheckGroupChat_One_To_One = action(
  'HRM_CHAT_CHECK_GROUP_ONE_TO_ONE',
  withData<{ maNS: string }, OneToOne>,
);
/** Everything up to that message has been read. */
export const onHrm_ReadChatDetail = action(
  'HRM_CHAT_READ_CHAT_DETAIL',
  withData<{ idNhom: number; lastId?: number }, unknown>,
);
export const onCreateGroupChat = action('HRM_CHAT_CREATE_GROUP', withData<NewGroup, readonly GroupMember[]>);
export const onCreateGroupChat_quick = action(
  'HRM_CHAT_CREATE_GROUP_QUICK',
  withData<{ status: string; roomName: string }, unknown>,
);
/** Asks nobody yet; who sends it hears at once that it is over. */
export const onCallChatGPT = action('HRM_CALL_CHATGPT', withData<object, never>);
export const onGet_members_in_group = action(
  'HRM_CHAT_GET_MEMBERS_IN_GROUP',
  withData<{ idNhom: number }, readonly ChatMemberItem[]>,
);
