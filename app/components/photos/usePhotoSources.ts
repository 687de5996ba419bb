import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { recordOf } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { screenName } from '@/notices/senders';
import {
  chooseDocuments,
  choosePhotos,
  chooseVideos,
  type PhotoSize,
  type PickedFile,
  takeBack,
  takePhoto,
  takeVideo,
} from '@/platform/filePicker';
import {
  forgetPicked,
  type PhotoTarget,
  type PickedBefore,
  pickedBefore,
  pickFor,
} from '@/platform/filePicker/interrupted';
import { userNow } from '@/store/userNow';
import type { RecordId } from '@/utils/recordId';
import { toComparable } from '@/utils/toComparable';

import type { ChoiceEntry } from '../layers/ChoiceSheet';

interface Options {
  /** What the photos belong to, if not to the record of the screen. */
  about?: RecordId;
  /** How many there are already, and how many there may be. */
  held: number;
  limit: number;
  size?: PhotoSize;
  /** PDF and office files can be picked too. */
  documents?: boolean;
  videos?: boolean;
  /** Videos can be taken on the spot, too. */
  films?: boolean;
  onPicked: (files: PickedFile[]) => void;
}

/** In bytes. */
const LARGEST_VIDEO = 100 * 1024 * 1024;

/** Leaves out videos that are too large to upload, and informs the user. */
async function smallVideos(asked: Promise<PickedFile[]>) {
  const videos = await asked;
  const small = videos.filter(({ size = 0 }) => size <= LARGEST_VIDEO);
  if (small.length < videos.length)
    AppGlobals.showToast({ type: 'error', text1: 'Chỉ chọn được file < 100 Mb, vui lòng chọn video khác' });
  return small;
}

/**
 * Recovers a photo that the user was taking for this record when the phone killed the app. The user decides
 * which field gets it.
 */
function usePickedBefore(about: RecordId) {
  const route = use(NavigationRouteContext);
  const targetNow = (): PhotoTarget | undefined => {
    const user = userNow();
    if (!route || !user) return undefined;
    const { name, params } = route;
    return { user, record: toComparable([name, about ?? recordOf(name, params)]), screen: screenName(route) };
  };
  const [picked, setPicked] = useState<string>();
  const offer = useEffectEvent((found: PickedBefore) => {
    const target = targetNow();
    if (found.target.user !== target?.user || found.target.record !== target.record) return;
    setPicked(found.uri);
    AppGlobals.showToast({ type: 'info', text1: 'Ảnh vừa chụp vẫn còn: bấm thêm ảnh để lấy lại' });
  });
  useEffect(() => void pickedBefore().then(found => found && offer(found)), []);
  const forget = () => {
    forgetPicked();
    setPicked(undefined);
  };
  return { targetNow, picked, forget };
}

/**
 * Ways to add photos, as entries of a `ChoiceSheet`. The files go to the `onPicked` from the moment when the
 * entry was pressed, as the user may have gone on to another row before a photo is ready.
 */
export function usePhotoSources({ about, held, limit, size, documents, videos, films, onPicked }: Options) {
  const [busy, setBusy] = useState(false);
  const before = usePickedBefore(about);

  const pickBy = (ask: () => Promise<PickedFile[]>) => async () => {
    setBusy(true);
    try {
      const picked = await pickFor(before.targetNow(), ask);
      if (held + picked.length > limit)
        AppGlobals.showToast({
          type: 'error',
          text1: `Chỉ được chọn tối đa ${limit} file, muốn thay đổi hãy xóa những file cũ`,
        });
      else if (picked.length) onPicked(picked);
    } finally {
      setBusy(false);
    }
  };
  const takeNew = pickBy(() => takePhoto(size));
  const entries: ChoiceEntry[] = [
    { icon: 'camera-outline', text: 'Chụp ảnh', onPress: takeNew },
    {
      icon: 'images-outline',
      text: 'Chọn từ thư viện',
      onPress: pickBy(() => choosePhotos(limit - held, size)),
    },
  ];
  if (videos)
    entries.push({
      icon: 'videocam-outline',
      text: 'Chọn video',
      onPress: pickBy(() => smallVideos(chooseVideos(limit - held))),
    });
  if (films)
    entries.push({
      icon: 'film-outline',
      text: 'Quay video',
      onPress: pickBy(() => smallVideos(takeVideo())),
    });
  if (documents)
    entries.push({
      icon: 'document-outline',
      text: 'Chọn tài liệu',
      onPress: pickBy(() => chooseDocuments({ multiple: limit - held > 1, pictures: true })),
    });
  const { picked: left } = before;
  /** Once there is a photo, used or new, the recovered one isn't offered again. */
  const pickInstead = (ask: () => Promise<PickedFile[]>) =>
    pickBy(async () => {
      const files = await ask();
      if (files.length) before.forget();
      return files;
    });
  const takeLeft = left && pickInstead(() => takeBack(left, size));
  if (takeLeft) entries.push({ icon: 'refresh-outline', text: 'Lấy lại ảnh vừa chụp', onPress: takeLeft });

  /**
   * For buttons that open the camera at once. Asks before using a recovered photo, as it may show another
   * garment.
   */
  const openCamera = async () => {
    // Another field on the screen may have used the photo meanwhile.
    if (!takeLeft || !(await pickedBefore())) return takeNew();
    const question = 'Dùng ảnh đã chụp trước khi ứng dụng bị đóng, hay chụp ảnh mới?';
    const isWanted = await dialogs.ask('', question, ['Dùng ảnh đó', 'Chụp ảnh mới'], 'info');
    await (isWanted ? takeLeft() : pickInstead(() => takePhoto(size))());
  };
  return { entries, openCamera, busy };
}
