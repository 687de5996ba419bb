/*
 * Derives both row colours and legend from one list, so they agree.
 */
import { AppColors } from '@/theme';

/** By `trangThai`. */
const colors = ['red', 'orange', 'yellow', 'green', 'blue', AppColors.section];

/**
 * A missing status becomes index -1, which finds nothing and gives black, as 6 does.
 */
export const statusColor = (trangThai: number | undefined): string =>
  colors[trangThai ?? -1] ?? AppColors.black;

/** Two to a line. */
export const statusLegend = colors
  .map((color, trangThai) => `${trangThai}: ${color}${trangThai % 2 ? '\n' : '\t'}`)
  .join('')
  .trim();
