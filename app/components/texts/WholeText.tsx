import { PixelRatio, Platform, Text, type TextProps } from 'react-native';

const isEnlarged = PixelRatio.getFontScale() > 1;

/**
 * Browsers enlarge a text's place as well, unless they show what a phone does. Android measures a text that may shrink five
 * times or more: tables are full of short ones that fit anyway.
 */
const mayNotFit = (text: string) =>
  isEnlarged || Platform.OS === 'ios' || (Platform.OS === 'android' && text.length > 4);

/** Of a short name, or an amount of any length. */
const isWhole = /^(\S{1,16}|-?[\d.,]+)$/;

/**
 * For figures and short names in a narrow place: where the phone's large letters don't fit in, a single word becomes
 * smaller, as an amount that breaks reads as two.
 */
export function WholeText(props: TextProps) {
  const text = String(props.children);
  const shrinks = isWhole.test(text) && mayNotFit(text);
  return shrinks ? <Text {...props} adjustsFontSizeToFit numberOfLines={1} /> : <Text {...props} />;
}
