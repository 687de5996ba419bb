import { processColor } from 'react-native';

import { AppColors } from './AppColors';

/** Minimum contrast at which large, bold labels are readable. */
const LEAST_CONTRAST = 3.5;

const linear = (part: number) => {
  const share = part / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
};

/** The colour of a label on this ground: white where it can be read, else that of texts. */
export function inkOn(ground: string): string {
  const color = processColor(ground);
  if (typeof color !== 'number') return AppColors.primary;
  const [red, green, blue] = [16, 8, 0].map(place => linear((color >> place) & 0xff));
  const light = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return 1.05 / (light + 0.05) >= LEAST_CONTRAST ? AppColors.white : AppColors.primary;
}
