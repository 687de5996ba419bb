import { PixelRatio, Platform, Text, type TextProps } from 'react-native';

/**
 * Whether a text may be too wide for its place. Browsers usually enlarge the place along with the text. Android
 * measures a text that may shrink five times or more, so very short ones, of which tables are full, are left
 * out.
 */
const mayNotFit = (text: string) =>
  // Read each time, as users can change the font size while the app is open.
  PixelRatio.getFontScale() > 1 || Platform.OS === 'ios' || (Platform.OS === 'android' && text.length > 4);

/** Matches a short name without spaces, or a number of any length. */
const isWhole = /^(\S{1,16}|-?[\d.,]+)$/;

/**
 * Text for figures and short names in a narrow place. With a large font size a single word shrinks to fit, as a
 * number that breaks into two lines would read as two.
 */
export function WholeText(props: TextProps) {
  const text = String(props.children);
  const shrinks = isWhole.test(text) && mayNotFit(text);
  return shrinks ? <Text {...props} adjustsFontSizeToFit numberOfLines={1} /> : <Text {...props} />;
}
