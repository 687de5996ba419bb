import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';

import type { MenuRow } from './rules';
import type { ThucDonItem } from './types';

/** One column per menu. A few columns share the remaining width, `room`, in percent. */
export const menuColumns = (
  menus: readonly ThucDonItem[],
  room: number,
  totalOf?: (thucDonID: number) => number,
) =>
  menus.map(({ thucDonID, tenThucDon }): WideColumn<MenuRow> => ({
    title: tenThucDon,
    width: Math.max(24, room / menus.length),
    align: 'center',
    text: ({ valueOf }) => valueOf(thucDonID),
    total: totalOf?.(thucDonID),
  }));

/**
 * High enough for long menu names, which often differ only at the end: a narrow column fits about ten letters
 * per line.
 */
export const headHeightOf = (menus: readonly ThucDonItem[]) =>
  Math.max(40, ...menus.map(({ tenThucDon }) => 6 + 18 * Math.min(Math.ceil(tenThucDon.length / 10), 6)));

export const rowColor = ({ heading }: MenuRow) => (heading ? AppColors.section : undefined);
