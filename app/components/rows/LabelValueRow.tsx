import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { useHasLargeText } from '../hooks/useFontScale';
import { Icon } from '../icons/Icon';
import { WholeText } from '../texts/WholeText';
import { Row } from './Row';

interface LabelValueProps {
  label: string;
  value?: string | number | null;
  valueStyle?: StyleProp<TextStyle>;
  /** In place of the value. */
  renderDesctiption?: () => ReactNode;
  onPress?: () => void;
  ioniconName?: string;
  colorIcon?: string;
  /** Hides the chevron, but keeps its space. */
  hideIconRight?: boolean;
  /** For pages on which no row can be pressed: leaves no space for a chevron. */
  noIconRight?: boolean;
  topBorder?: boolean;
  bottomBorder?: boolean;
  /** Like the borders, but starting after the icon. */
  topDivider?: boolean;
  bottomDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

const onOneLine = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.7 };

/** A line of a detail page. */
export function LabelValueRow({
  label,
  value,
  valueStyle,
  renderDesctiption,
  onPress,
  ioniconName,
  colorIcon,
  hideIconRight,
  noIconRight,
  topBorder,
  bottomBorder,
  topDivider,
  bottomDivider,
  style,
}: LabelValueProps) {
  const hasLargeText = useHasLargeText();
  return (
    <Row
      style={[styles.labelValue, topBorder && styles.lineAbove, bottomBorder && styles.lineBelow, style]}
      activeOpacity={0.8}
      onPress={onPress}
    >
      {ioniconName && <Icon name={ioniconName} size={18} color={colorIcon} style={styles.labelIcon} />}
      <View style={[styles.texts, topDivider && styles.lineAbove, bottomDivider && styles.lineBelow]}>
        <Text style={styles.label} {...(!hasLargeText && onOneLine)}>
          {label}
        </Text>
        {renderDesctiption ? (
          renderDesctiption()
        ) : (
          <WholeText style={[styles.value, valueStyle]}>{value ?? 'Chưa có'}</WholeText>
        )}
      </View>
      {!noIconRight && (
        <View style={styles.chevron}>
          {!hideIconRight && <Icon name="chevron-forward-sharp" size={18} color={AppColors.deepGrey} />}
        </View>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  labelValue: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    paddingLeft: scaleSize(4),
  },
  lineAbove: { borderTopColor: AppColors.grey, borderTopWidth: 1 },
  lineBelow: { borderBottomColor: AppColors.grey, borderBottomWidth: 1 },
  labelIcon: { marginRight: scaleSize(8) },
  texts: {
    alignItems: 'center',
    columnGap: scaleSize(4),
    flex: 1,
    flexDirection: 'row',
    padding: scaleSize(5),
  },
  label: { ...font(12, 'medium700', AppColors.black), flex: 5 },
  value: {
    ...font(12, 'medium700', AppColors.deepGrey),
    flex: 5,
    textAlign: 'right',
  },
  chevron: { marginHorizontal: scaleSize(4), width: 18 },
});
