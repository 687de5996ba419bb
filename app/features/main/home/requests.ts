import { Endpoints } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { type CalendarInvitee, holiday, invitee } from '../../office/calendar/types';

export const uploadAvatar = (path: string) =>
  told(
    { url: '' },
    request(Endpoints.UPLOAD_AVATAR, 'post', formBody([['file', { uri: path, name: 'profile.jpg' }]])),
  );

/** The newest iOS build, published beside the install page. */
export const getIosBuild = () =>
  told({ iosBuild: 0 }, request(EnvConfig.IOS_VERSION_FILE_URL, 'get', null, { withAuth: false }));

export const getAllInvites = () =>
  told<CalendarInvitee[]>([invitee], request(Endpoints.CALENDAR_ALL_INVITES));

export const getHolidaysAndExcludes = () =>
  told({ holidays: [holiday], excludes: [''] }, request(Endpoints.CALENDAR_HOLIDAYS_AND_EXCLUDES));
