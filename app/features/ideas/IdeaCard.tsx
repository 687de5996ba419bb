import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { Row } from '@/components/rows/Row';
import { type State, StateChip } from '@/components/rows/StateChip';
import { AppColors, AppFonts, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';

interface Props {
  title: string;
  /** Label and value of each line below the title. */
  lines: [label: string, value: string | number][];
  onPress?: () => void;
  /** At the title's left, such as its place in a list. */
  sign?: ReactNode;
  state?: State;
  /** Button shown instead of the state, to change it. */
  button?: { label: string; onPress: () => void } | false;
}

/** An idea, or what somebody gets for one, on a list of cards. */
export const IdeaCard = ({ title, lines, onPress, sign, state, button }: Props) => (
  <Row style={[commonStyles.card, styles.card]} activeOpacity={0.7} onPress={onPress}>
    <View style={styles.line}>
      {sign}
      <Text style={styles.title} numberOfLines={2}>
        {title}
      </Text>
    </View>
    <View style={styles.line}>
      <View style={styles.texts}>
        {lines.map(([label, value]) => (
          <Text key={label} style={AppTexts.body}>
            <Text style={styles.label}>{label}: </Text>
            {value}
          </Text>
        ))}
      </View>
      {button ? (
        <AppButton {...button} role="do" style={styles.button} textStyle={styles.buttonLabel} />
      ) : (
        state && <StateChip {...state} />
      )}
    </View>
  </Row>
);

const styles = StyleSheet.create({
  card: { gap: scaleSize(6), padding: scaleSize(12) },
  line: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  title: { ...AppTexts.strong, flex: 1 },
  texts: { flex: 1, gap: scaleSize(3) },
  label: { color: AppColors.deepGrey },
  buttonLabel: { ...AppFonts.medium600, fontSize: scaleSize(14) },
  button: { minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(14) },
});
