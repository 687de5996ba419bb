import { StyleSheet, Text } from 'react-native';

import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { Row } from './Row';

interface Props {
  name: string;
  /** How many there are behind it. */
  count?: number;
  icon?: string;
  onPress: () => void;
}

/** A row that leads to what it counts. */
export const CountRow = ({ name, count, icon = 'chevron-forward-outline', onPress }: Props) => (
  <Row style={styles.row} onPress={onPress}>
    <Text style={styles.name}>{name}</Text>
    <Text style={AppTexts.heading}>{count}</Text>
    <Icon name={icon} size={scaleSize(20)} color={AppColors.deepGrey} />
  </Row>
);

/** Headings for the two columns of `CountRow`s, above the list. */
export const CountHeads = ({ name, count }: { name: string; count: string }) => (
  <Row style={styles.heads}>
    <Text style={[AppTexts.note, styles.wide]}>{name}</Text>
    <Text style={AppTexts.note}>{count}</Text>
  </Row>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: scaleSize(8),
    flexDirection: 'row',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: AppMetrics.padding,
  },
  heads: {
    flexDirection: 'row',
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(8),
  },
  name: { ...AppTexts.body, flex: 1 },
  wide: { flex: 1 },
});
