import { Endpoints } from '@/config/endpoints';
import { formBody, type FormFile } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, resultsOf, told } from '@/store/told';

import { HrmSlice } from '../slice';
import { chatMember, chatMessage, chatRoom, type OutgoingMessage, PREFIX } from '../types';
import { CHAT_PRIVATE } from './types';

const { readsAside, adds } = requestsOf(PREFIX, HrmSlice);

export const getRooms = () => told({ results: [chatRoom] }, request(Endpoints.HRM_CHAT_LIST_ROOM));
export const getMessages = (query: { idNhom: number; beforeId?: number }) =>
  told({ results: [chatMessage] }, request(Endpoints.HRM_CHAT_DETAIL, 'get', query));
export const addMessage = ({ idNhom, noiDung, file }: OutgoingMessage) =>
  told(
    { results: chatMessage },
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
export const markRead = (query: { idNhom: number; lastId?: number }) =>
  request<unknown>(Endpoints.HRM_CHAT_READ_CHAT_DETAIL, 'get', query);

/** The room of a chat between two, made if there is none yet. */
export const onCheckGroupChat_One_To_One = readsAside(
  'HRM_CHAT_CHECK_GROUP_ONE_TO_ONE',
  (data: { maNS: string }) =>
    resultsOf(maybe({ idGroup: 0 }), request(Endpoints.HRM_CHAT_CHECK_GROUP_ONE_TO_ONE, 'post', data)),
);

export interface NewGroup {
  /** Codes, joined by ",". */
  members: string;
  roomName: string;
  file?: FormFile;
}

/** Gives the members of the group that was made. */
export const onCreateGroupChat = adds('HRM_CHAT_CREATE_GROUP', ({ members, roomName, file }: NewGroup) =>
  resultsOf(
    [{ idGroup: 0, maNS: '' }],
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

export const onGet_members_in_group = readsAside(
  'HRM_CHAT_GET_MEMBERS_IN_GROUP',
  (query: { idNhom: number }) =>
    resultsOf([chatMember], request(Endpoints.HRM_CHAT_GET_MEMBERS_IN_GROUP, 'get', query)),
);
