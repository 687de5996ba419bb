import { processColor } from 'react-native';

import { AppColors } from '@/theme';

/** Series and slices without a colour of their own take these in turn. Neighbours differ in lightness too. */
const seriesColors = [
  AppColors.secondary2,
  AppColors.orangeMVA,
  AppColors.deepAccent,
  AppColors.blueFacebook,
  AppColors.yellow2,
  AppColors.deepPink,
  AppColors.greyMVA,
  AppColors.darkViolet,
  AppColors.section,
  AppColors.error,
];

export const seriesColor = (index: number, own?: string): string =>
  own ?? seriesColors[index % seriesColors.length];

/** Red, green and blue, 0 to 255, of a colour in any notation. */
function partsOf(color: string) {
  const rgb = Number(processColor(color));
  return [(rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255];
}

/** Black or white, whichever is read more easily on the colour. */
export function inkOn(color: string): string {
  const [red, green, blue] = partsOf(color);
  return red * 0.3 + green * 0.59 + blue * 0.11 > 140 ? AppColors.black : AppColors.white;
}

/** The colour for a text on white: dark enough to be read. */
export const inkOf = (color: string): string =>
  `rgb(${partsOf(color)
    .map(part => Math.round(part * 0.65))
    .join(', ')})`;
