import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors, AppFonts, scaleSize } from '@/theme';

import { Icon } from '../Icon';

interface Props {
  label: string;
  value: string;
  onPress?: () => void;
  /** The label stands above the value: for fields side by side. */
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a choice and opens what changes it. */
export const SelectField = ({ label, value, onPress, stacked, style }: Props) => (
  <TouchableOpacity
    style={[styles.box, style]}
    activeOpacity={0.5}
    onPress={() => onPress?.()}
    role="button"
    aria-label={label ? `${label}: ${value}` : value}
  >
    <View style={[styles.texts, stacked && styles.stacked]}>
      {label !== '' && <Text style={styles.label}>{label}: </Text>}
      <Text style={[styles.value, !stacked && styles.rest]}>{value}</Text>
    </View>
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
  texts: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  stacked: { alignItems: 'flex-start', flexDirection: 'column' },
  label: {
    ...AppFonts.italic,
    color: AppColors.black,
    fontSize: scaleSize(13),
    marginRight: scaleSize(4),
  },
  value: { ...AppFonts.medium600, color: AppColors.black, fontSize: scaleSize(13) },
  rest: { flex: 1 },
});
