import { isFound, lostIn } from '@/components/threads/lost';
import { ServerUnreachableError } from '@/services/normalizeError';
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
import { allGivenBack, withLastMessage, withMessages, withoutStored } from './rules';
import { sentPictures } from './sentPictures';
import { announce } from './socket';

/** Finds the message in the conversation, in case it was saved although no response came. */
function storedIn(conversation: readonly HrmChatMessage[], { lost }: OutgoingMessage) {
  const { user } = AppStore.getState().AuthReducer;
  return conversation.find(
    ({ id, nguoiGui, noiDung }) => lost && nguoiGui === user?.maNS && isFound(lost, { id, text: noiDung }),
  );
}

/** Removes returned messages from the draft if they turn out to be in the conversation. */
export function dropStored(room: number, conversation: readonly HrmChatMessage[]) {
  if (AppStore.getState().HrmReducer.chatDrafts[room]?.returned?.length)
    changeDraft(room, draft => withoutStored(draft, message => !!storedIn(conversation, message)));
}

/**
 * Notes the conversation before the first attempt: if no response comes, this tells the message from earlier
 * ones with the same text.
 */
function* asFirstTry(message: OutgoingMessage) {
  const { stateChat, chatSending } = yield* select(state => state.HrmReducer);
  const { room, messages, newest } = stateChat;
  const isKnown = room === message.idNhom && (messages.length > 0 || newest === 'loaded');
  const noted = { ...message, lost: lostIn(isKnown ? messages : undefined, message.noiDung) };
  yield* put(updateHrmState({ chatSending: chatSending.map(other => (other === message ? noted : other)) }));
  return noted;
}

/** The message as an earlier try has stored it, if one has. */
function* storedBefore(message: OutgoingMessage) {
  const { idNhom } = message;
  return storedIn((yield* call(requests.getMessages, { idNhom })).data.results, message);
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

/** Returns all unsent messages of the room to the draft, so that later ones don't overtake the one that failed. */
function* giveBack(room: number) {
  const { chatSending, chatDrafts } = yield* select(state => state.HrmReducer);
  const failed = chatSending.filter(({ idNhom }) => idNhom === room);
  yield* put(
    updateHrmState({
      chatSending: chatSending.filter(({ idNhom }) => idNhom !== room),
      chatDrafts: allGivenBack(failed, chatDrafts),
    }),
  );
}

/** Sends what waits in a room, one message after the other. */
export function* sendWaiting({ data: { idNhom } }: PayloadOf<typeof addHrm_ChatMessage>) {
  for (;;) {
    const waiting = yield* select(state => state.HrmReducer.chatSending);
    const next = waiting.find(other => other.idNhom === idNhom);
    if (!next) return;
    const message = next.lost ? next : yield* asFirstTry(next);
    let stored: SentMessage | undefined;
    try {
      stored = next.lost && (yield* storedBefore(message));
      stored ??= (yield* call(requests.addMessage, message)).data.results;
      // Something between phone and server has answered in its place.
      if (!stored?.id) throw new ServerUnreachableError();
      yield* showSent(message, stored);
    } finally {
      // In `finally`, as the worker is cancelled when the sign-in ends.
      if (!stored?.id) yield* giveBack(idNhom);
    }
  }
}
