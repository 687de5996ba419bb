/*
 * Describes the chat's HTTP requests and the shape expected of their responses. The sagas call the
 * functions that read rooms and messages or mark them as read, and merge the results into the
 * store themselves. Finding the room of a chat with one colleague takes several steps: the server
 * is asked first, then the list of rooms and their members are searched, and a room that is found
 * is kept in `roomWith`.
 */
import { Endpoints } from '@/config/endpoints';
import { formBody, type FormFile } from '@/services/formBody';
import { request } from '@/services/request';
import { cancelledWith, responseAs, resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import {
  chatMember,
  chatMessage,
  chatRoom,
  type MessageId,
  type OutgoingMessage,
  PREFIX,
  sentMessage,
} from '../types';
import { roomWith } from './roomWith';
import { toldRoom } from './rules';
import { CHAT_PRIVATE } from './types';

const { readsInBackground, creates } = requestsOf(PREFIX, HrmSlice);

export const getRooms = () => responseAs({ results: [chatRoom] }, request(Endpoints.HRM_CHAT_LIST_ROOM));
/**
 * Without `beforeId` the sagas treat the result as the newest page; with it, as the older messages
 * to append after that one.
 */
export const getMessages = (query: { idNhom: number; beforeId?: MessageId }) =>
  responseAs({ results: [chatMessage] }, request(Endpoints.HRM_CHAT_DETAIL, 'get', query));
export const addMessage = ({ idNhom, noiDung, file }: OutgoingMessage) =>
  responseAs(
    { results: sentMessage },
    request(
      Endpoints.HRM_CHAT_ADD,
      'post',
      formBody([
        ['file', file],
        ['idNhom', idNhom],
        ['typeMessage', CHAT_PRIVATE],
        ['noiDung', noiDung],
      ]),
    ),
  );
/**
 * Nothing is read from the response: once the request succeeds, the saga sets the room's unread
 * count to 0 itself.
 */
export const markRead = (query: { idNhom: number; lastId?: MessageId }) =>
  request<unknown>(Endpoints.HRM_CHAT_READ_CHAT_DETAIL, 'get', query);

const getMembers = (query: { idNhom: number }) =>
  resultsAs([chatMember], request(Endpoints.HRM_CHAT_GET_MEMBERS_IN_GROUP, 'get', query));

interface Partner {
  maNS: string;
  name: string;
}

/** A chat between two bears the other one's name; as others can have the same, its members are looked at. */
async function listedRoom({ maNS, name }: Partner) {
  const { results } = (await getRooms()).data;
  // The name only narrows the search: a room called "Lan " passes for "Lan Anh", and one with a
  // blank name passes for everybody. Members are requested one room at a time, so that the search
  // can stop at the first match.
  for (const { roomID } of results.filter(({ roomName }) => name.startsWith(roomName.trim()))) {
    const members = (await getMembers({ idNhom: roomID })).data;
    // Larger groups can include the colleague too, so a room with three members is skipped.
    if (members.length === 2 && members.some(member => member.maNS === maNS)) return roomID;
  }
  return undefined;
}

/** The room of a chat between two, made if there is none yet. */
export const onCheckGroupChat_One_To_One = readsInBackground(
  'HRM_CHAT_CHECK_GROUP_ONE_TO_ONE',
  ({ maNS, name }: Partner) => {
    const asked = resultsAs(
      null as unknown,
      request(Endpoints.HRM_CHAT_CHECK_GROUP_ONE_TO_ONE, 'post', { maNS }),
    );
    const found = asked.then(async ({ data }) => {
      // `||` also sends a room number of 0 to the search, as well as a bare `true`, for which
      // `toldRoom` returns `undefined`.
      const room = toldRoom(data) || (await listedRoom({ maNS, name }));
      // Only a room that was found is kept, so a failed search doesn't stand in for a later one.
      if (room) roomWith.keep(maNS, room);
      // `data` is `undefined` if neither the response nor the list gave a room.
      return { data: room };
    });
    // `found` is a new promise derived by `then`, so the request itself is handed over along with
    // it.
    return cancelledWith(asked, found);
  },
);

export interface NewGroup {
  /** Codes, joined by ",". */
  members: string;
  roomName: string;
  file?: FormFile;
}

/** The response has one row per member, each with the ID of the new group. */
export const onCreateGroupChat = creates('HRM_CHAT_CREATE_GROUP', ({ members, roomName, file }: NewGroup) =>
  resultsAs(
    [{ idGroup: 0 }],
    request(
      Endpoints.HRM_CHAT_CREATE_GROUP2,
      'post',
      formBody([
        ['file', file],
        ['members', members],
        ['roomName', roomName],
      ]),
    ),
  ),
);

export const onGet_members_in_group = readsInBackground('HRM_CHAT_GET_MEMBERS_IN_GROUP', getMembers);
