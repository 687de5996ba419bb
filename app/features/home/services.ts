import { main } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { filePart } from '@/platform/files';
import { request } from '@/services/request';

export const Endpoints = {
  UPLOAD_AVATAR: main('profile/avatar'),
  EPAY_URL: main('salary/epay'),
};

export async function uploadAvatar(path: string) {
  const body = new FormData();
  body.append('file', await filePart(path, 'profile.jpg', 'image/jpeg'));
  return request<{ url: string }>(Endpoints.UPLOAD_AVATAR, 'post', body, true, {
    'Content-Type': 'multipart/form-data',
  });
}

export const getEpayUrl = () => request<{ url: string }>(Endpoints.EPAY_URL);

/** The newest iOS build, published beside the install page. */
export const getIosBuild = () =>
  request<{ iosBuild?: number | string }>(EnvConfig.IOS_VERSION_FILE_URL, 'get', null, false);
