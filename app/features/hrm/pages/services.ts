/*
 * Makes the page requests: two reads whose answers hold `results`, and two picture uploads that
 * differ only in their address.
 */
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import { Endpoints } from '../endpoints';
import type { PageRecord } from '../types';
import type { PagePicture } from './actions';

interface Pages {
  results: Told<PageRecord>;
}

export const getManagedPages = () => request<Pages>(Endpoints.HRM_PAGE_MANAGER, 'get');
export const getPage = (query: { maPage: string; status: 'one' }) =>
  request<Pages>(Endpoints.HRM_PAGE_INFO, 'get', query);

/**
 * The file goes out as profile.jpg of type image/jpeg whatever the ending of `image.path`, so a
 * picture in another format would be sent under the wrong type.
 */
const sendPicture = (address: string, { image, pageUser }: PagePicture) =>
  request<{ url: string }>(
    address,
    'post',
    formBody([
      ['file', { uri: image.path, name: 'profile.jpg', type: 'image/jpeg' }],
      ['pageUser', pageUser],
    ]),
  );

export const sendAvatar = (picture: PagePicture) => sendPicture(Endpoints.HRM_PAGE_UPLOAD_AVATAR, picture);
export const sendCover = (picture: PagePicture) => sendPicture(Endpoints.HRM_PAGE_UPLOAD_COVER, picture);
