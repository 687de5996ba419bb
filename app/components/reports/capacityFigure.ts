import type { ColumnFigure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { asList, asText, type Told } from '@/utils/common';

/** How full a warehouse will be in a week: "Tuần 12", "85%". */
export interface DuBaoKhoItem {
  tuan: string;
  sucChua: string;
}

const CRITICAL = 90;

export function capacityFigure(told: Told<DuBaoKhoItem>, asWritten = false): ColumnFigure {
  const weeks = asList(told);
  const values = weeks.map(({ sucChua }) => parseInt(asText(sucChua).replace('%', ''), 10));
  return {
    categories: weeks.map(({ tuan }) => asText(tuan).replace('Tuần ', 'w')),
    series: [
      {
        name: 'Sức chứa dự báo',
        values,
        color: AppColors.blueFacebook,
        ...(asWritten ? { labels: weeks.map(({ sucChua }) => asText(sucChua)) } : { unit: '%' }),
      },
    ],
    levels: [{ name: 'Ngưỡng', value: CRITICAL, color: AppColors.danger }],
    max: 100,
  };
}
