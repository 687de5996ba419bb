import { main } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';

import type { CalendarInvitee, HolidayItem } from '../../office/calendar/types';

export const Endpoints = {
  UPLOAD_AVATAR: main('profile/avatar'),
  CALENDAR_ALL_INVITES: main('calendar/invites'),
  CALENDAR_HOLIDAYS_AND_EXCLUDES: main('calendar/holidays-and-excludes'),
};

export function uploadAvatar(path: string) {
  const body = formBody([['file', { uri: path, name: 'profile.jpg' }]]);
  return request<{ url: string }>(Endpoints.UPLOAD_AVATAR, 'post', body);
}

/** The newest iOS build, published beside the install page. */
export const getIosBuild = () =>
  request<{ iosBuild?: number | string }>(EnvConfig.IOS_VERSION_FILE_URL, 'get', null, false);

export const getAllInvites = () => request<CalendarInvitee[] | null>(Endpoints.CALENDAR_ALL_INVITES);

export const getHolidaysAndExcludes = () =>
  request<{ holidays: HolidayItem[]; excludes: string[] }>(Endpoints.CALENDAR_HOLIDAYS_AND_EXCLUDES);
