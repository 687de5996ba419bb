import type { FormFile } from '@/services/formBody';

import type { PostFile } from './types';

/** A picked file for a form. One that the server holds already is named by its address: that tells to keep it. */
export const uploadFile = ({ uri, mime, name }: Pick<PostFile, 'uri' | 'mime' | 'name'>): FormFile => ({
  uri,
  type: mime,
  name: /^https?:/i.test(uri) ? uri : name,
});
