import { AppState } from 'react-native';
import { buffers, eventChannel } from 'redux-saga';
import { io, type Socket } from 'socket.io-client';

import { EnvConfig } from '@/config/EnvConfig';
import { onBackOnline } from '@/platform/network';
import { coerceTo } from '@/services/response/responseAs';
import { AppStore } from '@/store/AppStore';

import { type ChatSocketMessage, socketMessage } from './types';

type ChatEvent =
  | { kind: 'message'; message: ChatSocketMessage }
  /** `wasCut`: the former connection was lost, as it may have been on all phones at once. */
  | { kind: 'connected'; wasCut: boolean }
  /** The server doesn't take this sign-in. */
  | { kind: 'refused'; token: string | undefined };

let socket: Socket | undefined;

/** A connection that lasted for so long, in milliseconds, was no refusal. */
const LASTING = 60_000;

/**
 * How long a phone waits until it calls a server again that has hung up, for the first time or once more: each phone another
 * while, and longer each time.
 */
export function pauseAfter(hangUps: number) {
  const [shortest, longest] = [2000, Math.min(10_000 * 2 ** hangUps, 120_000)];
  return shortest + Math.random() * (longest - shortest);
}

const isInBackground = () => AppState.currentState === 'background';

/**
 * Calls back once the server has taken what was sent: it drops what comes from a phone that hangs up at once. It confirms
 * no message, but answers in order, also who asks for a part of it that it doesn't have. Timers stand still in the
 * background.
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
      reconnectionDelay: 2000,
      reconnectionDelayMax: 30_000,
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
      // Where no server was reached, another attempt follows by itself.
      if (!own.active) emit({ kind: 'refused', token });
    });
    own.on('disconnect', reason => {
      wasCut = reason !== 'io client disconnect';
      if (reason !== 'io server disconnect') return;
      if (Date.now() - connectedAt > LASTING) hangUps = 0;
      pause = setTimeout(() => own.connect(), pauseAfter(hangUps++));
    });
    // The next attempt may be seconds away, and a connection that slept or is of the former network dead without
    // knowing it.
    const renew = () => {
      clearTimeout(pause);
      own.disconnect();
      if (!isInBackground()) own.connect();
    };
    const stopWatching = onBackOnline(renew);
    let wasInBackground = isInBackground();
    const appState = AppState.addEventListener('change', state => {
      // An iPhone's control centre leaves the app in view.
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
 * Lets the others' phones show a stored message at once; without a connection, as soon as there is one. In the
 * background it is made for that alone.
 */
export const announce = (message: ChatSocketMessage) => void socket?.connect().emit('message', message);
