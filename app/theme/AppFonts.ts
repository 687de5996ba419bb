import type { TextStyle } from 'react-native';

import { AppColors } from './AppColors';
import { scaleSize } from './scaleSize';

const face = (fontFamily: string, fontWeight: TextStyle['fontWeight']) => ({ fontFamily, fontWeight });

export const AppFonts = {
  regular: face('SanFranciscoText-Regular', 'normal'),
  bold: face('SanFranciscoText-Bold', 'bold'),
  italic: face('SanFranciscoText-Italic', 'normal'),
  medium: face('SanFranciscoText-Medium', 'normal'),
  medium600: face('SanFranciscoText-Medium', '600'),
  medium700: face('San Francisco Text', '700'),
  medium500: face('San Francisco Text', '500'),
  medium400: face('San Francisco Text', '400'),
  medium300: face('San Francisco Text', '300'),
};

/** A text's style where none of `AppTexts` fits: `font(12)`, `font(16, 'bold', AppColors.danger)`. */
export const font = (
  size: number,
  name: keyof typeof AppFonts = 'regular',
  color: string = AppColors.primary,
) => ({ ...AppFonts[name], color, fontSize: scaleSize(size) });

/** The usual texts, by what they are for. */
export const AppTexts = {
  /** Title of a page or sheet. */
  title: font(18, 'bold'),
  /** Title of a card or a group of rows. */
  heading: font(16, 'bold'),
  strong: font(14, 'bold'),
  body: font(14),
  /** Name of a field, choice or action. */
  label: font(14, 'medium'),
  small: font(13),
  /** Where there is room for little, as in calendars and dense tables. */
  fine: font(12),
  /** What a row of a list or table is about. */
  rowTitle: font(13, 'bold'),
  /** Details beside another text. */
  note: font(13, 'regular', AppColors.deepGrey),
  aside: font(12, 'italic', AppColors.deepGrey),
  /** Under a figure, picture or icon. */
  caption: font(12, 'regular', AppColors.deepGrey),
  /** A number to be read from an arm's length. */
  figure: font(22, 'bold'),
  /** Text that can be pressed. */
  link: font(14, 'medium', AppColors.secondary2),
  /** What is wrong, late or over its limit. */
  alarm: font(13, 'regular', AppColors.danger),
  /** On a background of `primary`, `secondary2`, `green` or `danger`; for any other, `inkOn` returns the colour. */
  onColour: font(14, 'medium', AppColors.white),
  /** Small text on these backgrounds: a count, a tag or the heading of a dense table. */
  badge: font(12, 'bold', AppColors.white),
};
