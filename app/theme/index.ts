export { AppColors } from './AppColors';
export { AppFonts } from './AppFonts';
export { AppMetrics, commonStyles } from './commonStyles';
export { heightShare, scaleSize, screenHeight, screenWidth, widthShare } from './scaleSize';
