import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { RemoveButton } from '../buttons/RemoveButton';
import { useHasLargeText } from '../hooks/useFontScale';
import { WholeText } from '../texts/WholeText';
import { Row } from './Row';
import { type State, StateChip } from './StateChip';

interface InfoListItemProps {
  leftIcon?: ReactNode;
  styleLeft?: StyleProp<ViewStyle>;
  title?: string;
  description?: string | null;
  descriptionStyle?: StyleProp<TextStyle>;
  /** In place of the description. */
  renderDescription?: () => ReactNode;
  topRight?: string | number | null;
  topRightStyle?: StyleProp<TextStyle>;
  /** Between the two texts at the right. */
  state?: State;
  bottomRight?: string | number | null;
  bottomRightStyle?: StyleProp<TextStyle>;
  /** In place of both texts at the right. */
  renderRight?: () => ReactNode;
  onPress?: () => void;
  /** Deletes the row, by a button or a long press. The screen has to ask for confirmation. */
  remove?: { label: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** The usual row of a list. */
export function InfoListItem({
  leftIcon,
  styleLeft,
  title,
  description,
  descriptionStyle,
  renderDescription,
  topRight,
  topRightStyle,
  state,
  bottomRight,
  bottomRightStyle,
  renderRight,
  onPress,
  remove,
  style,
}: InfoListItemProps) {
  const hasLargeText = useHasLargeText();
  return (
    <Row style={[styles.item, style]} activeOpacity={0.6} onPress={onPress} onLongPress={remove?.onPress}>
      {leftIcon && <View style={[styles.itemIcon, styleLeft]}>{leftIcon}</View>}
      <View style={styles.itemMiddle}>
        <Text style={styles.title}>{title}</Text>
        {renderDescription ? (
          renderDescription()
        ) : description ? (
          <Text style={[styles.description, descriptionStyle]}>{description}</Text>
        ) : null}
      </View>
      <View style={[styles.itemRight, hasLargeText && styles.narrow]}>
        {renderRight ? (
          renderRight()
        ) : (
          <>
            <WholeText style={[styles.topRight, topRightStyle]}>{topRight}</WholeText>
            {state && <StateChip {...state} />}
            <WholeText style={[styles.description, styles.toTheRight, bottomRightStyle]}>
              {bottomRight}
            </WholeText>
          </>
        )}
      </View>
      {remove && <RemoveButton label={remove.label} onPress={remove.onPress} style={styles.remove} />}
    </Row>
  );
}

const styles = StyleSheet.create({
  item: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    marginVertical: scaleSize(4),
    paddingHorizontal: scaleSize(4),
  },
  itemIcon: { alignSelf: 'center', marginRight: scaleSize(5) },
  itemMiddle: { flex: 1 },
  itemRight: { alignItems: 'flex-end', marginLeft: scaleSize(10), maxWidth: '50%' },
  // Otherwise a long date would leave so little room that the numbers beside it break in two.
  narrow: { maxWidth: '44%' },
  remove: { alignSelf: 'center', marginRight: -scaleSize(6) },
  title: AppTexts.rowTitle,
  description: AppTexts.aside,
  topRight: { ...font(12, 'regular', AppColors.grey), textAlign: 'right' },
  toTheRight: { textAlign: 'right' },
});
