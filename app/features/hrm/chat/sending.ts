import { isFound, type Lost, lostIn } from '@/components/threads/lost';
import { NoAnswer } from '@/services/normalizeError';
import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import { call, put, select } from '@/store/effects';
import dayjs from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';
import { phrase } from '@/utils/phrase';

import { updateHrmState } from '../slice';
import type { HrmChatMessage, OutgoingMessage, SentMessage } from '../types';
import type { addHrm_ChatMessage } from './actions';
import { changeDraft } from './drafts';
import * as requests from './requests';
import { givenBack, withLastMessage, withMessages, withoutStored } from './rules';
import { sentPictures } from './sentPictures';
import { announce } from './socket';

/** Messages that have been sent before, and may be stored though they came back. */
const tried = new WeakMap<OutgoingMessage, Lost>();

/** The message as it stands in the conversation, if it is there after all. */
function storedIn(conversation: readonly HrmChatMessage[], message: OutgoingMessage) {
  const lost = tried.get(message);
  const { user } = AppStore.getState().AuthReducer;
  return conversation.find(
    ({ id, nguoiGui, noiDung }) => lost && nguoiGui === user?.maNS && isFound(lost, { id, text: noiDung }),
  );
}

/** What came back for want of an answer, and turns out to stand in the conversation, leaves the field. */
export function dropStored(room: number, conversation: readonly HrmChatMessage[]) {
  if (AppStore.getState().HrmReducer.chatDrafts[room]?.returned?.length)
    changeDraft(room, draft => withoutStored(draft, message => !!storedIn(conversation, message)));
}

/** Sends it, unless an earlier try has stored it already. */
function* sendOnce(message: OutgoingMessage) {
  const { idNhom, noiDung } = message;
  if (tried.has(message)) {
    const conversation = (yield* call(requests.getMessages, { idNhom })).data.results;
    const stored = storedIn(conversation, message);
    if (stored) return stored;
  } else {
    const { room, messages, newest } = yield* select(state => state.HrmReducer.stateChat);
    const isKnown = room === idNhom && (messages.length > 0 || newest === 'loaded');
    const lost = lostIn(isKnown ? messages : undefined, noiDung);
    if (lost) tried.set(message, lost);
  }
  return (yield* call(requests.addMessage, message)).data.results;
}

/** Shows what the back end has stored, and lets the others' phones do so. */
function* showSent(message: OutgoingMessage, { id, file_link, file_type, nguoiGui, noiDung }: SentMessage) {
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
    let stored: SentMessage | undefined;
    try {
      stored = yield* sendOnce(message);
      // Something between phone and server has answered in its place.
      if (!stored?.id) throw new NoAnswer();
      yield* showSent(message, stored);
    } finally {
      // Also where the sign-in has ended meanwhile.
      if (!stored?.id) yield* giveBack(idNhom);
    }
  }
}
