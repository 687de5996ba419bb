import type { ModelItem } from './types';

/** What is stored of a form: a new code loses its commas with the blank behind them, a known one stays as it is. */
export const modelToSend = (known: ModelItem | undefined, typed: ModelItem): ModelItem =>
  known
    ? { ...known, soLuong_Max: typed.soLuong_Max }
    : { modelNo: typed.modelNo.replaceAll(', ', ''), soLuong_Max: typed.soLuong_Max };
