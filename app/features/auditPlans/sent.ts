import { base64Of } from '@/platform/files';
import type { Photo } from '@/utils/photos';

/** The content of a row's new photo, the last one where it was taken more than once. */
export const photoData = (photos: readonly Photo[]) => base64Of(photos.at(-1)!.uri);
