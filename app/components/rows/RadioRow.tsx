import { StyleSheet, Text } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';

interface Props {
  isSelected: boolean;
  title: string;
  onPress: () => void;
}

/** One of a few choices, with its mark before it. */
export const RadioRow = ({ isSelected, title, onPress }: Props) => (
  <Toggle
    style={styles.row}
    activeOpacity={1}
    hitSlop={10}
    onPress={onPress}
    role="radio"
    aria-checked={isSelected}
    aria-label={title}
  >
    <Icon
      name={isSelected ? 'radio-button-on-outline' : 'radio-button-off-outline'}
      size={20}
      color={AppColors.black}
    />
    <Text style={styles.title}>{title}</Text>
  </Toggle>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(5),
    justifyContent: 'center',
    maxWidth: '100%',
  },
  title: { ...font(15, 'regular', AppColors.black), flexShrink: 1 },
});
