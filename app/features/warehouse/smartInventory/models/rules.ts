import type { ModelItem } from './types';

/** A new code loses its commas with the blank behind them. */
export const newModel = ({ modelNo, soLuong_Max }: ModelItem): ModelItem => ({
  modelNo: modelNo.replaceAll(', ', ''),
  soLuong_Max,
});
