import type { Column } from '@/components/tables/DataTable';
import { formatDate } from '@/utils/dates';
import { formatNumberWithDecimal, formatNumberWithoutDecimal } from '@/utils/numbers';

import { achievement } from './sales';
import type { BonusEntry } from './types';

type EntryColumn = Column<BonusEntry>;

export const BRANCHES = 1;
export const TEAMS = 2;

const branch = (width: number): EntryColumn => ({ title: 'CN', width, text: entry => entry.tenChiNhanh });

const amount = (title: string, width: number, of: (entry: BonusEntry) => number): EntryColumn => ({
  title,
  width,
  text: entry => formatNumberWithoutDecimal(of(entry)),
  align: 'right',
});
const planned = (width: number) => amount('DSKH', width, entry => entry.doanhSoKeHoach);
const achieved = (width: number) => amount('DSTH', width, entry => entry.doanhSoThucHien);
/** In thousands of đồng. */
const earned = (width: number) => amount('THƯỞNG', width, entry => entry.tongThuong / 1000);

const share = (width: number): EntryColumn => ({
  title: '% DSTH',
  width,
  text: entry => `${formatNumberWithDecimal(achievement(entry))}%`,
  align: 'right',
});

export const tables: Record<number, EntryColumn[]> = {
  [BRANCHES]: [branch(25), planned(19), achieved(19), share(18), earned(19)],
  [TEAMS]: [
    branch(13),
    { title: 'TỔ', width: 14, text: entry => entry.tenBoPhan },
    planned(17),
    achieved(17),
    share(11),
    { title: 'TG', width: 12, text: entry => formatDate(entry.thoiGian, 'HH:mm'), align: 'center' },
    earned(16),
  ],
};

export const idOf = (entry: BonusEntry) => `${entry.tenChiNhanh} ${entry.maBoPhan}`;
