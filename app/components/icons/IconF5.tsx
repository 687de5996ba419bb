import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import type { StyleProp, TextStyle } from 'react-native';

interface Props {
  name: string;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Font Awesome 5, apart from `Icon` so that only screens that use it load its table of glyphs. */
export const IconF5 = (props: Props) => <FontAwesome5 {...props} accessible={false} aria-hidden />;
