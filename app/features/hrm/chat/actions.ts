import { actionsOf } from '@/store/actions';

import { type HrmChatMessage, type MessageId, type OutgoingMessage, PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ChatSagas);

/** Keeps the chat's connection as long as the user is signed in, and shows what arrives by it. */
export const listenToChat = action('HRM_CHAT_LISTEN');

/** The user's rooms; their unread messages are counted on the home tile. */
export const getHrm_ChatListRoom = action('HRM_CHAT_LIST_ROOM');
/**
 * Reloads the rooms in the background, without cancelling the request of a screen. Several calls at once count
 * as one. `pause`: delay in ms.
 */
export const refreshRooms = action('HRM_CHAT_REFRESH_ROOMS', (pause: number = 0) => ({ pause }));
/** Loads the newest messages of a room, retrying until it succeeds; with `beforeId`, loads older ones. */
export const getHrm_ChatDetail = action(
  'HRM_CHAT_DETAIL',
  (data: { idNhom: number; beforeId?: MessageId }) => ({
    data,
  }),
);
/** Messages of a room go out one after the other; the slice holds those that wait. */
export const addHrm_ChatMessage = action('HRM_CHAT_ADD', (data: OutgoingMessage) => ({ data }));
/** Shows messages in the conversation that is open. */
export const addMessage_FromSocketServer = action(
  'HRM_CHAT_ADD_FROM_SOCKET_SERVER',
  (data: { messages: HrmChatMessage[] }) => ({ data }),
);
/** Puts a picture of a conversation among the phone's own. */
export const saveChatPicture = action('HRM_CHAT_SAVE_PICTURE', (uri: string) => ({ uri }));
/** Everything up to that message has been read. */
export const onHrm_ReadChatDetail = action(
  'HRM_CHAT_READ_CHAT_DETAIL',
  /** `pause`: milliseconds that the request may wait, so that it also covers messages that follow soon. */
  (data: { idNhom: number; lastId?: MessageId }, pause: number = 0) => ({ data, pause }),
);
