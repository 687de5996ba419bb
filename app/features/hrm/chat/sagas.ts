import type { LoadState } from '@/components/hooks/loadState';
import { resumeSignIn, updateAuthState } from '@/features/account/auth/actions';
import { AppGlobals } from '@/notices/AppGlobals';
import { savePicture } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { isPermanentError } from '@/services/normalizeError';
import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import { call, delay, put, race, select, take } from '@/store/effects';
import { latest, leading, sends, type WatcherList } from '@/store/watchers';
import { backgroundWorker, globalWorker, quietWorker } from '@/store/workers';

import { HrmSlice, updateHrmState } from '../slice';
import type { ChatRoomItem, HrmChatMessage } from '../types';
import * as actions from './actions';
import * as requests from './requests';
import {
  readMessage,
  unreadIn,
  withChatBadge,
  withLastMessage,
  withMessages,
  withNewest,
  withNewRooms,
  withOlder,
} from './rules';
import { dropStored, sendWaiting } from './sending';
import { chatEvents, reconnect } from './socket';

/** Keeps the rooms, and what is unread in them on the home tile. */
function* showRooms(listRoomChat: ChatRoomItem[]) {
  yield* put(updateHrmState({ listRoomChat }));
  const { functions = [] } = yield* select(state => state.AuthReducer);
  const counted = withChatBadge(functions, unreadIn(listRoomChat));
  if (counted !== functions) yield* put(updateAuthState({ functions: counted }));
}

/** When the rooms were last read. */
let roomsReadAt = 0;
/** How many messages the user hasn't seen on this phone. */
let unseen = 0;
/** If a message arrives within this time after the rooms were loaded, in ms, they may have counted it already. */
const SOON_AFTER = 5000;
/** All phones of a large room hear of a message at once, and must not all send their requests together. */
const atRandom = () => 2000 + Math.random() * 8000;

/** A message of somebody else, or of one's own other phone. */
function* receive(message: HrmChatMessage) {
  const { HrmReducer, AuthReducer } = yield* select(state => state);
  const { idNhom, nguoiGui } = message;
  // The message was loaded with the history already, so it has been counted.
  const { messages, newest } = HrmReducer.stateChat;
  if (messages.some(({ id }) => id === message.id)) return;
  const isOpen = HrmReducer.currentRoomChat === idNhom;
  // Until the newest messages are loaded, some may be missing: then all are marked as read together.
  const isSeen = isOpen && newest === 'loaded';
  const isOwn = nguoiGui === AuthReducer.user?.maNS;
  if (isOpen) yield* put(actions.addMessage_FromSocketServer({ messages: [message] }));
  const rooms = withLastMessage(HrmReducer.listRoomChat, message, !isSeen && !isOwn);
  if (!isSeen || isOwn) unseen++;
  const isCountKnown = rooms && Date.now() - roomsReadAt > SOON_AFTER;
  // Whoever writes on another phone has read the room there.
  if (isOwn || (!isSeen && !isCountKnown)) yield* put(actions.refreshRooms(atRandom()));
  if (rooms) yield* showRooms(rooms);
}

function* waitForOtherToken(refused: string | undefined) {
  while ((yield* select(state => state.AuthReducer.token)) === refused) yield* take(updateAuthState.type);
}

/**
 * Maximum time in ms to wait for a new token, after the chat's server has rejected one, before connecting
 * again.
 */
const PATIENCE = 30_000;

/** Renews a sign-in that has expired. If the server has rejected the new token too, it isn't renewed once more. */
function* renewSignIn(refused: string | undefined, wasGood: boolean) {
  const { token } = yield* select(state => state.AuthReducer);
  if (token === refused) yield* put(resumeSignIn(!wasGood));
  yield* race([call(waitForOtherToken, refused), delay(PATIENCE)]);
}

function* readMessages({ data }: PayloadOf<typeof actions.getHrm_ChatDetail>) {
  const { stateChat: asked } = yield* select(state => state.HrmReducer);
  const page = (yield* call(requests.getMessages, data)).data.results;
  const { stateChat: now, currentRoomChat } = yield* select(state => state.HrmReducer);
  const { idNhom, beforeId } = data;
  if (now.room !== idNhom) return;
  const stateChat = beforeId
    ? withOlder(now, beforeId, page)
    : { ...withNewest(now, asked, page), newest: 'loaded' as const };
  yield* put(updateHrmState({ stateChat }));
  if (!beforeId) {
    dropStored(idNhom, page);
    if (currentRoomChat === idNhom) yield* markRead();
  }
}

const setNewest = (newest: LoadState) => {
  const { stateChat } = AppStore.getState().HrmReducer;
  return updateHrmState({ stateChat: { ...stateChat, newest } });
};

/** Shortest and longest pause between attempts to load the newest messages, in ms. */
const [SOON, LATE] = [2000, 30_000];

/** Tries until it succeeds: what was sent meanwhile would be missing in the conversation for good. */
function* readNewest(asked: PayloadOf<typeof actions.getHrm_ChatDetail>) {
  yield* put(setNewest('loading'));
  for (let pause = SOON; ; pause = Math.min(2 * pause, LATE)) {
    try {
      return yield* readMessages(asked);
    } catch (failure) {
      yield* put(setNewest('failed'));
      if (isPermanentError(failure)) throw failure;
      yield* delay(pause);
      // The user has left it.
      if ((yield* select(state => state.HrmReducer.currentRoomChat)) !== asked.data.idNhom) return;
    }
  }
}

/** What the user sees of the open conversation counts as read. */
function* markRead(pause?: number) {
  const { room: idNhom, messages } = yield* select(state => state.HrmReducer.stateChat);
  if (messages.length) yield* put(actions.onHrm_ReadChatDetail({ idNhom, lastId: messages[0].id }, pause));
}

/** Returns false if a message has come meanwhile: nobody knows whether the response counts it. */
function* readRooms() {
  const before = unseen;
  const { listRoomChat: asked } = yield* select(state => state.HrmReducer);
  const told = (yield* call(requests.getRooms)).data.results;
  roomsReadAt = Date.now();
  const { listRoomChat: now, currentRoomChat, stateChat } = yield* select(state => state.HrmReducer);
  yield* showRooms(withNewRooms(told, asked, now, stateChat.newest === 'loaded' ? currentRoomChat : 0));
  return unseen === before;
}

let connections = 0;

/** What has been missed while there was no connection. */
function* catchUp(wasCut: boolean) {
  connections++;
  const { currentRoomChat: idNhom } = yield* select(state => state.HrmReducer);
  yield* put(actions.refreshRooms(wasCut ? atRandom() : 0));
  if (idNhom) yield* put(actions.getHrm_ChatDetail({ idNhom }));
}

/** When the waiting read mark is due. */
let markDue = 0;

function* waitUntilLeft(room: number) {
  while ((yield* select(state => state.HrmReducer.currentRoomChat)) === room)
    yield* take(updateHrmState.type);
}

export const ChatSagas: WatcherList = [
  leading(
    actions.listenToChat,
    quietWorker(function* () {
      const events = yield* call(chatEvents);
      let wasConnected = false;
      try {
        while (true) {
          const event = yield* take(events);
          if (event.kind === 'message') yield* receive(readMessage(event.message));
          else if (event.kind === 'connected') {
            wasConnected = true;
            yield* catchUp(event.wasCut);
          } else {
            yield* renewSignIn(event.token, wasConnected);
            wasConnected = false;
            reconnect();
          }
        }
      } finally {
        // Signing out ends this worker.
        events.close();
      }
    }),
  ),
  latest(
    actions.getHrm_ChatListRoom,
    backgroundWorker(HrmSlice, function* () {
      if (!(yield* readRooms())) yield* put(actions.refreshRooms(atRandom()));
    }),
  ),
  // `leading`, so that another message doesn't restart the delay.
  leading(
    actions.refreshRooms,
    quietWorker(function* ({ pause }) {
      yield* delay(pause);
      while (!(yield* readRooms())) yield* delay(atRandom());
    }),
    // A request from before the connection was lost can hang: it mustn't hold up the next one.
    () => connections,
  ),
  latest(
    actions.getHrm_ChatDetail,
    // Without a busy sign over the conversation.
    backgroundWorker(HrmSlice, asked => (asked.data.beforeId ? readMessages(asked) : readNewest(asked))),
    ({ data }) => Boolean(data.beforeId),
  ),
  sends(actions.addHrm_ChatMessage, backgroundWorker(HrmSlice, sendWaiting), ({ data }) => data.idNhom),
  latest(
    actions.addMessage_FromSocketServer,
    backgroundWorker(HrmSlice, function* ({ data }) {
      const { stateChat } = yield* select(state => state.HrmReducer);
      yield* put(updateHrmState({ stateChat: withMessages(stateChat, data.messages) }));
      if (stateChat.newest === 'loaded') yield* markRead(atRandom());
    }),
  ),
  latest(
    actions.onHrm_ReadChatDetail,
    backgroundWorker(HrmSlice, function* ({ data, pause }) {
      const now = Date.now();
      // Another message doesn't put off the mark that waits: in a busy room it would never be sent.
      markDue = Math.min(markDue > now ? markDue : Infinity, now + pause);
      // Once the user has left, the list of rooms counts what isn't marked, and the mark would hide newer messages.
      yield* race([delay(markDue - now), call(waitUntilLeft, data.idNhom)]);
      yield* call(requests.markRead, data);
      const { listRoomChat } = yield* select(state => state.HrmReducer);
      const isRead = (room: ChatRoomItem) => room.roomID === data.idNhom;
      if (listRoomChat.some(isRead))
        yield* showRooms(listRoomChat.map(room => (isRead(room) ? { ...room, countNewMsg: 0 } : room)));
      else yield* put(actions.refreshRooms());
    }),
    ({ data }) => data.idNhom,
  ),
  latest(
    actions.saveChatPicture,
    globalWorker(function* ({ uri }) {
      const file = yield* call(downloadFile, uri, uri, { unknownType: 'image/jpeg' });
      if (yield* call(savePicture, file))
        AppGlobals.showToast({ type: 'success', position: 'bottom', text1: 'Đã lưu ảnh vào máy' });
    }),
  ),
];
