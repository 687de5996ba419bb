import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/components/hooks/useFontScale';
import { Icon } from '@/components/icons/Icon';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { PackingListItem, TheKhoCuonItem, VatTu } from '../types';

interface RowProps {
  onPress?: () => void;
  /** Element at the far left, such as a check box. */
  renderLeftItem?: () => ReactNode;
  /** Further buttons, at the right end. */
  renderBottomRight?: () => ReactNode;
}

interface Props extends RowProps, Partial<VatTu> {
  roll_No?: string;
  lot_No?: string;
  ma_ViTriKho?: string;
  quantity?: number;
  corner: string;
  /** Text for what the colour of the corner means. */
  state?: string;
  boldItem?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Quantity of a roll, in a font size that fits the whole number: a truncated one would be wrong. */
export function QuantityCircle({ value }: { value?: number }) {
  const text = String(formatNumber(value ?? 0) || '0');
  return (
    <View style={styles.circle}>
      <WholeText style={font(Math.min(13, 68 / text.length), 'bold', AppColors.deepPink)} numberOfLines={1}>
        {text}
      </WholeText>
    </View>
  );
}

function Mark({ icon, text }: { icon: string; text?: string }) {
  const hasLargeText = useHasLargeText();
  return (
    <Text style={[styles.mark, hasLargeText && styles.asWide]} numberOfLines={1} adjustsFontSizeToFit>
      <Icon name={icon} size={scaleSize(13)} color={AppColors.primary} /> {text}
    </Text>
  );
}

/** Fabric roll in a list: its location, quantity and material. */
const RollRow = ({ quantity, corner, state, boldItem, style, ...roll }: Props) => (
  <View style={[styles.card, style]}>
    <TouchableOpacity
      style={styles.roll}
      activeOpacity={0.7}
      onPress={roll.onPress}
      disabled={!roll.onPress}
      role={roll.onPress && 'button'}
    >
      {roll.renderLeftItem?.()}
      {!!roll.ma_ViTriKho && (
        <View style={styles.strip}>
          <Text style={styles.location} numberOfLines={1}>
            {roll.ma_ViTriKho}
          </Text>
        </View>
      )}
      <QuantityCircle value={quantity} />
      <View style={commonStyles.flex}>
        <View style={styles.marks}>
          <Mark icon="document-text-outline" text={roll.roll_No} />
          <Mark icon="color-fill-outline" text={roll.lot_No} />
        </View>
        <View style={styles.items}>
          <Text style={[styles.detail, styles.code, boldItem && styles.item]} numberOfLines={1}>
            {roll.maHang}
          </Text>
          {state && <Text style={[styles.detail, styles.state]}>{state}</Text>}
        </View>
        <Text style={styles.detail} numberOfLines={1}>
          {roll.tenChungLoaiVatTu}
        </Text>
        <Text style={styles.detail} numberOfLines={1}>
          {roll.tenMau_VatTu}
        </Text>
      </View>
    </TouchableOpacity>
    {/* Not inside the row's own button, as buttons can't be nested. */}
    {roll.renderBottomRight && <View style={styles.end}>{roll.renderBottomRight()}</View>}
    <View style={[styles.corner, { borderTopColor: corner }]} />
  </View>
);

/** Stock card of a roll. To show another quantity in the circle, pass it as `soLuong_Ton`. */
export const TheKhoCuonRow = ({
  soLuong_Ton,
  ...roll
}: Partial<TheKhoCuonItem> & RowProps & { style?: StyleProp<ViewStyle> }) => (
  <RollRow {...roll} quantity={soLuong_Ton} corner={AppColors.success} boldItem />
);

const inspected = { corner: AppColors.orange, state: 'Đã giám định' };
const notInspected = { corner: AppColors.danger, state: 'Chưa giám định' };

/** Delivered roll, with a mark that shows whether it has been inspected. */
export const PackingListItemRow = ({ qty, ...roll }: Partial<PackingListItem> & RowProps) => (
  <RollRow {...roll} quantity={qty} {...(roll.id_GiamDinhNPL == null ? notInspected : inspected)} />
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
    flexDirection: 'row',
    marginVertical: scaleSize(3),
    minHeight: scaleSize(76),
    overflow: 'hidden',
    padding: scaleSize(6),
  },
  roll: { alignItems: 'center', alignSelf: 'stretch', flex: 1, flexDirection: 'row', gap: scaleSize(8) },
  end: { alignSelf: 'flex-end' },
  strip: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: AppColors.lightGrey,
    justifyContent: 'center',
    width: scaleSize(15),
  },
  location: {
    ...font(9, 'regular'),
    textAlign: 'center',
    transform: [{ rotate: '-90deg' }],
    maxWidth: scaleSize(64),
    width: scaleSize(64),
  },
  circle: {
    alignItems: 'center',
    borderColor: AppColors.accent,
    borderRadius: scaleSize(25),
    borderWidth: 1,
    height: scaleSize(50),
    justifyContent: 'center',
    padding: scaleSize(3),
    width: scaleSize(50),
  },
  marks: { ...commonStyles.row, columnGap: scaleSize(4) },
  mark: { ...AppTexts.rowTitle, flexBasis: 0, flexGrow: 1, flexShrink: 1 },
  // As wide as its text: a roll's number needs more than half of the line, its lot less.
  asWide: { flexBasis: 'auto' },
  items: { ...commonStyles.row, flexWrap: 'wrap' },
  code: { flexGrow: 1, flexShrink: 1 },
  detail: AppTexts.caption,
  item: font(11, 'medium700', AppColors.deepGrey),
  state: { fontStyle: 'italic', marginRight: scaleSize(6) },
  corner: {
    borderLeftColor: AppColors.nothing,
    borderLeftWidth: 15,
    borderTopWidth: 15,
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
