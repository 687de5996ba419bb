import { asList } from '@/utils/common';
import { sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import type { CartonMauCo } from './types';

const isEntry = (entry: unknown): entry is CartonMauCo => typeof entry === 'object' && entry !== null;

/** Parses the contents of a carton; returns an empty list for invalid JSON. */
export function contentsOf(mauCo: string | undefined): CartonMauCo[] {
  try {
    return asList<unknown>(JSON.parse(mauCo ?? '')).filter(isEntry);
  } catch {
    return [];
  }
}

/** How many pieces are in one carton. */
export const piecesIn = (mauCo: string | undefined) =>
  sumOf(contentsOf(mauCo), ({ SoLuong_SanPham }) => Number(SoLuong_SanPham) || 0);

/** Contents of a carton as one line of text. */
export const contentsText = (mauCo: string | undefined) =>
  contentsOf(mauCo)
    .map(entry => phrase`${entry.TenMau_SanPham} ${entry.TenCo_SanPham}: ${entry.SoLuong_SanPham}`)
    .join(', ');
