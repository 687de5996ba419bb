import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, scaleSize } from '@/theme';

/** Lines under the title of a list row, each with an icon; empty texts are left out. */
export const IconLines = ({ lines }: { lines: [icon: string, text: string][] }) =>
  lines.map(
    ([icon, text]) =>
      text !== '' && (
        <View key={icon} style={styles.line}>
          <Icon name={icon} size={scaleSize(13)} color={AppColors.greyMVA} style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ),
  );

const styles = StyleSheet.create({
  line: { columnGap: scaleSize(6), flexDirection: 'row', marginTop: scaleSize(3) },
  icon: { marginTop: scaleSize(1) },
  text: { ...AppTexts.aside, flex: 1 },
});
