import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { PackingListItem, TheKhoCuonItem, VatTu } from '../types';

interface RowProps {
  onPress?: () => void;
  /** At the far left, such as a check box. */
  renderLeftItem?: () => ReactNode;
  /** What else can be pressed, at its end. */
  renderBottomRight?: () => ReactNode;
}

interface Props extends RowProps, Partial<VatTu> {
  roll_No?: string;
  lot_No?: string;
  ma_ViTriKho?: string;
  quantity?: number;
  corner: string;
  /** What the corner says by its colour. */
  state?: string;
  boldItem?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How much there is of a roll. A number that is cut off would be another one. */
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

const Mark = ({ icon, text }: { icon: string; text?: string }) => (
  <Text style={styles.mark} numberOfLines={1} adjustsFontSizeToFit>
    <Icon name={icon} size={scaleSize(13)} color={AppColors.primary} /> {text}
  </Text>
);

/** A fabric roll in a list: where it lies, how much of it there is, and what it is. */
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
        <View style={commonStyles.row}>
          <Mark icon="document-text-outline" text={roll.roll_No} />
          <Mark icon="color-fill-outline" text={roll.lot_No} />
        </View>
        <View style={commonStyles.row}>
          <Text style={[styles.detail, commonStyles.flex, boldItem && styles.item]} numberOfLines={1}>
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
    {/* Beside it, as buttons can't lie in one another. */}
    {roll.renderBottomRight && <View style={styles.end}>{roll.renderBottomRight()}</View>}
    <View style={[styles.corner, { borderTopColor: corner }]} />
  </View>
);

/** The stock card of a roll. Who wants another quantity in the circle passes it as `soLuong_Ton`. */
export const TheKhoCuonRow = ({
  soLuong_Ton,
  ...roll
}: Partial<TheKhoCuonItem> & RowProps & { style?: StyleProp<ViewStyle> }) => (
  <RollRow {...roll} quantity={soLuong_Ton} corner={AppColors.success} boldItem />
);

const inspected = { corner: AppColors.orange, state: 'Đã giám định' };
const notInspected = { corner: AppColors.danger, state: 'Chưa giám định' };

/** A delivered roll, which may have been inspected. */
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
  mark: { ...AppTexts.rowTitle, flex: 1 },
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
