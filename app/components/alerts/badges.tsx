import Svg, { Path } from 'react-native-svg';

import { AppColors, scaleSize } from '@/theme';

const stroke = { stroke: AppColors.white, strokeWidth: 1.5, strokeLinecap: 'round', fill: 'none' } as const;

export const AlertCheckIcon = () => (
  <Svg width={scaleSize(16)} height={scaleSize(12)} viewBox="0 0 16 12">
    <Path d="M1.5 6.5 L6 10.5 M6 10.5 L14.5 1.5" {...stroke} />
  </Svg>
);

export const AlertCrossIcon = () => (
  <Svg width={scaleSize(16)} height={scaleSize(12)} viewBox="0 0 16 12">
    <Path d="M3 1 L13 11 M13 1 L3 11" {...stroke} />
  </Svg>
);

export const AlertExclamationIcon = () => (
  <Svg width={scaleSize(20)} height={scaleSize(20)} viewBox="0 0 20 20">
    <Path d="M8.75 3 h2.5 v9 h-2.5 z M8.75 14.5 h2.5 v2.5 h-2.5 z" fill={AppColors.white} />
  </Svg>
);
