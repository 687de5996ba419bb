import { Failure, NETWORK_ERROR } from '@/services/normalizeError';
import type { PayloadOf } from '@/store/actions';
import { call, put, select } from '@/store/effects';
import dayjs from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { updateHrmState } from '../slice';
import type { HrmChatMessage, OutgoingMessage } from '../types';
import type { addHrm_ChatMessage } from './actions';
import { givenBack, withLastMessage, withMessages } from './rules';
import * as services from './services';
import { announce } from './socket';
import { CHAT_PRIVATE } from './types';

/** Shows what the back end has stored, and lets the others' phones do so. */
function* showSent(
  message: OutgoingMessage,
  { id, file_link, file_type, nguoiGui, noiDung }: HrmChatMessage,
) {
  const { HrmReducer, AuthReducer } = yield* select(state => state);
  const { maNS = '', hoDem, ten, avatarUrl } = AuthReducer.user ?? {};
  const { idNhom } = message;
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
    ...{ id, file_link, file_type, nguoiGui, noiDung, avatarUrl, hoTen, idNhom },
    typeMessage: CHAT_PRIVATE,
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
    try {
      stored = (yield* call(services.addMessage, message)).data.results;
      // Something between phone and server has answered in its place.
      if (!stored?.id) throw new Failure(0, NETWORK_ERROR);
      yield* showSent(message, stored);
    } finally {
      // Also where the sign-in has ended meanwhile.
      if (!stored?.id) yield* giveBack(idNhom);
    }
  }
}
