import { NoAnswer } from '@/services/normalizeError';
import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import { call, put, select } from '@/store/effects';
import dayjs from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';
import { phrase } from '@/utils/phrase';

import { updateHrmState } from '../slice';
import type { HrmChatMessage, MessageId, OutgoingMessage } from '../types';
import type { addHrm_ChatMessage } from './actions';
import { changeDraft } from './drafts';
import * as requests from './requests';
import { givenBack, withLastMessage, withMessages, withoutStored } from './rules';
import { sentPictures } from './sentPictures';
import { announce } from './socket';

/** After which message of its room one was first sent. */
const tries = new WeakMap<OutgoingMessage, { after?: MessageId }>();

function* beginTry(message: OutgoingMessage) {
  const { room, messages } = yield* select(state => state.HrmReducer.stateChat);
  const after = room === message.idNhom && messages.length ? messages[0].id : undefined;
  if (!tries.has(message)) tries.set(message, { after });
}

/** What came back for want of an answer, and turns out to stand in the conversation, leaves the field. */
export function dropStored(room: number, conversation: readonly HrmChatMessage[]) {
  const { HrmReducer, AuthReducer } = AppStore.getState();
  if (!HrmReducer.chatDrafts[room]?.returned?.length) return;
  const own = conversation.filter(({ nguoiGui }) => nguoiGui === AuthReducer.user?.maNS);
  const sinceThen = (after: MessageId) => {
    const place = conversation.findIndex(({ id }) => id === after);
    return place < 0 ? conversation : conversation.slice(0, place);
  };
  const isStored = (message: OutgoingMessage) => {
    const { after } = tries.get(message) ?? {};
    if (after === undefined) return false;
    const newer = sinceThen(after);
    const place = own.findLastIndex(other => other.noiDung === message.noiDung && newer.includes(other));
    return place >= 0 && own.splice(place, 1).length > 0;
  };
  changeDraft(room, draft => withoutStored(draft, isStored));
}

/** Shows what the back end has stored, and lets the others' phones do so. */
function* showSent(
  message: OutgoingMessage,
  { id, file_link, file_type, nguoiGui, noiDung }: HrmChatMessage,
) {
  const { HrmReducer, AuthReducer } = yield* select(state => state);
  const { maNS = '', hoDem, ten, avatarUrl } = AuthReducer.user ?? {};
  const { idNhom, file } = message;
  if (file && file_link) sentPictures.set(fileUrl(file_link), file.uri);
  const hoTen = phrase`${hoDem} ${ten}`;
  announce({
    idMessage: id,
    message: message.noiDung,
    image: file_link,
    roomID: idNhom,
    userName: maNS,
    name: hoTen,
    avatar: avatarUrl,
  });
  const stored: HrmChatMessage = {
    id,
    file_link,
    file_type,
    nguoiGui,
    noiDung,
    avatarUrl,
    hoTen,
    idNhom,
    id_Support_CongDoan: undefined,
    createdAt: dayjs().toISOString(),
  };
  const { chatSending, stateChat, listRoomChat } = HrmReducer;
  yield* put(
    updateHrmState({
      chatSending: chatSending.filter(other => other !== message),
      stateChat: withMessages(stateChat, [stored]),
      listRoomChat: withLastMessage(listRoomChat, stored, false) ?? listRoomChat,
    }),
  );
}

/** Those behind the one that failed don't overtake it: all come back to be sent again. */
function* giveBack(room: number) {
  const { chatSending, chatDrafts } = yield* select(state => state.HrmReducer);
  const failed = chatSending.filter(({ idNhom }) => idNhom === room);
  yield* put(
    updateHrmState({
      chatSending: chatSending.filter(({ idNhom }) => idNhom !== room),
      chatDrafts: { ...chatDrafts, [room]: givenBack(failed, chatDrafts[room]) },
    }),
  );
}

/** Sends what waits in a room, one message after the other. */
export function* sendWaiting({ data: { idNhom } }: PayloadOf<typeof addHrm_ChatMessage>) {
  for (;;) {
    const waiting = yield* select(state => state.HrmReducer.chatSending);
    const message = waiting.find(other => other.idNhom === idNhom);
    if (!message) return;
    let stored: HrmChatMessage | undefined;
    yield* beginTry(message);
    try {
      stored = (yield* call(requests.addMessage, message)).data.results;
      // Something between phone and server has answered in its place.
      if (!stored?.id) throw new NoAnswer();
      yield* showSent(message, stored);
    } finally {
      // Also where the sign-in has ended meanwhile.
      if (!stored?.id) yield* giveBack(idNhom);
    }
  }
}
