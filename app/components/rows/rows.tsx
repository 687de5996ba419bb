import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { RemoveButton } from '../buttons/RemoveButton';
import { Icon } from '../icons/Icon';
import { WholeText } from '../texts/WholeText';
import { type State, StateChip } from './StateChip';

/** A row that is a button only where pressing it does something. */
export const Row = ({ activeOpacity, onPress, onLongPress, ...row }: TouchableOpacityProps) =>
  onPress || onLongPress ? (
    <TouchableOpacity
      role="button"
      {...row}
      activeOpacity={activeOpacity}
      onPress={onPress}
      onLongPress={onLongPress}
    />
  ) : (
    <View {...row} />
  );

interface LabelValueProps {
  label: string;
  value?: string | number | null;
  valueStyle?: StyleProp<TextStyle>;
  /** In place of the value. */
  renderDesctiption?: () => ReactNode;
  onPress?: () => void;
  ioniconName?: string;
  colorIcon?: string;
  /** The text keeps its place. */
  hideIconRight?: boolean;
  /** For pages where no row leads on: the text takes the chevron's place. */
  noIconRight?: boolean;
  topBorder?: boolean;
  bottomBorder?: boolean;
  /** Like the borders, but starting after the icon. */
  topDivider?: boolean;
  bottomDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A line of a detail page. */
export const LabelValueRow = ({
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
}: LabelValueProps) => (
  <Row
    style={[styles.labelValue, topBorder && styles.lineAbove, bottomBorder && styles.lineBelow, style]}
    activeOpacity={0.8}
    onPress={onPress}
  >
    {ioniconName && <Icon name={ioniconName} size={18} color={colorIcon} style={styles.labelIcon} />}
    <View style={[styles.texts, topDivider && styles.lineAbove, bottomDivider && styles.lineBelow]}>
      <Text style={styles.label} numberOfLines={1}>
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
  /** By its sign or a long press; the question before it is the screen's. */
  remove?: { label: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** The usual row of a list. */
export const InfoListItem = ({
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
}: InfoListItemProps) => (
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
    <View style={styles.itemRight}>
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

export const Divider = () => <View style={styles.divider} />;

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
  texts: { alignItems: 'center', flex: 1, flexDirection: 'row', padding: scaleSize(5) },
  label: { ...font(12, 'medium700', AppColors.black), flex: 5 },
  value: {
    ...font(12, 'medium700', AppColors.deepGrey),
    flex: 5,
    textAlign: 'right',
  },
  chevron: { marginHorizontal: scaleSize(4), width: 18 },
  item: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    marginVertical: scaleSize(4),
    paddingHorizontal: scaleSize(4),
  },
  itemIcon: { alignSelf: 'center', marginRight: scaleSize(5) },
  itemMiddle: { flex: 1 },
  itemRight: { alignItems: 'flex-end', marginLeft: scaleSize(10), maxWidth: '50%' },
  remove: { alignSelf: 'center', marginRight: -scaleSize(6) },
  title: AppTexts.rowTitle,
  description: AppTexts.aside,
  topRight: { ...font(12, 'regular', AppColors.grey), textAlign: 'right' },
  toTheRight: { textAlign: 'right' },
  divider: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, margin: scaleSize(2) },
});
