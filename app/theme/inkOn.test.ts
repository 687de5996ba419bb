import { AppColors } from './AppColors';
import { inkOn } from './inkOn';

test.each([
  [AppColors.secondary2, AppColors.white],
  [AppColors.danger, AppColors.white],
  ['green', AppColors.white],
  [AppColors.orangeMVA, AppColors.primary],
  [AppColors.warning, AppColors.primary],
  ['#fff', AppColors.primary],
  ['no colour', AppColors.primary],
])('a label on %s can be read', (ground, ink) => expect(inkOn(ground)).toBe(ink));
