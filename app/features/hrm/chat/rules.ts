import type { MenuFunction } from '@/features/main/home/types';
import { coerceTo, isRecord, maybe } from '@/services/response/responseAs';
import { putFirst, wholeList, withChangedRows } from '@/store/pagedList';
import dayjs from '@/utils/dates';
import { rebaseRecord } from '@/utils/merge';
import { sumOf } from '@/utils/numbers';

import type {
  ChatDraft,
  ChatMemberItem,
  ChatRoomItem,
  ChatState,
  HrmChatMessage,
  MessageId,
  OutgoingMessage,
} from '../types';
import type { ChatSocketMessage } from './types';

/** The home tile that counts unread messages. */
const CHAT_TILE = 19;

export const unreadIn = (rooms: readonly ChatRoomItem[]): number =>
  sumOf(rooms, ({ countNewMsg }) => countNewMsg);

/** Sets the badge of the chat's home tile; returns the same array if the number is there already. */
export function withChatBadge(functions: MenuFunction[], badgeNumber: number): MenuFunction[] {
  const differs = (tile: MenuFunction) =>
    Number(tile.id) === CHAT_TILE && (tile.badgeNumber ?? 0) !== badgeNumber;
  if (!functions.some(differs)) return functions;
  return functions.map(tile => (differs(tile) ? { ...tile, badgeNumber } : tile));
}

/**
 * The rooms from a response, with what has been read or has arrived since the request. `asked` are the rooms as
 * they were then. The open room counts as read.
 */
export function withNewRooms(
  told: readonly ChatRoomItem[],
  asked: ChatRoomItem[],
  now: ChatRoomItem[],
  open: number,
): ChatRoomItem[] {
  const [before, held] = [asked, now].map(rooms => new Map(rooms.map(room => [room.roomID, room])));
  return told.map(room => {
    const { roomID } = room;
    const changed = rebaseRecord(held.get(roomID), before.get(roomID), room);
    return roomID === open ? { ...changed, countNewMsg: 0 } : changed;
  });
}

/** Moves the room of a new message to the front; returns `undefined` if the room isn't on the list yet. */
export function withLastMessage(
  rooms: ChatRoomItem[],
  { idNhom, noiDung, createdAt }: HrmChatMessage,
  isUnread: boolean,
): ChatRoomItem[] | undefined {
  const room = rooms.find(({ roomID }) => roomID === idNhom);
  if (!room) return undefined;
  const changed = {
    ...room,
    lastMessage: noiDung || 'Hình ảnh',
    time: createdAt,
    countNewMsg: room.countNewMsg + Number(isUnread),
  };
  return putFirst(rooms, changed, ({ roomID }) => roomID);
}

/** A message as it came by the socket. */
export const readMessage = (sent: ChatSocketMessage): HrmChatMessage => ({
  id: sent.idMessage,
  idNhom: sent.roomID,
  nguoiGui: sent.userName,
  hoTen: sent.name,
  avatarUrl: sent.avatar,
  noiDung: sent.message,
  file_link: sent.image,
  file_type: sent.image ? 'image' : undefined,
  id_Support_CongDoan: undefined,
  createdAt: dayjs().toISOString(),
});

/**
 * Puts messages of the room in front, each once: history, socket and one's own sending overlap. On a slow network a
 * message can come after the next one; where they are numbered it goes where the history has it.
 */
export function withMessages(state: ChatState, added: readonly HrmChatMessage[]): ChatState {
  const held = new Set(state.messages.map(({ id }) => String(id)));
  const fresh = added.filter(({ id, idNhom }) => idNhom === state.room && !held.has(String(id)));
  if (!fresh.length) return state;
  const isNewer = ({ id }: HrmChatMessage) => Number(id) > Number(fresh[0].id);
  const newer = state.messages.findLastIndex(isNewer) + 1;
  const messages = [...state.messages.slice(0, newer), ...fresh, ...state.messages.slice(newer)];
  return { ...state, messages };
}

/**
 * The newest page of a room, read again. `asked` is what was held when it was asked for: what has arrived since
 * stays in front. Older messages stay where the page reaches back to them; else there would be a gap.
 */
export function withNewest(now: ChatState, asked: ChatState, page: readonly HrmChatMessage[]): ChatState {
  // Messages can't be deleted, so an empty page is ignored.
  if (!page.length && now.messages.length) return now;
  const [told, before, held] = [page, asked.messages, now.messages].map(rows => wholeList([...rows]));
  const { results } = withChangedRows(told, before, held);
  const reached = now.messages.findIndex(({ id }) => id === page.at(-1)?.id);
  const older = reached < 0 ? [] : now.messages.slice(reached + 1);
  return { ...now, messages: [...results, ...older], next: older.length ? now.next : page.length > 0 };
}

/** Appends the messages before `beforeId`, unless that is no longer the oldest one, as there would be a gap. */
export function withOlder(now: ChatState, beforeId: MessageId, page: readonly HrmChatMessage[]): ChatState {
  if (now.messages.at(-1)?.id !== beforeId) return now;
  const held = new Set(now.messages.map(({ id }) => id));
  const older = page.filter(({ id }) => !held.has(id));
  return { ...now, messages: [...now.messages, ...older], next: older.length > 0 };
}

export const emptyDraft: ChatDraft = { text: '', photos: [] };

export const isBlank = ({ text, photos }: ChatDraft) => !text.trim() && !photos.length;

/** Puts messages that couldn't be sent back into the draft, before what has been typed since. */
export function givenBack(failed: OutgoingMessage[], { text, photos }: ChatDraft = emptyDraft): ChatDraft {
  return {
    text: [...failed.map(({ noiDung }) => noiDung), text].filter(Boolean).join('\n'),
    photos: [...failed.flatMap(({ file }) => file ?? []), ...photos],
    returned: failed,
    returnedAt: Date.now(),
  };
}

/** Puts the failed messages of all rooms back into the drafts of these rooms. */
export const allGivenBack = (failed: readonly OutgoingMessage[], drafts: Record<number, ChatDraft>) => ({
  ...drafts,
  ...Object.fromEntries(
    failed.map(({ idNhom: room }) => [
      room,
      givenBack(
        failed.filter(({ idNhom }) => idNhom === room),
        drafts[room],
      ),
    ]),
  ),
});

/** Time in ms during which the text field may still report its text from before messages were returned to it. */
const FIELD_LAG = 500;

/**
 * The draft after its text field has reported a change. If messages were returned while the user was typing,
 * the typed text follows them.
 */
export function withTyped(draft: ChatDraft, typed: string): ChatDraft {
  const { returned = [], returnedAt = 0 } = draft;
  const before = returned.flatMap(({ noiDung }) => noiDung || []).join('\n');
  const isBehind = Math.abs(Date.now() - returnedAt) < FIELD_LAG && !typed.startsWith(before);
  return { ...draft, text: isBehind ? `${before}\n${typed}` : typed };
}

/** Splits the text of a draft into the returned messages at its beginning, if unchanged, and the rest. */
function partsOf({ text, returned = [] }: ChatDraft): [again: OutgoingMessage[], typed: string] {
  const again: OutgoingMessage[] = [];
  let rest = text;
  for (const message of returned.filter(({ noiDung }) => noiDung)) {
    if (!`${rest}\n`.startsWith(`${message.noiDung}\n`)) break;
    again.push(message);
    rest = rest.slice(message.noiDung.length + 1);
  }
  return [again, rest];
}

/**
 * The messages to send for a draft: each photo separately, then the text. Returned messages that the user
 * hasn't changed stay the same objects, as they may be saved although no response came.
 */
export function messagesOf(draft: ChatDraft, idNhom: number): OutgoingMessage[] {
  const photos = draft.photos.map(
    file => draft.returned?.find(message => message.file?.id === file.id) ?? { idNhom, noiDung: '', file },
  );
  const [again, typed] = partsOf(draft);
  return [...photos, ...again, ...(typed.trim() ? [{ idNhom, noiDung: typed.trim() }] : [])];
}

/** Removes returned messages from the draft if they turn out to be saved. */
export function withoutStored(draft: ChatDraft, isStored: (message: OutgoingMessage) => boolean): ChatDraft {
  const [again, typed] = partsOf(draft);
  const stored = new Set(again.filter(isStored));
  if (!stored.size) return draft;
  const isLeft = (message: OutgoingMessage) => !stored.has(message);
  const text = [...again.filter(isLeft).map(({ noiDung }) => noiDung), typed].filter(Boolean).join('\n');
  return { ...draft, text, returned: draft.returned?.filter(isLeft) };
}

/** Administrators first, members without a role last. */
export const byRole = (members: readonly ChatMemberItem[]): ChatMemberItem[] =>
  [...members].sort((a, b) =>
    a.role && b.role ? a.role.localeCompare(b.role) : Number(!a.role) - Number(!b.role),
  );

/** Consecutive messages of one sender, drawn together. */
export interface ChatMessageGroup {
  nguoiGui: string;
  hoTen: string;
  avatarUrl?: string | null;
  isCurrentAccount: boolean;
  createdAt: string;
  /** Whether the time is shown above the group. */
  showSystemMessage: boolean;
  /** Newest first. */
  listMessage: HrmChatMessage[];
}

/** After such a silence the conversation begins anew, with its time. */
const SILENCE_MINUTES = 15;

const follows = (newer: HrmChatMessage, older: HrmChatMessage) =>
  Math.abs(dayjs(newer.createdAt).diff(older.createdAt, 'minute')) < SILENCE_MINUTES;

/** Groups as they were drawn before, by their newest message: only those that have changed are drawn again. */
const made = new WeakMap<HrmChatMessage, ChatMessageGroup>();

/** The rows of a conversation, newest first like its messages. */
export function groupsOf(messages: HrmChatMessage[], maNS: string | undefined): ChatMessageGroup[] {
  const groups: HrmChatMessage[][] = [];
  for (const message of messages) {
    const newer = groups.at(-1)?.at(-1);
    if (newer?.nguoiGui === message.nguoiGui && follows(newer, message)) groups.at(-1)!.push(message);
    else groups.push([message]);
  }
  return groups.map((listMessage, index) => {
    const { nguoiGui, hoTen, avatarUrl, createdAt } = listMessage.at(-1)!;
    const older = groups[index + 1]?.[0];
    const showSystemMessage = !older || !follows(listMessage.at(-1)!, older);
    const held = made.get(listMessage[0]);
    if (held?.listMessage.length === listMessage.length && held.showSystemMessage === showSystemMessage)
      return held;
    const isCurrentAccount = nguoiGui === maNS;
    const group = { nguoiGui, hoTen, avatarUrl, isCurrentAccount, createdAt, showSystemMessage, listMessage };
    made.set(listMessage[0], group);
    return group;
  });
}

/** A room's number goes by several names. */
const roomIds = { idGroup: maybe(0), roomID: maybe(0), idNhom: maybe(0), id: maybe(0) };

/** Gets the room's ID from a response: the number itself, a record, or a list like that of a new group. */
export function toldRoom(results: unknown) {
  const [room] = [results].flat();
  // `true` only says that the request succeeded.
  if (typeof room === 'boolean') return undefined;
  if (!isRecord(room)) return coerceTo(maybe(0), room);
  const { idGroup, roomID, idNhom, id } = coerceTo(roomIds, room);
  return idGroup || roomID || idNhom || id;
}
