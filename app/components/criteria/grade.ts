import { AppColors } from '@/theme';
import type { Numeric } from '@/utils/numbers';
import { asNumber } from '@/utils/numbers';

const bands = [
  { from: 86, to: 90, letter: 'B', color: AppColors.yellow },
  { from: 75, to: 85, letter: 'C', color: AppColors.warning },
  { from: 65, to: 74, letter: 'D', color: AppColors.danger },
];

/** Grade for a result in percent. Results between two bands, such as 85.5, have none. */
export function checkGrade(result: Numeric): { letter: string; color: string } {
  const percent = asNumber(result);
  const none = { letter: '', color: AppColors.white };
  if (percent === undefined) return none;
  if (percent > 90) return { letter: 'A', color: AppColors.success };
  if (percent < 65) return { letter: 'E', color: AppColors.deepGrey };
  return bands.find(({ from, to }) => percent >= from && percent <= to) ?? none;
}
