import type { ComponentProps } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, font, inkOn, scaleSize } from '@/theme';

import { FillBar } from './FillBar';

interface Props {
  /** Written upwards on the strip at its left. */
  name: string;
  stripColor: string;
  /** Background of the whole cell, for locations that have to stand out. */
  ground?: string;
  /** What lies there, each on a line of its own. */
  lines: string[];
  fill: ComponentProps<typeof FillBar>;
  onPress: () => void;
}

/** Number of letters that fit on the strip. */
const LONGEST = 13;

/** Cuts off the beginning, as neighbouring locations differ at the end of their names. */
const shortened = (name: string) => (name.length > LONGEST ? `…${name.slice(1 - LONGEST)}` : name);

/** A location of a warehouse on its diagram. */
export const LocationCell = ({ name, stripColor, ground, lines, fill, onPress }: Props) => (
  <TouchableOpacity
    style={[styles.cell, ground !== undefined && { backgroundColor: ground }]}
    onPress={onPress}
    role="button"
  >
    <View style={[styles.strip, { backgroundColor: stripColor }]}>
      <Text style={[styles.name, { color: inkOn(stripColor) }]} numberOfLines={1}>
        {shortened(name)}
      </Text>
    </View>
    <View style={styles.content}>
      {lines.map((line, index) => (
        <Text key={index} style={styles.line} numberOfLines={1}>
          {line}
        </Text>
      ))}
      <View style={styles.gap} />
      <FillBar {...fill} />
    </View>
  </TouchableOpacity>
);

const STRIP = scaleSize(20);
const NAME = scaleSize(90);

const styles = StyleSheet.create({
  cell: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderWidth: 1,
    flex: 1,
    flexDirection: 'row',
    minHeight: NAME,
  },
  strip: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', width: STRIP },
  name: {
    ...font(12, 'bold'),
    textAlign: 'center',
    transform: [{ rotate: '-90deg' }],
    maxWidth: NAME,
    width: NAME,
  },
  content: { flex: 1, padding: scaleSize(4) },
  line: { ...font(11), lineHeight: scaleSize(15) },
  gap: { flexGrow: 1, minHeight: scaleSize(3) },
});
