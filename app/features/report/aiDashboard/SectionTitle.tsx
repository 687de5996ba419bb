/*
 * Puts a heading and a note at opposite ends of one line; both are plain text, so the note takes
 * no press.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** Over a part of the dashboard or its search. */
export const SectionTitle = ({ title, aside }: { title: string; aside: string }) => (
  <View style={styles.row}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <Text style={styles.aside}>{aside}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: scaleSize(10),
  },
  title: AppTexts.title,
  aside: AppTexts.note,
});
