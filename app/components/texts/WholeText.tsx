import { PixelRatio, Platform, Text, type TextProps } from 'react-native';

/** Browsers enlarge a text's place as well, unless they show what a phone does. */
const shrinks = Platform.OS !== 'web' || PixelRatio.getFontScale() > 1;

/** Of a short name, or an amount of any length. */
const isWhole = /^(\S{1,16}|-?[\d.,]+)$/;

/**
 * For figures and short names in a narrow place: where the phone's large letters don't fit in, a single word becomes
 * smaller, as an amount that breaks reads as two.
 */
export const WholeText = (props: TextProps) =>
  shrinks && isWhole.test(String(props.children)) ? (
    <Text {...props} adjustsFontSizeToFit numberOfLines={1} />
  ) : (
    <Text {...props} />
  );
