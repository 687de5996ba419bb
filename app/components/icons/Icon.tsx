import FontAwesome from '@expo/vector-icons/FontAwesome';
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

interface Props {
  name: string;
  /** "ion" for Ionicons, "fa" for Font Awesome 4. */
  set?: 'ion' | 'fa';
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A glyph beside a text or in a labelled button: it says nothing to screen readers by itself. */
export const Icon = memo(function Icon({ name, set = 'ion', ...look }: Props) {
  const hidden = { accessible: false, 'aria-hidden': true, importantForAccessibility: 'no' } as const;
  if (set === 'fa')
    return <FontAwesome name={name as keyof typeof FontAwesome.glyphMap} {...look} {...hidden} />;
  // Newer versions of the icon set have no names with `ios-` and `md-` any more.
  const glyph = name in Ionicons.glyphMap ? name : name.replace(/^(ios|md)-/, '');
  return <Ionicons name={glyph as keyof typeof Ionicons.glyphMap} {...look} {...hidden} />;
});
