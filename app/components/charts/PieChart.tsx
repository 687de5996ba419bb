import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { inkOn } from './colors';
import { type PieFigure, sharesOf } from './figure';
import { Swatch } from './Legend';
import { PlotText } from './PlotText';

interface Props {
  figure: PieFigure;
  height: number;
}

/** Narrower slices have no room for a text; the list below says it. */
const leastLabelled = 6;

/** A pie or ring over the list of its slices. */
export function PieChart({ figure, height }: Props) {
  const shares = sharesOf(figure.slices);
  const radius = height / 2;
  const hole = figure.ring ? radius * 0.55 : 0;
  /** The point so many percent round the circle from its top. */
  const point = (percent: number, distance: number) => ({
    x: radius + distance * Math.sin((percent * Math.PI) / 50),
    y: radius - distance * Math.cos((percent * Math.PI) / 50),
  });
  const sum = shares.reduce((total, { value }) => total + value, 0);
  return (
    <>
      <View style={[styles.pie, { height, width: height }]}>
        <Svg width={height} height={height}>
          <Circle cx={radius} cy={radius} r={radius} fill={AppColors.grey1} />
          {shares.map(({ color, from, to }, index) => {
            // An arc that ends where it began would be none.
            if (to - from > 99.99)
              return <Circle key={index} cx={radius} cy={radius} r={radius} fill={color} />;
            const [a, b] = [point(from, radius), point(to, radius)];
            const large = to - from > 50 ? 1 : 0;
            return to > from ? (
              <Path
                key={index}
                d={`M${radius} ${radius}L${a.x} ${a.y}A${radius} ${radius} 0 ${large} 1 ${b.x} ${b.y}Z`}
                fill={color}
                stroke={AppColors.white}
                strokeWidth={1}
              />
            ) : null;
          })}
          {hole > 0 && <Circle cx={radius} cy={radius} r={hole} fill={AppColors.white} />}
        </Svg>
        {shares.map(({ color, label, from, to }, index) =>
          to - from < leastLabelled ? null : (
            <PlotText
              key={index}
              {...point((from + to) / 2, hole ? (hole + radius) / 2 : radius * 0.68)}
              width={radius}
              style={{ color: inkOn(color) }}
            >
              {label}
            </PlotText>
          ),
        )}
        {hole > 0 && (
          <View style={styles.middle}>
            <Text style={styles.sum}>{formatNumber(sum)}</Text>
          </View>
        )}
      </View>
      {shares.map(({ name, color, value, label }, index) => (
        <View key={index} style={styles.row}>
          <Swatch color={color} />
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.value}>{formatNumber(value)}</Text>
          <Text style={styles.share}>{label}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  pie: { alignSelf: 'center', marginBottom: scaleSize(12) },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sum: AppTexts.heading,
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8), paddingVertical: scaleSize(3) },
  name: { ...AppTexts.small, flex: 1 },
  value: { ...font(13, 'bold'), textAlign: 'right' },
  share: { ...AppTexts.note, minWidth: scaleSize(48), textAlign: 'right' },
});
