/*
 * Draws the title of a section and, if an action is named, a button with a plus sign at the other
 * end of the row.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  title: string;
  /** What can be added to the section. */
  action?: string;
  /**
   * Has an effect only together with `action`, since without that text no button is drawn. The
   * text serves as visible label and as accessible name, so it should make sense when read out
   * alone.
   */
  onPress?: () => void;
}

export const SectionHeading = ({ title, action, onPress }: Props) => (
  <View style={styles.heading}>
    <Text style={AppTexts.heading} role="heading">
      {title}
    </Text>
    {action && (
      <TouchableOpacity style={styles.action} onPress={onPress} role="button" aria-label={action}>
        <Icon name="add" size={scaleSize(20)} color={AppColors.secondary2} />
        <Text style={styles.text}>{action}</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: scaleSize(44),
  },
  action: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(4), minHeight: scaleSize(44) },
  text: AppTexts.link,
});
