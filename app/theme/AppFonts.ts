import type { TextStyle } from 'react-native';

const font = (fontFamily: string, fontWeight: TextStyle['fontWeight']) => ({ fontFamily, fontWeight });

export const AppFonts = {
  regular: font('SanFranciscoText-Regular', 'normal'),
  bold: font('SanFranciscoText-Bold', 'bold'),
  italic: font('SanFranciscoText-Italic', 'normal'),
  medium: font('SanFranciscoText-Medium', 'normal'),
  medium600: font('SanFranciscoText-Medium', '600'),
  medium700: font('San Francisco Text', '700'),
  medium500: font('San Francisco Text', '500'),
  medium400: font('San Francisco Text', '400'),
  medium300: font('San Francisco Text', '300'),
};
