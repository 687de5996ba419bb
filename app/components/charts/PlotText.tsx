import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { lineHeight, textStyle } from './plot';

interface Props {
  /** Of the middle of the text's place, in the plot. */
  x: number;
  y: number;
  width: number;
  align?: 'flex-start' | 'center' | 'flex-end';
  /** In degrees. */
  turn?: number;
  style?: TextStyle;
  children: string | undefined;
}

/** The plot's measures count on the size of its texts, so they don't follow the phone's text size. */
export const PlotText = ({ x, y, width, align = 'center', turn = 0, style, children }: Props) =>
  children ? (
    <View
      style={[
        styles.place,
        { alignItems: align, left: x - width / 2, top: y - lineHeight / 2, width },
        turn !== 0 && { transform: [{ rotate: `${turn}deg` }] },
      ]}
    >
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, style]}>
        {children}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  place: { height: lineHeight, pointerEvents: 'none', position: 'absolute' },
  text: { ...textStyle, lineHeight, maxWidth: '100%' },
});
