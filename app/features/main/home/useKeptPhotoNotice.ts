import { useEffect } from 'react';

import { dialogs } from '@/notices/dialogs';
import { type PickedBefore, pickedBefore } from '@/platform/filePicker/interrupted';
import { userNow } from '@/store/userNow';

let told: PickedBefore | undefined;

/**
 * If the phone closed the app while the camera was open, the user lands on the home screen: tells them once
 * where to find the photo.
 */
export function useKeptPhotoNotice() {
  useEffect(() => {
    void pickedBefore().then(found => {
      if (!found || found === told || found.target.user !== userNow()) return;
      told = found;
      const screen = found.target.screen ? `“${found.target.screen}”` : 'đang nhập trước đó';
      void dialogs.tell('Ảnh vừa chụp vẫn còn', `Hãy mở lại màn hình ${screen} để lấy lại ảnh.`);
    });
  }, []);
}
