import { StyleSheet } from 'react-native';
import Svg, { Circle, Line, Path, Rect } from 'react-native-svg';

import { AppColors, AppFonts } from '@/theme';

import { inkOf, inkOn, seriesColor } from './colors';
import { type ColumnFigure, valueText } from './figure';
import { columnsAt, pointsAt, spread } from './marks';
import { depthOf, isText, lineHeight, type Plot, widthOf } from './plot';
import { PlotText } from './PlotText';

interface Props {
  figure: ColumnFigure;
  plot: Plot;
  height: number;
  /** Which category. */
  place: number;
}

/**
 * What stands over one category's name. Each has a picture of its own, with its piece of the lines: one picture
 * of a wide chart would be more than some phones can hold.
 */
export function ColumnSlot({ figure, plot, height, place }: Props) {
  const { slot, bar, main } = plot;
  const { series, stacked, levels = [] } = figure;
  const middle = slot / 2;
  const columns = columnsAt(figure, plot, place);
  const points = pointsAt(figure, plot, place);
  const Label = stacked ? PieceLabel : ColumnLabel;
  return (
    <>
      <Svg width={slot} height={height}>
        {columns.map(({ x, top, bottom, color }, index) => (
          <Rect key={index} x={x + 0.5} y={top} width={bar - 1} height={bottom - top} fill={color} />
        ))}
        {levels.map(({ value, color }, index) => {
          const y = depthOf(main, value);
          const stroke = seriesColor(series.length + index, color);
          return <Line key={index} x1={0} x2={slot} y1={y} y2={y} stroke={stroke} strokeWidth={2} />;
        })}
        {points.map(({ way, lineColor }, index) => (
          <Path key={index} d={way} stroke={lineColor} strokeWidth={2} fill="none" />
        ))}
        {points.map(({ y, color }, index) => (
          <Circle key={index} cx={middle} cy={y} r={3} fill={color} />
        ))}
      </Svg>
      {columns.map((column, index) => (
        <Label key={index} column={column} x={column.x + bar / 2} upright={plot.upright} />
      ))}
      {spread(points.filter(({ text }) => text)).map(({ text, y, color }, index) => (
        <PlotText key={index} x={middle} y={y} width={slot} style={{ ...styles.over, color: inkOf(color) }}>
          {text}
        </PlotText>
      ))}
      {series.filter(isText).map((one, index) => {
        const color = one.colors?.[place] ?? one.color ?? AppColors.primary;
        return (
          <PlotText
            key={index}
            x={middle}
            y={lineHeight / 2}
            width={slot}
            style={{ ...AppFonts.bold, color }}
          >
            {valueText(one, place)}
          </PlotText>
        );
      })}
    </>
  );
}

interface LabelProps {
  column: ReturnType<typeof columnsAt>[number];
  /** Of the column's middle. */
  x: number;
  upright: boolean;
}

/** At the column's end. */
function ColumnLabel({ column: { text = '', top, bottom, negative }, x, upright }: LabelProps) {
  // More than it needs: what it doesn't fill is empty.
  const width = 2 * widthOf(text);
  const away = (upright ? width : lineHeight) / 2 + 1;
  return (
    <PlotText
      x={x}
      y={negative ? bottom + away : top - away}
      width={width}
      turn={upright ? -90 : 0}
      align={!upright ? 'center' : negative ? 'flex-end' : 'flex-start'}
      style={styles.over}
    >
      {text}
    </PlotText>
  );
}

/** On a piece of a stack. One lower than its number tells it only when pressed. */
const PieceLabel = ({ column: { text = '', top, bottom, color }, x }: LabelProps) =>
  bottom - top < lineHeight ? null : (
    <PlotText x={x} y={(top + bottom) / 2} width={2 * widthOf(text)} style={{ color: inkOn(color) }}>
      {text}
    </PlotText>
  );

const styles = StyleSheet.create({
  // Lines that run behind a text leave it readable.
  over: { backgroundColor: 'rgba(255, 255, 255, 0.75)' },
});
