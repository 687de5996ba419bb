import { StyleSheet, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { AppButton } from './AppButton';

export interface BarButton {
  label: string;
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The buttons at the foot of a document or form. */
export const ButtonBar = ({ buttons }: { buttons: BarButton[] }) => (
  <View style={styles.bar}>
    {buttons.map(({ label, color = AppColors.secondary2, disabled, onPress }, place) => (
      <AppButton
        // Two levels can be signed by people of the same position.
        key={`${place} ${label}`}
        label={label}
        disabled={disabled}
        onPress={onPress}
        style={[
          styles.button,
          buttons.length === 4 && styles.half,
          { backgroundColor: color, borderColor: color },
        ]}
        textStyle={styles.label}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(8),
    padding: scaleSize(10),
  },
  button: { flexBasis: '30%', flexGrow: 1 },
  half: { flexBasis: '40%' },
  label: font(14, 'regular', AppColors.white),
});
