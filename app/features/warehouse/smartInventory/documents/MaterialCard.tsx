import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { VatTu } from '../types';

type Line = string | undefined;

interface CardProps {
  /** Lines in bold, above the others. Empty lines are left out. */
  strong: Line[];
  texts: Line[];
  /** Background colour, which also decides about the text colour. */
  tone?: 'white' | 'blue' | 'chosen';
  onPress?: () => void;
}

/** Card for a material that a bill or note requests, in the horizontal list of its lines. */
export function MaterialCard({ strong, texts, tone = 'white', onPress }: CardProps) {
  const { card, letters } = tones[tone];
  const lines = [
    ...strong.map(text => ({ text, look: styles.strong })),
    ...texts.map(text => ({ text, look: styles.text })),
  ];
  return (
    <TouchableOpacity
      style={[styles.card, card]}
      activeOpacity={0.7}
      onPress={onPress}
      disabled={!onPress}
      role={onPress && 'button'}
      aria-selected={tone === 'chosen' || undefined}
    >
      {lines.map(
        ({ text, look }, index) =>
          !!text && (
            <Text key={index} style={[look, letters]} numberOfLines={1}>
              {text}
            </Text>
          ),
      )}
    </TouchableOpacity>
  );
}

interface RequestProps extends VatTu {
  tenCo_VatTu: string;
  /** Requested quantity. */
  soLuong_YeuCauCap: number;
  /** Quantity of all rolls issued so far. */
  soLuong_XuatTheoCuon: number;
  onPress: () => void;
}

/** The material line of a supply bill or an issue order. */
export const MaterialRequestItem = ({
  maHang,
  tenChungLoaiVatTu,
  tenMau_VatTu,
  tenCo_VatTu,
  soLuong_YeuCauCap,
  soLuong_XuatTheoCuon,
  onPress,
}: RequestProps) => (
  <MaterialCard
    strong={[maHang]}
    texts={[
      tenChungLoaiVatTu,
      tenMau_VatTu,
      tenCo_VatTu,
      `Yêu cầu: ${formatNumber(soLuong_YeuCauCap)}`,
      `Thực xuất: ${formatNumber(soLuong_XuatTheoCuon)}`,
    ]}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  card: {
    borderRadius: scaleSize(6),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
    minHeight: scaleSize(90),
    minWidth: scaleSize(130),
    maxWidth: scaleSize(220),
    padding: scaleSize(10),
  },
  strong: AppTexts.rowTitle,
  text: { ...AppTexts.fine, lineHeight: scaleSize(18) },
});

const tones = {
  white: StyleSheet.create({ card: { backgroundColor: AppColors.white }, letters: {} }),
  blue: StyleSheet.create({
    card: { backgroundColor: AppColors.secondary2 },
    letters: { color: AppColors.white },
  }),
  chosen: StyleSheet.create({
    card: { backgroundColor: AppColors.deepAccent },
    letters: { color: AppColors.white },
  }),
};
