import type { ErrorHistoryItem } from './types';

const FIXED = 2;

/** A time of repair says nothing by itself: the repair may have been refused. */
export const isFixed = ({ trangThai }: Pick<ErrorHistoryItem, 'trangThai'>) => trangThai === FIXED;

export type Shown = 'all' | 'open' | 'fixed';

export const isShown = (error: ErrorHistoryItem, shown: Shown) =>
  shown === 'all' || isFixed(error) === (shown === 'fixed');
