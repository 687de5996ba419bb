import { StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors, AppFonts, scaleSize } from '@/theme';

import { Icon } from '../Icon';

interface Props {
  label: string;
  value: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows a choice and opens what changes it. */
export const SelectField = ({ label, value, onPress, style }: Props) => (
  <TouchableOpacity
    style={[styles.box, style]}
    activeOpacity={0.5}
    onPress={() => onPress?.()}
    role="button"
    aria-label={label ? `${label}: ${value}` : value}
  >
    <Text style={styles.label}>{label && `${label}: `}</Text>
    <Text style={styles.value}>{value}</Text>
    <Icon name="chevron-down" size={17} color={AppColors.greyMVA} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary2,
    borderRadius: 3,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: scaleSize(5),
    padding: scaleSize(10),
  },
  label: {
    ...AppFonts.italic,
    color: AppColors.black,
    fontSize: scaleSize(13),
    marginRight: scaleSize(4),
  },
  value: { ...AppFonts.medium600, color: AppColors.black, flex: 1, fontSize: scaleSize(13) },
});
