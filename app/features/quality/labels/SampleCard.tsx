/*
 * Shows the sample of a session as a card that opens it, or a hint to photograph one first.
 * Without a sample the card is a plain view, so `onOpen` can't be called before there is something
 * to open. The small picture is hidden from screen readers, because the card's own label already
 * says what a tap does.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { LayoutMacShot } from './types';

/** What the labels of a session are compared with. */
export const SampleCard = ({ sample, onOpen }: { sample?: LayoutMacShot; onOpen: () => void }) =>
  sample ? (
    <TouchableOpacity style={styles.card} onPress={onOpen} role="button" aria-label="Xem ảnh mẫu">
      <Image
        source={{ uri: sample.image.uri }}
        style={styles.photo}
        resizeMode="contain"
        resizeMethod="resize"
        aria-hidden
      />
      <View style={styles.facts}>
        <Text style={AppTexts.strong}>Ảnh mẫu</Text>
        <Text style={AppTexts.aside}>{formatDate(sample.time, 'DD/MM/YYYY HH:mm')}</Text>
      </View>
      <Text style={styles.open}>Xem</Text>
    </TouchableOpacity>
  ) : (
    <View style={styles.card}>
      <Text style={AppTexts.body}>Chụp ảnh mẫu trước, rồi chụp từng mác để so với mẫu.</Text>
    </View>
  );

/**
 * `facts` takes the free width and so pushes the word at the end to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    gap: scaleSize(12),
    padding: scaleSize(12),
  },
  photo: { backgroundColor: AppColors.white, height: scaleSize(64), width: scaleSize(96) },
  facts: { flex: 1, gap: scaleSize(4) },
  open: font(15, 'medium600', AppColors.secondary2),
});
