/** The kind of room that every message names, also those of groups. */
export const CHAT_PRIVATE = 'private';

/** A message as the socket carries it, in both directions. */
export interface ChatSocketMessage {
  idMessage: number;
  message: string;
  image?: string | null;
  roomID: number | string;
  userName: string;
  name: string;
  avatar?: string | null;
}
