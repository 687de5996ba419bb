/*
 * Draws a document as a card and supplies kindName, which the detail view uses too, so both name a
 * source alike. The whole card is one button with a single label for screen readers, joined from
 * the kind and title, TacVu and the sender, with empty parts left out.
 */
import { StyleSheet, Text, type TextStyle, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import { replaceVanPhongSo } from '@/utils/shorteners';

import type { VPSDocumentItem } from './types';

/**
 * Looked up by ID_Nguon. An ID without an entry, such as 5, gets otherKind.
 */
const kinds: Record<number, TextStyle> = {
  1: { backgroundColor: AppColors.deepAccent },
  2: { backgroundColor: AppColors.heart },
  3: { backgroundColor: AppColors.secondary2 },
  4: { backgroundColor: AppColors.green },
};
/**
 * Sets a text colour of its own to suit the white background. It comes after styles.kind in the
 * card's style array, so this colour wins.
 */
const otherKind: TextStyle = { backgroundColor: AppColors.white, color: AppColors.deepGrey };

/** "VB ĐẾN" */
export const kindName = ({ TenNguon }: Pick<VPSDocumentItem, 'TenNguon'>) =>
  replaceVanPhongSo(TenNguon).toUpperCase();

/**
 * Label and value are nested in one Text, so they wrap together and share the limit of two lines.
 * A null or missing value leaves just the label.
 */
const Field = ({ label, value }: { label: string; value?: string | null }) => (
  <Text style={[AppTexts.note, styles.field]} numberOfLines={2}>
    <Text style={styles.label}>{label}: </Text>
    {value}
  </Text>
);

/** A document of the digital office in a list. */
export const DocumentCard = ({ item, onPress }: { item: VPSDocumentItem; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.card}
    onPress={onPress}
    role="button"
    aria-label={[
      phrase`${kindName(item)}: ${item.TenVanBan}`,
      item.TacVu,
      [item.NhanVienGui, item.BoPhanGui].filter(Boolean).join(', '),
    ]
      .filter(Boolean)
      .join('. ')}
  >
    <Text style={styles.title} numberOfLines={3}>
      {item.TenVanBan.toUpperCase()}
    </Text>
    <View style={styles.line}>
      <Field label="Loại" value={item.LoaiVanBan} />
      <Text style={styles.step}>{item.TacVu}</Text>
    </View>
    <Field label="BP gửi" value={item.BoPhanGui} />
    <View style={styles.line}>
      <Field label="Người gửi" value={item.NhanVienGui} />
      <Text style={[styles.kind, kinds[item.ID_Nguon] ?? otherKind]}>{kindName(item)}</Text>
    </View>
  </TouchableOpacity>
);

/**
 * The badge in kind never shrinks, so in a narrow row the field beside it gives way. Its overflow
 * is hidden because iOS otherwise doesn't clip a text's background to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.grey,
    borderRadius: 4,
    borderWidth: 0.3,
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.23)',
    gap: scaleSize(5),
    marginHorizontal: scaleSize(10),
    padding: scaleSize(10),
  },
  title: AppTexts.heading,
  line: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  field: { flexGrow: 1, flexShrink: 1 },
  label: font(12, 'bold', AppColors.deepGrey),
  step: { ...font(13, 'italic', AppColors.blackMVA), flexShrink: 1 },
  kind: {
    ...AppTexts.badge,
    borderRadius: 2,
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: scaleSize(5),
    paddingVertical: scaleSize(2),
  },
});
