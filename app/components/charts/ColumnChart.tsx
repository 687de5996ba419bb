import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppColors, commonStyles, screenWidth } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { Tooltip } from '../layers/Tooltip';
import { ColumnSlot } from './ColumnSlot';
import { type ColumnFigure, detailsOf } from './figure';
import { type Axis, depthOf, lineHeight, plotOf } from './plot';
import { PlotText } from './PlotText';

interface Props {
  figure: ColumnFigure;
  height: number;
}

/** Columns and lines over named categories. Pressing a category tells its values. */
export function ColumnChart({ figure, height }: Props) {
  const [width, setWidth] = useState(screenWidth);
  const { categories } = figure;
  const plot = plotOf(figure, width, height);
  const { slot, main, own, lean, nameWidth, overhang } = plot;
  /** How far leaning names reach, to the left and down. */
  const reach = lean ? nameWidth * Math.SQRT1_2 : 0;
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {main.marks.map(mark => (
        <View key={mark} style={[styles.rule, { left: main.marksWidth, top: depthOf(main, mark) }]} />
      ))}
      <Marks axis={main} />
      <ScrollView horizontal scrollEnabled={plot.scrolls} persistentScrollbar style={commonStyles.flex}>
        <View
          style={{
            height: height + reach + lineHeight * 1.5,
            marginLeft: overhang,
            width: slot * categories.length,
          }}
        >
          <View style={[styles.base, { left: -overhang, top: depthOf(main, 0) }]} />
          <View style={commonStyles.row}>
            {categories.map((_, place) => (
              <Tooltip key={place} style={{ height, width: slot }} lines={detailsOf(figure, place)}>
                <ColumnSlot {...{ figure, plot, height, place }} />
              </Tooltip>
            ))}
          </View>
          {categories.map((category, place) => (
            <PlotText
              key={place}
              x={slot * (place + 0.5) - reach / 2}
              y={height + reach / 2 + lineHeight * 0.7}
              width={nameWidth}
              turn={lean ? -45 : 0}
              align={lean ? 'flex-end' : 'center'}
            >
              {category}
            </PlotText>
          ))}
        </View>
      </ScrollView>
      <Marks axis={own} />
    </View>
  );
}

/** The numbers beside the plot. */
const Marks = ({ axis }: { axis: Axis }) => (
  <View style={{ width: axis.marksWidth }}>
    {axis.marks.map(mark => (
      <PlotText key={mark} x={axis.marksWidth / 2} y={depthOf(axis, mark)} width={axis.marksWidth}>
        {String(formatNumber(mark))}
      </PlotText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  chart: { flexDirection: 'row' },
  rule: { backgroundColor: AppColors.lineDivider, height: 1, position: 'absolute', right: 0 },
  base: { backgroundColor: AppColors.grey, height: 1, position: 'absolute', right: 0 },
});
