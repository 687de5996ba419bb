import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import { Endpoints } from '../endpoints';
import type { ChatMemberItem, ChatRoomItem, HrmChatMessage, OutgoingMessage } from '../types';
import type { GroupMember, NewGroup, OneToOne } from './actions';
import { CHAT_PRIVATE } from './types';

export const getRooms = (query?: object) =>
  request<{ results: Told<ChatRoomItem> }>(Endpoints.HRM_CHAT_LIST_ROOM, 'get', query);
export const getMessages = (query: { idNhom: number; beforeId?: number }) =>
  request<{ results: Told<HrmChatMessage> }>(Endpoints.HRM_CHAT_DETAIL, 'get', query);
export const addMessage = ({ idNhom, noiDung, file }: OutgoingMessage) =>
  request<{ results: HrmChatMessage }>(
    Endpoints.HRM_CHAT_ADD,
    'post',
    formBody([
      ['file', file],
      ['idNhom', idNhom],
      ['typeMessage', CHAT_PRIVATE],
      ['noiDung', noiDung],
    ]),
  );
export const findOneToOne = (data: { maNS: string }) =>
  request<{ results: OneToOne }>(Endpoints.HRM_CHAT_CHECK_GROUP_ONE_TO_ONE, 'post', data);
export const markRead = (query: { idNhom: number; lastId?: number }) =>
  request<{ results: unknown }>(Endpoints.HRM_CHAT_READ_CHAT_DETAIL, 'get', query);
export const createGroup = ({ members, roomName, file }: NewGroup) =>
  request<{ results: Told<GroupMember> }>(
    Endpoints.HRM_CHAT_CREATE_GROUP2,
    'post',
    formBody([
      ['file', file],
      ['members', members],
      ['roomName', roomName],
    ]),
  );
export const createQuickGroup = (data: { status: string; roomName: string }) =>
  request<{ results: unknown }>(Endpoints.HRM_CHAT_CREATE_GROUP_QUICK, 'post', data);
export const getMembers = (query: { idNhom: number }) =>
  request<{ results: Told<ChatMemberItem> }>(Endpoints.HRM_CHAT_GET_MEMBERS_IN_GROUP, 'get', query);
