import { useState } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import type { CroppedPhoto, PickedFile } from '@/platform/filePicker';
import dayjs from '@/utils/dates';
import { randomID } from '@/utils/ids';

import { onCheckImageLayoutMac } from './requests';
import type { LayoutMacShot } from './types';

/** Photos aren't scaled down, as small print would become unreadable. */
const WHOLE = { side: Infinity, quality: 1 };

/** Takes a photo, lets the user crop it, and reads the text on it. */
export function useCapture(onRead: (shot: LayoutMacShot, isSample: boolean) => void) {
  const [taken, setTaken] = useState<{ photo: PickedFile; isSample: boolean }>();
  const ask = useLoadOnDemand(taken);
  const take = (isSample: boolean) => ({
    held: 0,
    limit: 1,
    size: WHOLE,
    onPicked: ([photo]: PickedFile[]) => setTaken({ photo, isSample }),
  });
  const ofSample = usePhotoSources(take(true));
  const ofLabel = usePhotoSources(take(false));

  /** A photo whose text can't be read now stays in the cropper, to be sent again. */
  const read = async (image: CroppedPhoto) => {
    await ask(
      onCheckImageLayoutMac({ file: image }, text => {
        setTaken(undefined);
        onRead({ id: randomID(), image, text, time: dayjs().toISOString() }, taken!.isSample);
      }),
    );
  };
  return {
    sampleSources: ofSample.entries,
    /** Labels come from the camera, one after another. */
    takeLabel: ofLabel.openCamera,
    busy: ofSample.busy || ofLabel.busy,
    taken,
    read,
    giveUp: () => setTaken(undefined),
  };
}
