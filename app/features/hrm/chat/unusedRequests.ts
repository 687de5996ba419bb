/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { AppStore } from '@/store/AppStore';
import { requestsOf } from '@/store/requests';
import { phrase } from '@/utils/phrase';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';

const { creates } = requestsOf(PREFIX, HrmSlice);

/** A group that bears the user's name behind its own. */
export const onCreateGroupChat_quick = creates(
  'HRM_CHAT_CREATE_GROUP_QUICK',
  ({ status, roomName }: { status: string; roomName: string }) => {
    const { hoDem, ten } = AppStore.getState().AuthReducer.user ?? {};
    return request<void>(Endpoints.HRM_CHAT_CREATE_GROUP_QUICK, 'post', {
      status,
      roomName: phrase`${roomName} ${hoDem} ${ten}`,
    });
  },
);
