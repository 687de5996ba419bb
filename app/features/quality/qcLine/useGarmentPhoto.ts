import { usePhotoSources } from '@/components/photos/usePhotoSources';
import type { PickedFile } from '@/platform/filePicker';

/** Opens the camera at once: an inspector has no use for old pictures. */
export function useGarmentPhoto(onTaken: (photo: PickedFile) => void) {
  const { openCamera, busy } = usePhotoSources({
    held: 0,
    limit: 1,
    size: { side: 800, quality: 0.6 },
    onPicked: ([photo]) => onTaken(photo),
  });
  return { takePhoto: openCamera, busy };
}
