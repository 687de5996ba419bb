/*
 * Keeps chat rooms in memory and serves them over HTTP, with a socket server for live delivery.
 * Sending takes two steps: the POST route saves the message and sends a push to members who aren't
 * connected, then the phone emits the message's id and the socket handler passes the saved content
 * on to the members. Messages are ordered newest first, and paging, unread counts and previews
 * rely on that. A room with an empty name is a chat between two people, shown to each under the
 * other's name.
 */
import { Server } from 'socket.io';

import type * as app from '@/features/hrm/chat/requests';
import type { ChatSocketMessage } from '@/features/hrm/chat/types';
import type { ChatRoomItem, HrmChatMessage } from '@/features/hrm/types';

import settings from '../../settings/demo.json';
import type { Area, ReplyTo } from '../area';
import type { Person } from '../company';
import { Refusal } from '../http';
import { part } from '../records';
import { keep } from '../uploads';
import { chatRooms, type Message, type Room } from './chatRooms';

const PAGE = 30;

/** Support contact for questions about the app, who isn't an employee of the demo company. */
const support = {
  maNS: settings.USER_ZELTA,
  hoTen: settings.SUPPORT_CONTACT.split(',')[0],
  avatarUrl: 'NULL',
};

/** Initials of the last two words of a group's name. */
const initialsOf = (name: string) =>
  name
    .split(' ')
    .slice(-2)
    .map(([first]) => first)
    .join('')
    .toUpperCase();

export const chat: Area = (accounts, outside) => {
  const { rooms, newId } = chatRooms(accounts);
  // Stays undefined until `live` runs. Until then nobody counts as connected, so a new message is
  // pushed to all members but its sender.
  let io: Server | undefined;

  const personOf = (maNS: string) =>
    maNS === support.maNS ? support : (accounts.of(maNS)?.person ?? { maNS, hoTen: maNS, avatarUrl: 'NULL' });
  const partnerIn = ({ members }: Room, maNS: string) =>
    personOf(members.find(other => other !== maNS) ?? maNS);
  const nameFor = (room: Room, maNS: string) => room.name || partnerIn(room, maNS).hoTen;

  const placeOf = (messages: Message[], id: unknown) => messages.findIndex(message => message.id === id);
  // The read mark is the id of a message, and messages at a lower index are newer. With the mark
  // at index 2, messages 0 and 1 count unless the person wrote them. Without a mark, or with one
  // that isn't found, all messages from others count.
  const unreadIn = ({ messages, read }: Room, maNS: string) => {
    const seen = placeOf(messages, read.get(maNS));
    return messages.filter(({ nguoiGui }, index) => nguoiGui !== maNS && (seen < 0 || index < seen)).length;
  };
  // `filter` returns a new array, so sorting leaves the order of `rooms.all` alone. A group
  // without messages takes the current time and so comes first.
  const roomsOf = (maNS: string) =>
    rooms.all
      // Chats between two people only appear once there is a message.
      .filter(({ members, messages, name }) => members.includes(maNS) && (name || messages.length))
      .sort((a, b) => (b.messages[0]?.created ?? Date.now()) - (a.messages[0]?.created ?? Date.now()));

  /** Returns a room; only its members may open it. */
  const roomFor = ({ maNS }: Pick<Person, 'maNS'>, id: unknown) => {
    // Routes that take an `idNhom` come through here before they read or change the room.
    const room = rooms.find(id);
    if (!room.members.includes(maNS)) throw new Refusal(403, 'NO_RIGHT', 'Bạn không ở trong nhóm này');
    return room;
  };
  // Converts a stored message to the form the app gets. `host` comes from the request, so the link
  // to a picture leads back to the address the phone used. `picture` and `created` are split off
  // because the reply has them as `file_link` and `createdAt`.
  const shown = (
    { id: idNhom }: Room,
    { picture, created, ...message }: Message,
    host: string | undefined,
  ): HrmChatMessage => {
    const { hoTen, avatarUrl } = personOf(message.nguoiGui);
    return {
      ...message,
      idNhom,
      hoTen,
      avatarUrl,
      createdAt: new Date(created).toISOString(),
      file_link: picture ? `http://${host}/office_files/${encodeURI(picture)}` : '',
      file_type: picture && 'image',
      id_Support_CongDoan: message.id_Support_CongDoan,
    };
  };

  // Each socket joins a room named after its user, so a room that isn't empty means at least one
  // connected device.
  const isConnected = (maNS: string) => Boolean(io?.sockets.adapter.rooms.get(maNS)?.size);
  /** Sends push messages to members whose app isn't connected to the chat. */
  const pushToOthers = (room: Room, { nguoiGui, noiDung }: Message) => {
    for (const maNS of room.members.filter(other => other !== nguoiGui && !isConnected(other)))
      outside.push(maNS, nameFor(room, maNS), noiDung || 'Hình ảnh', {
        type: 'HRM_CHAT',
        dataRoute: 'HrmChatDetail',
        roomName: nameFor(room, maNS),
        idGroup: room.id,
        countMember: room.members.length,
      });
  };

  const addRoom = (name: string, members: string[], picture?: string) => {
    const room: Room = { id: rooms.newId(), name, picture, members, messages: [], read: new Map() };
    rooms.all.push(room);
    return room;
  };

  accounts.unreadChat = maNS => roomsOf(maNS).reduce((sum, room) => sum + unreadIn(room, maNS), 0);

  return {
    holders: { QEL000102: ['chatView'], QEL000405: ['chatView'] },
    live: server => {
      const sockets = new Server(server, { cors: { origin: '*' } });
      io = sockets;
      sockets.use((socket, next) => {
        const maNS = accounts.holderOf(socket.handshake.auth.token);
        socket.data.maNS = maNS;
        // Passing an error refuses the connection, so the connection handler can rely on `maNS`
        // being set.
        next(maNS ? undefined : new Error('TOKEN_EXPIRED'));
      });
      sockets.on('connection', socket => {
        const { maNS } = socket.data;
        void socket.join(maNS);
        // Only passes on saved messages, and takes their content from the saved message, not from the phone.
        socket.on('message', ({ roomID, idMessage }: ChatSocketMessage) => {
          const room = rooms.all.find(({ id }) => id === Number(roomID));
          // The message must be saved in this room and written by this user, otherwise the event
          // is dropped without a reply. The phone therefore has to post first and emit afterwards.
          const message = room?.messages.find(({ id, nguoiGui }) => id === idMessage && nguoiGui === maNS);
          if (!room || !message) return;
          const { noiDung, file_link, hoTen, avatarUrl } = shown(
            room,
            message,
            socket.handshake.headers.host,
          );
          const told: ChatSocketMessage = {
            idMessage,
            roomID,
            message: noiDung,
            image: file_link,
            userName: maNS,
            name: hoTen,
            avatar: avatarUrl,
          };
          // Goes to the members' own rooms, which includes other devices of the sender but not
          // this socket.
          socket.to(room.members).emit('message', told);
        });
      });
      return () => void sockets.disconnectSockets(true);
    },
    routes: {
      'GET /zund/api/hrm/chat/rooms': (_call, { maNS }): ReplyTo<typeof app.getRooms> => ({
        results: roomsOf(maNS).map((room): ChatRoomItem => {
          // `last` is undefined in a new group, hence the fallbacks below. A group without a
          // picture gets one from its initials: "Tổ May 5" leads to avatars/M5.png.
          const [last] = room.messages;
          return {
            roomID: room.id,
            roomName: nameFor(room, maNS),
            avatarUrl:
              room.picture ??
              (room.name ? `avatars/${initialsOf(room.name)}.png` : partnerIn(room, maNS).avatarUrl),
            countMember: room.members.length,
            countNewMsg: unreadIn(room, maNS),
            lastMessage: last ? last.noiDung || 'Hình ảnh' : 'Nhóm vừa được tạo',
            time: new Date(last?.created ?? Date.now()).toISOString(),
          };
        }),
      }),
      'GET /zund/api/hrm/chat/messages': ({ query, headers }, user): ReplyTo<typeof app.getMessages> => {
        const room = roomFor(user, query.idNhom);
        // Without `beforeId`, `placeOf` gives -1 and the slice starts at 0, the newest message.
        // With `beforeId` at index 29, it starts at 30.
        const older = room.messages.slice(placeOf(room.messages, query.beforeId) + 1);
        return { results: older.slice(0, PAGE).map(message => shown(room, message, headers.host)) };
      },
      'POST /zund/api/hrm/chat/messages': ({ body, headers }, user): ReplyTo<typeof app.addMessage> => {
        const room = roomFor(user, body.idNhom);
        const { noiDung = '', file } = body;
        if (!noiDung.trim() && !file) throw new Refusal(400, 'EMPTY', 'Tin nhắn chưa có nội dung');
        const message: Message = {
          id: newId(),
          nguoiGui: user.maNS,
          noiDung,
          picture: file && keep(file),
          created: Date.now(),
        };
        // Has to go to the front, as index 0 is read as the latest message.
        room.messages.unshift(message);
        pushToOthers(room, message);
        return {
          results: part(
            shown(room, message, headers.host),
            'id',
            'nguoiGui',
            'noiDung',
            'file_link',
            'file_type',
          ),
        };
      },
      'GET /zund/api/hrm/chat/read': ({ query }, user) => {
        const room = roomFor(user, query.idNhom);
        // Without `lastId`, everything up to the newest message counts as read. In an empty room
        // the mark stays undefined, and what others write later counts as unread.
        room.read.set(user.maNS, query.lastId ?? room.messages[0]?.id);
      },
      'POST /zund/api/hrm/chat/rooms/one-to-one': ({ body }, { maNS }) => {
        const partner = personOf(String(body.maNS).toUpperCase()).maNS;
        // Opening the same chat again returns the existing room. A new one stays out of the room
        // list until it has a message.
        const held = rooms.all.find(
          ({ name, members }) => !name && members.includes(maNS) && members.includes(partner),
        );
        return { results: { idGroup: (held ?? addRoom('', [maNS, partner])).id } };
      },
      'POST /zund/api/hrm/chat/groups': (
        { body },
        { maNS },
      ): { results: ReplyTo<typeof app.onCreateGroupChat> } => {
        const { members, roomName, file } = body as app.NewGroup;
        // Drops the creator and codes without an account. The creator is then put first, which is
        // the place that makes them Admin in the member list.
        const others = members.split(',').filter(code => code !== maNS && accounts.of(code));
        if (!roomName?.trim() || !others.length)
          throw new Refusal(400, 'GROUP_EMPTY', 'Nhóm cần có tên và ít nhất một thành viên');
        const { id, members: all } = addRoom(roomName.trim(), [maNS, ...others], file && keep(file));
        return { results: all.map(() => ({ idGroup: id })) };
      },
      'POST /zund/api/hrm/chat/groups/quick': ({ body }, { maNS }) => void addRoom(body.roomName, [maNS]),
      'GET /zund/api/hrm/chat/members': (
        { query },
        user,
      ): { results: ReplyTo<typeof app.onGet_members_in_group> } => ({
        results: roomFor(user, query.idNhom).members.map((maNS, index) => {
          // The support contact has no department or unit, so these are optional here and become
          // empty strings.
          const person: Partial<Person> & { hoTen: string } = personOf(maNS);
          const { hoTen, avatarUrl, tenPhongBan, tenDonVi } = person;
          return {
            maNS,
            hoTen,
            avatarUrl,
            tenPhongBan: tenPhongBan ?? '',
            tenDonViCha: tenDonVi ?? '',
            role: index ? 'Member' : 'Admin',
          };
        }),
      }),
    },
  };
};
