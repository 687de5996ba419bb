import { StyleSheet, Text, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { AppColors, font, scaleSize } from '@/theme';

import { capacityFigure, type DuBaoKhoItem } from './capacityFigure';

interface Props {
  duBaoKho: readonly DuBaoKhoItem[];
  /** Labels the bars with the back end's text, not with a whole number. */
  asWritten?: boolean;
}

/** How full a warehouse will be, week by week. */
export const CapacityChart = ({ duBaoKho, asWritten }: Props) => (
  <View style={styles.chart}>
    <Text style={styles.title} role="heading">
      BIỂU ĐỒ DỰ BÁO SỨC CHỨA KHO
    </Text>
    <FigureChart figure={capacityFigure(duBaoKho, asWritten)} />
  </View>
);

const styles = StyleSheet.create({
  chart: { gap: scaleSize(10) },
  title: { ...font(18, 'bold', AppColors.secondary2), textAlign: 'center' },
});
