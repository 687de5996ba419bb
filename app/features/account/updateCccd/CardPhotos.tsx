/*
 * Takes the photos of a card's two sides and has each checked against the scanned number before
 * the parent gets it. A press on a box opens the choice of sources, the picked photo goes to the
 * cropper, and the cropped one is sent to be checked. Accepted photos live with the parent; only
 * the steps on the way there are kept here.
 */
import { useState } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import { dialogs } from '@/notices/dialogs';
import type { CroppedPhoto, PickedFile } from '@/platform/filePicker';

import { onCheckImageCCCD } from './actions';
import { CardPhotoBox } from './CardPhotoBox';
import type { CardSide } from './types';

interface Props {
  /** Scanned number, which must be on both sides; missing before the scan. */
  cccd?: string;
  photos: Partial<Record<CardSide, PickedFile>>;
  /** `photo` is `undefined` if the new photo of that side was rejected. */
  onChange: (side: CardSide, photo: PickedFile | undefined) => void;
}

/** Photos of both sides of a card, each compared with what was scanned. */
export function CardPhotos({ cccd = '', photos, onChange }: Props) {
  const ask = useLoadOnDemand();
  /** The side the next photo is for. */
  const [side, setSide] = useState<CardSide>('mat_truoc');
  const [choosing, setChoosing] = useState(false);
  // The side is stored with the photo, so the check's result goes to the side the photo was picked
  // for.
  const [cropping, setCropping] = useState<{ photo: PickedFile; side: CardSide }>();
  const [shown, setShown] = useState<FileMedia | null>(null);
  const { entries } = usePhotoSources({
    held: 0,
    limit: 1,
    size: { side: 2400, quality: 0.9 },
    onPicked: ([photo]) => setCropping({ photo, side }),
  });

  const askForPhoto = (wanted: CardSide) => {
    // Without a scanned number there is nothing to compare a photo with, so none is asked for.
    if (!cccd) return void dialogs.tell('CẢNH BÁO', 'Cần phải scan QR trên thẻ CCCC trước', 'warning');
    setSide(wanted);
    setChoosing(true);
  };
  const checkCardPhoto = async (photo: CroppedPhoto) => {
    const { side: of } = cropping!;
    // A refusal also clears the photo that side had before, so the parent holds none for it until
    // another is accepted.
    const checked = (refusal?: string) => {
      onChange(of, refusal ? undefined : photo);
      if (refusal) void dialogs.tell('CẢNH BÁO', refusal, 'warning');
    };
    // The cropper closes once the check has ended with a result; on `undefined` it stays open with
    // its photo.
    const ended = await ask(onCheckImageCCCD({ uri: photo.uri, side: of, cccd }, checked));
    if (ended !== undefined) setCropping(undefined);
  };

  const cancel = () => {
    // Cancels the check of the photo, if it is still running.
    void ask(undefined);
    setCropping(undefined);
  };

  // `onShow` may rely on the photo being there, as `CardPhotoBox` offers it only when it has an
  // image.
  const box = (of: CardSide, title: string) => (
    <CardPhotoBox
      title={title}
      text="Chụp rõ nét, cắt sát viền thẻ"
      image={photos[of]?.uri}
      statusAction={of}
      onAsk={() => askForPhoto(of)}
      onShow={() => setShown({ uri: photos[of]!.uri, type: 'image' })}
    />
  );
  return (
    <>
      {box('mat_truoc', 'Ảnh mặt trước')}
      {box('mat_sau', 'Ảnh mặt sau')}
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Ảnh thẻ CCCD"
        entries={entries}
      />
      <PhotoCropper photo={cropping?.photo} quality={0.5} onCropped={checkCardPhoto} onCancel={cancel} />
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </>
  );
}
