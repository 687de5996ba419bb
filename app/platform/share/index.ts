import { Platform, Share } from 'react-native';

export interface SharedLink {
  title: string;
  message: string;
  url: string;
}

/** Opens the phone's share sheet; closing it is no failure. */
export function shareLink({ title, message, url }: SharedLink) {
  // Android shares the message alone.
  const text = Platform.OS === 'android' ? `${message}\n${url}` : message;
  Share.share({ title, message: text, url }).catch(() => {});
}
