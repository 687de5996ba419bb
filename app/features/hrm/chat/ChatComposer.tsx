import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { GrowingInput } from '@/components/inputs/GrowingInput';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { PhotoField } from '@/components/photos/PhotoField';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import type { PickedFile } from '@/platform/filePicker';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { useDraft } from './drafts';
import { isBlank, withTyped } from './rules';

const MOST_PHOTOS = 10;

/** Where messages are written. It is empty as soon as they go out, so that the next one can be typed. */
export function ChatComposer({ room }: { room: number }) {
  const { draft, change, send } = useDraft(room);
  const { text, photos } = draft;
  const [choosing, setChoosing] = useState(false);
  const changePhotos = (next: (held: PickedFile[]) => PickedFile[]) =>
    change(now => ({ ...now, photos: next(now.photos) }));
  const { entries, busy } = usePhotoSources({
    held: photos.length,
    limit: MOST_PHOTOS,
    onPicked: picked => changePhotos(held => [...held, ...picked]),
  });
  const isEmpty = isBlank(draft);
  return (
    <View style={styles.bar}>
      {photos.length > 0 && (
        <PhotoField
          photos={photos}
          onChange={next => changePhotos(held => next(held) as PickedFile[])}
          limit={MOST_PHOTOS}
        />
      )}
      <View style={styles.line}>
        <TouchableOpacity
          style={styles.button}
          onPress={() => setChoosing(true)}
          disabled={busy}
          role="button"
          aria-label="Gửi ảnh"
          aria-busy={busy}
        >
          <Icon
            name="image-outline"
            size={scaleSize(26)}
            color={busy ? AppColors.lightGrey : AppColors.secondary2}
          />
        </TouchableOpacity>
        <GrowingInput
          style={styles.input}
          value={text}
          onChangeText={typed => change(now => withTyped(now, typed))}
          placeholder="Nhập tin nhắn"
        />
        <TouchableOpacity
          style={styles.button}
          onPress={send}
          disabled={isEmpty}
          role="button"
          aria-label="Gửi"
          aria-disabled={isEmpty}
        >
          <Icon
            name="send"
            size={scaleSize(24)}
            color={isEmpty ? AppColors.lightGrey : AppColors.secondary2}
          />
        </TouchableOpacity>
      </View>
      <ChoiceSheet visible={choosing} onClose={() => setChoosing(false)} entries={entries} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)',
    gap: scaleSize(6),
    padding: scaleSize(6),
  },
  line: { alignItems: 'flex-end', flexDirection: 'row', gap: scaleSize(4) },
  button: { alignItems: 'center', height: scaleSize(42), justifyContent: 'center', width: scaleSize(42) },
  input: {
    ...AppTexts.body,
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(21),
    flex: 1,
    maxHeight: scaleSize(120),
    minHeight: scaleSize(42),
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(11),
  },
});
