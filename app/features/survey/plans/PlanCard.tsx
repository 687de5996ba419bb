import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/rows/Row';
import { StateChip } from '@/components/rows/StateChip';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import type { Plan } from './types';

interface Props {
  plan: Plan;
  title: string;
  /** Details of the plan, one per line. */
  lines: [label: string, value: string | number | undefined][];
  /** How many have answered. */
  count: string;
  /** The user hasn't answered it yet. */
  isNew: boolean;
  /** The user also manages plans that others have created. */
  managesAll: boolean;
  /** If the user manages the plan, its overview opens; otherwise what there is to answer. */
  onPress: (manages: boolean) => void;
}

/** A survey or grading plan on its list. */
export function PlanCard({ plan, title, lines, count, isNew, managesAll, onPress }: Props) {
  const isOwn = plan.create_user === useUser().maNS;
  return (
    <Row
      style={[commonStyles.card, styles.card]}
      activeOpacity={0.7}
      onPress={() => onPress(managesAll || isOwn)}
    >
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        {isNew && <StateChip name="Mới" tone="waits" />}
      </View>
      {lines.map(([label, value]) => (
        <Text key={label} style={AppTexts.body} numberOfLines={2}>
          <Text style={styles.label}>{label}: </Text>
          {value ?? '–'}
        </Text>
      ))}
      <View style={styles.line}>
        {isOwn && (
          <View role="img" aria-label="Do bạn tạo">
            <Icon name="person-circle-outline" size={scaleSize(20)} color={AppColors.secondary2} />
          </View>
        )}
        <Text style={styles.count}>{count}</Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { gap: scaleSize(4), padding: scaleSize(12) },
  line: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  title: { ...AppTexts.strong, flex: 1 },
  label: { color: AppColors.deepGrey },
  count: { ...AppTexts.strong, flex: 1, textAlign: 'right' },
});
