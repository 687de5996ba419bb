import { Platform, Text, type TextProps } from 'react-native';

/** Browsers enlarge a text's place as well. */
const shrinks = Platform.OS !== 'web';

/**
 * For figures and short names in a narrow place: where the phone's large letters don't fit in, a single word becomes
 * smaller, as an amount that breaks reads as two.
 */
export const WholeText = (props: TextProps) =>
  shrinks && /^\S{1,16}$/.test(String(props.children)) ? (
    <Text adjustsFontSizeToFit numberOfLines={1} {...props} />
  ) : (
    <Text {...props} />
  );
