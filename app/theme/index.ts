export { AppColors } from './AppColors';
export { AppFonts, AppTexts, font } from './AppFonts';
export { AppMetrics, commonStyles, unframed } from './commonStyles';
export { inkOn } from './inkOn';
export { heightShare, scaleSize, screenHeight, screenWidth, useHeightShare, widthShare } from './scaleSize';
