import type { ImageSourcePropType } from 'react-native';

import { AppImages } from '@/config/AppImages';
import { EnvConfig } from '@/config/EnvConfig';

import { asText } from './common';

/** The address of a file the server names by its path; whole, local and data addresses stay as they are. */
export function fileUrl(named: string | null | undefined): string {
  const path = asText(named);
  if (/^(https?|file|content|blob|data):/i.test(path)) return path;
  const onServer = path.replace(/^\/+/, '');
  return `${EnvConfig.IP_SERVER}${onServer.startsWith('office_files/') ? '' : 'office_files/'}${onServer}`;
}

/** The server writes "NULL" for who has no picture. */
const pictureOr = (path: string | null | undefined, own: ImageSourcePropType): ImageSourcePropType =>
  path && asText(path).toUpperCase() !== 'NULL' ? { uri: fileUrl(path) } : own;

export const getAvatarSource = (path: string | null | undefined) => pictureOr(path, AppImages.userIcon);
/** The wide picture on top of a profile or page. */
export const getCoverSource = (path: string | null | undefined) => pictureOr(path, AppImages.coverImage);
