import type { PhotoSize } from '@/platform/filePicker';

/** Size and quality of photos taken at the gate. */
export const PHOTO: PhotoSize = { side: 1336, height: 768, quality: 0.8 };
