import type { PhotoSize } from '@/platform/filePicker';

/** Of what is photographed at the gate. */
export const PHOTO: PhotoSize = { side: 1336, height: 768, quality: 0.8 };
