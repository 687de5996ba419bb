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

/** The server writes "NULL" for a person without a picture. */
export function getAvatarSource(path: string | null | undefined): ImageSourcePropType {
  return path && asText(path).toUpperCase() !== 'NULL' ? { uri: fileUrl(path) } : AppImages.userIcon;
}
