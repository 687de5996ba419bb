import { coerceTo } from '@/services/response/responseAs';

import {
  type ChatDraft,
  chatMember,
  chatMessage,
  chatRoom,
  type ChatState,
  type HrmChatMessage,
} from '../types';
import {
  byRole,
  givenBack,
  groupsOf,
  messagesOf,
  readMessage,
  toldRoom,
  withChatBadge,
  withLastMessage,
  withMessages,
  withNewest,
  withNewRooms,
  withOlder,
  withoutStored,
  withTyped,
} from './rules';
import { socketMessage } from './types';

const at = (minute: number) => new Date(Date.UTC(2026, 2, 2, 1, minute)).toISOString();
const message = (id: number, fields: Partial<HrmChatMessage> = {}) =>
  coerceTo(chatMessage, {
    id,
    idNhom: 7,
    nguoiGui: 'QEL000001',
    hoTen: 'Hà',
    noiDung: `Tin ${id}`,
    createdAt: at(id),
    ...fields,
  });
const chat = (...ids: number[]): ChatState => ({
  messages: ids.map(id => message(id)),
  userId: null,
  room: 7,
  next: true,
  newest: 'loaded',
});
const idsOf = ({ messages }: ChatState) => messages.map(({ id }) => id);

test('the tile counts unread messages, and no other tile does', () => {
  const tile = { id: 19, name: 'Trò chuyện', screen: 'HrmChatList', badgeNumber: 2 };
  const other = { ...tile, id: 26, badgeNumber: 4 };
  expect(withChatBadge([tile, other], 5)).toEqual([{ ...tile, badgeNumber: 5 }, other]);
  const functions = [{ ...tile, id: '19' as unknown as number }, other];
  expect(withChatBadge(functions, 2)).toBe(functions);
  expect(withChatBadge(functions, 0)[0].badgeNumber).toBe(0);
});

test('moves a room to the top when a message arrives, and asks for a reload if the room is unknown', () => {
  const room = coerceTo(chatRoom, { roomName: 'Chuyền 5', countMember: 3, time: at(0) });
  const rooms = [
    { ...room, roomID: 8, countNewMsg: 0 },
    { ...room, roomID: 7, countNewMsg: 2 },
  ];
  const [first, second] = withLastMessage(rooms, message(9), true)!;
  expect(first).toMatchObject({ roomID: 7, countNewMsg: 3, lastMessage: 'Tin 9', time: at(9) });
  expect(second).toBe(rooms[0]);
  expect(withLastMessage(rooms, message(9), false)![0].countNewMsg).toBe(2);
  expect(withLastMessage(rooms, message(9, { idNhom: 1 }), true)).toBeUndefined();
});

test('keeps messages and read marks that are newer than a late response with the rooms', () => {
  const room = (roomID: number, countNewMsg: number, lastMessage: string) =>
    coerceTo(chatRoom, {
      roomID,
      countNewMsg,
      lastMessage,
      roomName: 'Chuyền 5',
      countMember: 3,
      time: at(0),
    });
  const asked = [room(7, 2, 'Cũ'), room(8, 0, 'Cũ'), room(9, 1, 'Cũ')];
  const now = [room(7, 0, 'Cũ'), room(8, 1, 'Vừa đến'), asked[2]];
  const told = [room(7, 3, 'Mới'), room(8, 0, 'Cũ'), room(9, 4, 'Mới'), room(1, 5, 'Nhóm mới')];
  expect(withNewRooms(told, asked, now, 9)).toEqual([
    ...[room(7, 0, 'Mới'), room(8, 1, 'Vừa đến'), room(9, 0, 'Mới')],
    told[3],
  ]);
});

test('adds a message from the socket to its room', () => {
  const told = { idMessage: 5, message: 'Xong', roomID: '7', userName: 'QEL000102', name: 'Lê Văn Bình' };
  const sent = coerceTo(socketMessage, { ...told, image: '' });
  const text = readMessage(sent);
  expect(text).toMatchObject({ id: 5, idNhom: 7, nguoiGui: 'QEL000102', noiDung: 'Xong' });
  expect([text.file_link, text.file_type]).toEqual([undefined, undefined]);
  expect(readMessage({ ...sent, image: 'http://x/a.jpg' }).file_type).toBe('image');
});

test('messages show once and in order, however history, socket and sending overlap', () => {
  const state = chat(2, 1);
  expect(idsOf(withMessages(state, [message(4), message(3), message(2)]))).toEqual([4, 3, 2, 1]);
  expect(withMessages(state, [message(9, { idNhom: 8 }), message(1)])).toBe(state);
  expect(idsOf(withMessages(chat(5, 3), [message(4)]))).toEqual([5, 4, 3]);

  const page = (...ids: number[]) => chat(...ids).messages;
  // What arrived while the page was on its way stays in front, what lies before it behind.
  expect(idsOf(withNewest(chat(6, 5, 4, 3, 2, 1), chat(4, 3, 2, 1), page(5, 4, 3)))).toEqual([
    6, 5, 4, 3, 2, 1,
  ]);
  expect(idsOf(withNewest(chat(2, 1), chat(2, 1), []))).toEqual([2, 1]);
  // More has been missed than a page holds.
  expect(withNewest(chat(2, 1), chat(2, 1), page(9, 8, 7))).toMatchObject({
    messages: page(9, 8, 7),
    next: true,
  });
  expect(idsOf(withOlder(chat(4, 3), 3, page(3, 2)))).toEqual([4, 3, 2]);
  expect(withOlder(chat(4), 4, []).next).toBe(false);
  expect(idsOf(withOlder(chat(9, 8), 3, page(2, 1)))).toEqual([9, 8]);
});

test('puts an unsent message back in front of newly typed text, and resends it unchanged', () => {
  const photo = { id: 'a', uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };
  const failed = [
    { idNhom: 7, noiDung: '', file: photo },
    { idNhom: 7, noiDung: 'Một' },
    { idNhom: 7, noiDung: 'Hai' },
  ];
  const draft = givenBack(failed, { text: 'Ba', photos: [] });
  expect(draft).toMatchObject({ text: 'Một\nHai\nBa', photos: [photo] });
  const sent = (written: ChatDraft) => messagesOf(written, 7);
  expect(sent(draft)).toEqual([...failed, { idNhom: 7, noiDung: 'Ba' }]);
  expect(sent(draft).map((message, index) => message === failed[index])).toEqual([true, true, true, false]);
  // The text field doesn't show the returned messages yet.
  expect(withTyped(draft, 'Ba ').text).toBe('Một\nHai\nBa ');
  expect(withTyped({ ...draft, returnedAt: 0 }, 'Ba ').text).toBe('Ba ');
  expect(sent({ ...draft, text: 'Một\nHai Ba' }).map(({ noiDung }) => noiDung)).toEqual([
    '',
    'Một',
    'Hai Ba',
  ]);
  expect(sent({ ...draft, text: '', photos: [] })).toEqual([]);

  const left = withoutStored(draft, ({ noiDung }) => noiDung === 'Một');
  expect(left.text).toBe('Hai\nBa');
  expect(sent(left)[0]).toBe(failed[0]);
});

test('messages of one sender stand together until somebody else speaks or it was quiet', () => {
  const other = { nguoiGui: 'QEL000102' };
  const messages = [message(43), message(42), message(21, other), message(20, other), message(19)];
  const groups = groupsOf(messages, 'QEL000001');
  expect(groups.map(group => [group.listMessage.map(({ id }) => id), group.showSystemMessage])).toEqual([
    [[43, 42], true],
    [[21, 20], false],
    [[19], true],
  ]);
  expect(groups.map(({ isCurrentAccount }) => isCurrentAccount)).toEqual([true, false, true]);
  // Rows that stay as they are aren't drawn again.
  expect(groupsOf([message(44, other), ...messages], 'QEL000001')[1]).toBe(groups[0]);
});

test('administrators stand first, members without a role last', () => {
  const members = ['Member', null, 'Admin'].map(role => coerceTo(chatMember, { role }));
  expect(byRole(members).map(({ role }) => role)).toEqual(['Admin', 'Member', '']);
});

test('finds the ID of a chat’s room in every form of the response', () => {
  const forms = [7, '7', { idGroup: 7 }, { roomID: '7', id: 1 }, [{ idGroup: 7 }, { idGroup: 7 }], [7]];
  expect(forms.map(toldRoom)).toEqual(forms.map(() => 7));
  const none = [true, 'Thành công', 0, {}, { idGroup: 0 }, [], null, undefined];
  expect(none.filter(toldRoom)).toEqual([]);
});
