import dayjs, { type DateLike } from '@/utils/dates';

import type { DryerBatchRecord, Progress } from './types';

export interface DryingState {
  name: string;
  color: string;
}

const at = (time: DateLike) => dayjs(time || null).valueOf();

/** State of a batch; undefined for an empty place, and after an early check until the drying time ends. */
export function stateOf(
  { ketQua, tonTai = 0, thoiGian_BatDau, thoiGian_KetThucTe }: Partial<Progress>,
  now: number,
): DryingState | undefined {
  const end = at(thoiGian_KetThucTe);
  if (ketQua === undefined) {
    const drying = { 1: 'Đang sấy', 2: 'Đang sấy lại' }[tonTai];
    if (drying && (now <= end || now < at(thoiGian_BatDau))) return { name: drying, color: '#FFD700' };
    return now >= end ? { name: 'Chưa kiểm tra', color: '#FF8C00' } : undefined;
  }
  if (!(now >= end)) return undefined;
  if (ketQua === 0) return { name: 'Không đạt', color: '#FF4500' };
  return ketQua === 1 ? { name: 'Đạt', color: '#008000' } : undefined;
}

export type Step = 'early' | 'check' | 'update' | 'export';

/** Next step for a batch. After an early check there is none until its drying time is over. */
export function nextStep({ ketQua, thoiGianKetThucThucTe }: DryerBatchRecord, now: number): Step | undefined {
  const end = at(thoiGianKetThucThucTe);
  if (ketQua === undefined && now < end) return 'early';
  if (!(now > end)) return undefined;
  return ketQua === undefined ? 'check' : ketQua === 0 ? 'update' : ketQua === 1 ? 'export' : undefined;
}

const HALF_HOUR = 30 * 60_000;

/** Whether pieces can still be deleted: only within half an hour, to correct a mistake. */
export const mayDelete = ({ thoiGian_BatDau }: Progress, now: number) =>
  !(now - at(thoiGian_BatDau) > HALF_HOUR);
