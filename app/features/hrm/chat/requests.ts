import { Endpoints } from '@/config/endpoints';
import { formBody, type FormFile } from '@/services/formBody';
import { request } from '@/services/request';
import { AppStore } from '@/store/AppStore';
import { requestsOf } from '@/store/requests';
import { isRecord, likeSample, maybe, resultsOf, told, toldBy } from '@/store/told';
import { phrase } from '@/utils/phrase';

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
import { CHAT_PRIVATE } from './types';

const { readsAside, adds } = requestsOf(PREFIX, HrmSlice);

export const getRooms = () => told({ results: [chatRoom] }, request(Endpoints.HRM_CHAT_LIST_ROOM));
export const getMessages = (query: { idNhom: number; beforeId?: MessageId }) =>
  told({ results: [chatMessage] }, request(Endpoints.HRM_CHAT_DETAIL, 'get', query));
export const addMessage = ({ idNhom, noiDung, file }: OutgoingMessage) =>
  told(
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
export const markRead = (query: { idNhom: number; lastId?: MessageId }) =>
  request<unknown>(Endpoints.HRM_CHAT_READ_CHAT_DETAIL, 'get', query);

/** A room's number goes by several names. */
const roomIds = { idGroup: maybe(0), roomID: maybe(0), idNhom: maybe(0) };

/** The room of a chat between two, made if there is none yet. It comes alone, or as a list like that of a new group. */
export const onCheckGroupChat_One_To_One = readsAside(
  'HRM_CHAT_CHECK_GROUP_ONE_TO_ONE',
  (data: { maNS: string }) =>
    toldBy(
      reply => {
        const [room] = [likeSample({ results: null as unknown }, reply).results].flat();
        if (!isRecord(room)) return likeSample(maybe(0), room);
        const { idGroup, roomID, idNhom } = likeSample(roomIds, room);
        return idGroup ?? roomID ?? idNhom;
      },
      request(Endpoints.HRM_CHAT_CHECK_GROUP_ONE_TO_ONE, 'post', data),
    ),
);

export interface NewGroup {
  /** Codes, joined by ",". */
  members: string;
  roomName: string;
  file?: FormFile;
}

/** Gives the members of the group that was made, each with its number. */
export const onCreateGroupChat = adds('HRM_CHAT_CREATE_GROUP', ({ members, roomName, file }: NewGroup) =>
  resultsOf(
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

/** A group that bears the user's name behind its own. */
export const onCreateGroupChat_quick = adds(
  'HRM_CHAT_CREATE_GROUP_QUICK',
  ({ status, roomName }: { status: string; roomName: string }) => {
    const { hoDem, ten } = AppStore.getState().AuthReducer.user ?? {};
    return request<void>(Endpoints.HRM_CHAT_CREATE_GROUP_QUICK, 'post', {
      status,
      roomName: phrase`${roomName} ${hoDem} ${ten}`,
    });
  },
);

export const onGet_members_in_group = readsAside(
  'HRM_CHAT_GET_MEMBERS_IN_GROUP',
  (query: { idNhom: number }) =>
    resultsOf([chatMember], request(Endpoints.HRM_CHAT_GET_MEMBERS_IN_GROUP, 'get', query)),
);
