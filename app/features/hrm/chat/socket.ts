import { AppState } from 'react-native';
import { buffers, eventChannel } from 'redux-saga';
import { io, type Socket } from 'socket.io-client';

import { EnvConfig } from '@/config/EnvConfig';
import { onBackOnline } from '@/platform/network';
import { coerceTo } from '@/services/response/responseAs';
import { AppStore } from '@/store/AppStore';

import { RECONNECTING } from './reconnecting';
import { type ChatSocketMessage, socketMessage } from './types';

type ChatEvent =
  | { kind: 'message'; message: ChatSocketMessage }
  /** `wasCut`: the former connection was lost, as it may have been on all phones at once. */
  | { kind: 'connected'; wasCut: boolean }
  /** The server doesn't take this sign-in. */
  | { kind: 'refused'; token: string | undefined };

let socket: Socket | undefined;

/** If the server closes a connection that has lasted this long, in ms, the pauses start from the shortest again. */
const LASTING = 60_000;

/**
 * Pause in ms before reconnecting to a server that has closed the connection. Random, so that phones don't all
 * reconnect at once, and longer each time.
 */
export function pauseAfter(hangUps: number) {
  const [shortest, longest] = [2000, Math.min(10_000 * 2 ** hangUps, 120_000)];
  return shortest + Math.random() * (longest - shortest);
}

const isInBackground = () => AppState.currentState === 'background';

/**
 * Calls back once the server has received what was sent: it drops messages of a phone that disconnects at once.
 * The server confirms no message but responds in order, even to a request for a namespace that doesn't exist,
 * such as `/taken`. A timer can't be used, as timers stop in the background.
 */
function whenTaken({ io: connection }: Socket, goOn: () => void) {
  const question = connection.socket('/taken');
  const end = () => {
    question.off().disconnect();
    goOn();
  };
  question.on('connect', end).on('connect_error', end);
}

/**
 * The one connection of the chat: open until the channel is closed, and back by itself when the network is. While the
 * app lies in the background there is none: what is written then comes as a push message, and isn't taken for read.
 */
export const chatEvents = () =>
  eventChannel<ChatEvent>(emit => {
    let token: string | undefined;
    const own = io(EnvConfig.IP_SOCKET, {
      forceNew: true,
      transports: ['websocket', 'polling'],
      tryAllTransports: true,
      ...RECONNECTING,
      // Asked at every attempt: the sign-in is renewed meanwhile.
      auth: tell => {
        token = AppStore.getState().AuthReducer.token;
        tell({ token });
      },
    });
    let wasCut = false;
    let connectedAt = 0;
    let hangUps = 0;
    let pause: ReturnType<typeof setTimeout>;
    own.on('connect', () => {
      connectedAt = Date.now();
      if (isInBackground()) whenTaken(own, () => isInBackground() && own.disconnect());
      else emit({ kind: 'connected', wasCut });
    });
    own.on('message', (sent: unknown) => {
      const message = coerceTo(socketMessage, sent);
      if (message.idMessage) emit({ kind: 'message', message });
    });
    own.on('connect_error', () => {
      // If no server was reached, `active` is true and the library retries by itself.
      if (!own.active) emit({ kind: 'refused', token });
    });
    own.on('disconnect', reason => {
      wasCut = reason !== 'io client disconnect';
      if (reason !== 'io server disconnect') return;
      if (Date.now() - connectedAt > LASTING) hangUps = 0;
      pause = setTimeout(() => own.connect(), pauseAfter(hangUps++));
    });
    // Doesn't wait for the next attempt, which may be seconds away. After sleep or a change of network, a
    // connection can be dead without noticing.
    const renew = () => {
      clearTimeout(pause);
      own.disconnect();
      if (!isInBackground()) own.connect();
    };
    const stopWatching = onBackOnline(renew);
    let wasInBackground = isInBackground();
    const appState = AppState.addEventListener('change', state => {
      // Opening an iPhone's control centre doesn't put the app in the background.
      if (state === 'inactive' || (state === 'active' && !wasInBackground)) return;
      wasInBackground = state === 'background';
      renew();
    });
    socket = own;
    return () => {
      stopWatching();
      appState.remove();
      clearTimeout(pause);
      own.disconnect();
      if (socket === own) socket = undefined;
    };
  }, buffers.expanding());

export const reconnect = () => void socket?.connect();

/**
 * Tells the other members' phones about a saved message, as soon as there is a connection. In the background,
 * connects for this only.
 */
export const announce = (message: ChatSocketMessage) => void socket?.connect().emit('message', message);
