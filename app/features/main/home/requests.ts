import { Endpoints } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

import { type CalendarInvitee, holiday, invitee } from '../../office/calendar/types';

export const uploadAvatar = (path: string) =>
  responseAs(
    { url: '' },
    request(Endpoints.UPLOAD_AVATAR, 'post', formBody([['file', { uri: path, name: 'profile.jpg' }]])),
  );

/** The newest iOS build, published beside the install page. */
export const getIosBuild = () =>
  responseAs({ iosBuild: 0 }, request(EnvConfig.IOS_VERSION_FILE_URL, 'get', null, { withAuth: false }));

export const getAllInvites = () =>
  responseAs<CalendarInvitee[]>([invitee], request(Endpoints.CALENDAR_ALL_INVITES));

export const getHolidaysAndExcludes = () =>
  responseAs({ holidays: [holiday], excludes: [''] }, request(Endpoints.CALENDAR_HOLIDAYS_AND_EXCLUDES));
