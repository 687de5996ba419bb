import type { ColumnFigure } from '@/components/charts/figure';
import { AppColors } from '@/theme';

/** How full a warehouse will be in a week: "Tuần 12", "85%". */
export const forecastWeek = { tuan: '', sucChua: '' };
export type DuBaoKhoItem = typeof forecastWeek;

const CRITICAL = 90;

export function capacityFigure(weeks: readonly DuBaoKhoItem[], asWritten = false): ColumnFigure {
  const values = weeks.map(({ sucChua }) => parseInt(sucChua.replace('%', ''), 10));
  return {
    categories: weeks.map(({ tuan }) => tuan.replace('Tuần ', 'w')),
    series: [
      {
        name: 'Sức chứa dự báo',
        values,
        color: AppColors.blueFacebook,
        ...(asWritten ? { labels: weeks.map(({ sucChua }) => sucChua) } : { unit: '%' }),
      },
    ],
    levels: [{ name: 'Ngưỡng', value: CRITICAL, color: AppColors.danger }],
    max: 100,
  };
}
