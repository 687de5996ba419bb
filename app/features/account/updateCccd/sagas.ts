/*
 * Checks a cropped photo in the background: recognises its text, then lets `validateCardPhoto`
 * judge it.
 */
import { recognizeText } from '@/platform/textRecognition';
import { Failure } from '@/services/normalizeError';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { backgroundWorker, invokeCallback } from '@/store/workers';

import * as actions from './actions';
import { validateCardPhoto } from './card';
import { UpdateCCCDSlice } from './slice';

export const UpdateCCCDSagas: WatcherList = [
  latest(
    actions.onCheckImageCCCD,
    // No loading overlay: the cropper stays open meanwhile and shows its own loading indicator.
    backgroundWorker(UpdateCCCDSlice, function* ({ data: { uri, side, cccd }, onSuccess }) {
      // A failed recognition becomes undefined, so that it ends in the same readable message as an
      // empty result.
      const recognized = yield* call(() => recognizeText(uri).catch(() => undefined));
      // Throwing skips the callback. That matters because the callback's undefined means an
      // accepted photo, not an unreadable one.
      if (!recognized) throw new Failure('CẢNH BÁO', 'Không đọc được ảnh này, hãy chụp lại!');
      invokeCallback(onSuccess, validateCardPhoto(side, recognized.text, cccd));
    }),
  ),
];
