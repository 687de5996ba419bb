import { maybe } from '@/services/response/responseAs';

import { messageId } from '../types';

/** The kind of room that every message names, also those of groups. */
export const CHAT_PRIVATE = 'private';

/** A message as the socket carries it, in both directions. */
export const socketMessage = {
  idMessage: messageId,
  message: '',
  image: maybe(''),
  roomID: 0,
  userName: '',
  name: '',
  avatar: maybe(''),
};
export type ChatSocketMessage = typeof socketMessage;

/** In place of a room's id where a conversation is opened with somebody: the phone doesn't know their room yet. */
export const UNKNOWN_ROOM = -1;
export const SUPPORT_ROOM = -2;
