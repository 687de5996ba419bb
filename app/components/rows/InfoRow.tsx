import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  name: string;
  description?: string;
  /** In place of the description. */
  renderDescription?: () => ReactNode;
  onPressDescription?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The heading of a part of a page, with what can be done about it at the right. */
export const InfoRow = ({ name, description, renderDescription, onPressDescription, style }: Props) => (
  <View style={[styles.band, style]}>
    <Text style={styles.name} role="heading">
      {name}
    </Text>
    {renderDescription?.() ??
      (description ? (
        <Text
          style={styles.description}
          onPress={onPressDescription}
          role={onPressDescription && 'button'}
          suppressHighlighting
        >
          {description}
        </Text>
      ) : null)}
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    gap: scaleSize(10),
    justifyContent: 'space-between',
    padding: scaleSize(10),
  },
  name: { ...AppTexts.rowTitle, flexShrink: 1 },
  description: {
    ...font(13, 'italic', AppColors.mangoTango),
    // Can be pressed over the whole height of the band.
    margin: -scaleSize(10),
    padding: scaleSize(10),
  },
});
