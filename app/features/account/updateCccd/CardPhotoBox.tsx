import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { CardSide } from './types';

interface Props {
  title: string;
  /** Hint on how to take the photo; shown until there is one. */
  text: string;
  /** URL of the photo. */
  image?: string;
  statusAction: CardSide;
  /** Missing where a past update is shown. */
  onAsk?: () => void;
  onShow: () => void;
}

/** The photo of one side of a card, or the place for it. */
export const CardPhotoBox = ({ title, text, image, statusAction, onAsk, onShow }: Props) => (
  <View style={styles.box}>
    <View style={styles.heading}>
      <Text style={AppTexts.strong}>
        {title} <Text style={styles.required}>*</Text>
      </Text>
      {image && onAsk && (
        <Text style={styles.change} onPress={onAsk} role="button" suppressHighlighting>
          Đổi ảnh
        </Text>
      )}
    </View>
    {image ? (
      <TouchableOpacity onPress={onShow} role="button" aria-label={`Xem ${title.toLowerCase()}`}>
        <Image source={{ uri: image }} style={styles.photo} resizeMethod="resize" />
      </TouchableOpacity>
    ) : (
      <TouchableOpacity
        style={[styles.photo, styles.empty]}
        onPress={onAsk}
        disabled={!onAsk}
        role={onAsk && 'button'}
      >
        {onAsk && (
          <>
            <Icon name="camera-outline" size={scaleSize(34)} color={AppColors.secondary2} />
            <Text style={styles.add}>Thêm ảnh mặt {statusAction === 'mat_truoc' ? 'trước' : 'sau'}</Text>
          </>
        )}
        <Text style={styles.hint}>{text}</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { rowGap: scaleSize(8) },
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  required: { color: AppColors.red },
  change: { ...AppTexts.link, margin: -scaleSize(10), padding: scaleSize(10) },
  // As wide for its height as a card is.
  photo: { aspectRatio: 1.586, borderRadius: 8, width: '100%' },
  empty: {
    alignItems: 'center',
    borderColor: AppColors.secondary2,
    borderStyle: 'dashed',
    borderWidth: 1,
    justifyContent: 'center',
    padding: scaleSize(16),
    rowGap: scaleSize(6),
  },
  add: AppTexts.link,
  hint: { ...AppTexts.note, textAlign: 'center' },
});
