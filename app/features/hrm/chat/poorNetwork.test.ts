import type { Socket } from 'socket.io-client';

import { startFeatures } from '@/features';
import { doLogout, resumeSignIn, submitLogin, updateAuthState } from '@/features/account/auth/actions';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, holding, until, withBackEnd } from '../../../../tests/backEnd';
import { updateHrmState } from '../slice';
import * as actions from './actions';
import { sendDraft } from './drafts';
import * as requests from './requests';
import { announce, pauseAfter } from './socket';

let socket: Socket;
jest.mock('socket.io-client', () => {
  // The library's build for browsers.
  const { io } = jest.requireActual('socket.io-client/dist/socket.io.js');
  return { io: (...options: unknown[]) => (socket = io(...options)) };
});

withBackEnd();
beforeAll(startFeatures);
beforeEach(async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000102', password: 'demo123' }));
  AppStore.dispatch(actions.listenToChat());
  await until(() => socket?.connected);
});
afterEach(() => dispatchAndWait(doLogout()));

const breakConnection = () => void (socket.io.engine as { close: () => void }).close();

test('reconnects with a new token if the old one has expired', async () => {
  AppStore.dispatch(updateAuthState({ token: 'expired' }));
  jest.spyOn(Math, 'random').mockReturnValue(0.01);
  breakConnection();
  expect(socket.connected).toBe(false);
  await until(() => socket.connected);
  jest.restoreAllMocks();
  expect(AppStore.getState().AuthReducer.token).not.toBe('expired');
});

test('reconnects as soon as there is a network, but not after signing out', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get');
  const report = (isOnline: boolean) => {
    online.mockReturnValue(isOnline);
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
  };
  socket.io.reconnectionDelay(60_000);
  report(false);
  breakConnection();
  report(true);
  await until(() => socket.connected);

  await dispatchAndWait(doLogout());
  expect(socket.connected).toBe(false);
  report(false);
  report(true);
  expect(socket.active).toBe(false);
});

test('disconnects in the background, so that messages arrive as notifications, and reconnects on return', async () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const turn = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  turn('hidden');
  expect(socket.connected).toBe(false);
  // The connection closes again at once, so polling for it could miss it.
  const connected = new Promise<void>(resolve => socket.once('connect', resolve));
  announce({
    image: undefined,
    avatar: undefined,
    idMessage: 1,
    message: 'Dạ',
    roomID: 2,
    userName: 'QEL000102',
    name: 'Lê Văn Bình',
  });
  await connected;
  await until(() => !socket.connected);
  turn('visible');
  await until(() => socket.connected);

  // A look at an iPhone's control centre, which doesn't hide the app.
  turn('visible');
  expect(socket.connected).toBe(true);
});

test('reconnects after the server has disconnected, with a longer pause after each failure', async () => {
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0);
  // As if the server had said goodbye.
  (socket as unknown as { ondisconnect: () => void }).ondisconnect();
  expect(socket.active).toBe(false);
  await until(() => socket.connected);
  chance.mockReturnValue(1);
  expect([0, 1, 2, 9].map(pauseAfter)).toEqual([10_000, 20_000, 40_000, 120_000]);
  chance.mockRestore();
});

const ROOM = 2;
const chat = () => AppStore.getState().HrmReducer;
const say = (...texts: string[]) =>
  texts.forEach(noiDung => AppStore.dispatch(actions.addHrm_ChatMessage({ idNhom: ROOM, noiDung })));

/** The conversation is in front. */
const open = () =>
  AppStore.dispatch(
    updateHrmState({ currentRoomChat: ROOM, stateChat: { ...chat().stateChat, messages: [], room: ROOM } }),
  );
const texts = () => chat().stateChat.messages.map(({ noiDung }) => noiDung);
/** What somebody else has said comes by the socket. */
const hear = (idMessage: number) => {
  const sent = { idMessage, message: 'Dạ', roomID: ROOM, userName: 'QEL000001', name: 'Trần Thu Hà' };
  socket.listeners('message').forEach(listener => listener(sent));
};

test('messages of another room are counted without asking the server, unless it may have counted them before', async () => {
  const unread = () => chat().listRoomChat.find(({ roomID }) => roomID === ROOM)?.countNewMsg;
  const asked = [jest.spyOn(actions, 'refreshRooms'), jest.spyOn(requests, 'markRead')];
  await until(() => unread() === 0);
  asked.forEach(spy => spy.mockClear());
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
  [1, 2, 3].forEach(hear);
  expect(unread()).toBe(3);
  for (const spy of asked) expect(spy).not.toHaveBeenCalled();

  clock.mockReturnValue(now);
  hear(4);
  expect(unread()).toBe(4);
  await until(() => unread() === 0);
  jest.restoreAllMocks();
});

test('reloads the rooms if a message arrives while they are loading', async () => {
  const route = 'GET /zund/api/hrm/chat/rooms';
  await until(() => chat().listRoomChat.length);
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const asked = jest.spyOn(requests, 'getRooms');
  await fault(route, { delay: 500, times: 1 });
  AppStore.dispatch(actions.refreshRooms());
  await holding(route);
  hear(5);
  await until(() => asked.mock.calls.length === 2);
  jest.restoreAllMocks();
});

test('reloads the rooms on reconnecting, even while an earlier request hangs', async () => {
  const route = 'GET /zund/api/hrm/chat/rooms';
  await until(() => chat().listRoomChat.length);
  jest.spyOn(Math, 'random').mockReturnValue(0);
  await fault(route, { delay: 60_000, times: 1 });
  AppStore.dispatch(actions.refreshRooms());
  await holding(route);
  const asked = jest.spyOn(requests, 'getRooms');
  breakConnection();
  await until(() => asked.mock.calls.length);
  jest.restoreAllMocks();
});

test('restores a message that was being sent when the session expired', async () => {
  await fault('POST /zund/api/hrm/chat/messages', { delay: 60_000 });
  await fault('POST /zund/api/auth/resume', { status: 401 });
  say('Em nghe', 'Dạ');
  await dispatchAndWait(resumeSignIn());
  expect(chat()).toMatchObject({ chatSending: [], chatDrafts: { [ROOM]: { text: 'Em nghe\nDạ' } } });
});

test('returns messages to the field after a lost response, and saves them once and in order when resent', async () => {
  open();
  await dispatchAndWait(actions.getHrm_ChatDetail({ idNhom: ROOM }));
  await fault('POST /zund/api/hrm/chat/messages', { lost: 'reply', times: 1 });
  say('Một', 'Hai', 'Ba');
  await until(() => chat().chatDrafts[ROOM]);
  expect(chat()).toMatchObject({ chatSending: [], chatDrafts: { [ROOM]: { text: 'Một\nHai\nBa' } } });

  sendDraft(ROOM);
  await until(() => !chat().chatSending.length);
  await dispatchAndWait(actions.getHrm_ChatDetail({ idNhom: ROOM }));
  expect(texts().slice(0, 3)).toEqual(['Ba', 'Hai', 'Một']);
  expect(texts().lastIndexOf('Một')).toBe(2);
});

test('clears a message from the field once it turns out to be saved, and sends the same text again as a new one', async () => {
  open();
  await dispatchAndWait(actions.getHrm_ChatDetail({ idNhom: ROOM }));
  await fault('POST /zund/api/hrm/chat/messages', { lost: 'reply', times: 1 });
  say('Duyệt nhé');
  await until(() => chat().chatDrafts[ROOM]?.text);
  await dispatchAndWait(actions.getHrm_ChatDetail({ idNhom: ROOM }));
  expect(chat().chatDrafts[ROOM]?.text).toBe('');
  say('Duyệt nhé');
  await until(() => texts()[1] === 'Duyệt nhé');
  expect(texts().slice(0, 3)).toEqual(['Duyệt nhé', 'Duyệt nhé', expect.not.stringMatching('Duyệt nhé')]);
});

test('retries loading missed messages until it succeeds, and counts them as unread', async () => {
  const marked = jest.spyOn(requests, 'markRead');
  open();
  await dispatchAndWait(actions.getHrm_ChatDetail({ idNhom: ROOM }));
  await until(() => marked.mock.calls.length);
  marked.mockClear();
  const mend = await fault('GET /zund/api/hrm/chat/messages', { status: 502 });
  breakConnection();
  await until(() => chat().stateChat.newest === 'failed');
  // Another one arrives meanwhile.
  hear(9999);
  await until(() => texts()[0] === 'Dạ');
  expect(marked).not.toHaveBeenCalled();
  await mend();
  await until(() => chat().stateChat.newest === 'loaded');
  await until(() => marked.mock.calls.length);
  // New messages in the open room are marked as read, with a single request if several arrive together.
  marked.mockClear();
  jest.spyOn(Math, 'random').mockReturnValue(0);
  [10_000, 10_001, 10_002].forEach(hear);
  await until(() => marked.mock.calls.length);
  expect(marked.mock.calls).toEqual([[{ idNhom: ROOM, lastId: 10_002 }]]);
  // Leaving the room marks its messages as read at once.
  marked.mockClear();
  jest.spyOn(Math, 'random').mockReturnValue(1);
  hear(10_003);
  await until(() => chat().stateChat.messages[0].id === 10_003);
  AppStore.dispatch(updateHrmState({ currentRoomChat: 0 }));
  await until(() => marked.mock.calls.length);
  jest.restoreAllMocks();
});
