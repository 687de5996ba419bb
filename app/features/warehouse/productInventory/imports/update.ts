import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { formatDate } from '@/utils/dates';

import { nameOfCarton } from '../lines/CartonRow';
import { nameOfMauCo } from '../lines/MauCoRow';
import { planLimit } from '../lines/planLimit';
import { contentsText } from '../mauCo';
import type * as T from './types';

/** Rule for correcting an import. `sendsZeros`: the back end expects all of its lines. */
export const piecesRule: QuantityRule<T.NhapKhoMauCoItem> = {
  field: 'soLuong_SanPham',
  limitsOf: ({ soLuong_KeHoach, soLuong_DaNhap }) => planLimit(soLuong_KeHoach, soLuong_DaNhap),
  refusal: 'Nhập quá số lượng màu cỡ kế hoạch',
  whole: true,
  sendsZeros: true,
};

export const cartonsRule: QuantityRule<T.NhapKhoCartonItem> = {
  field: 'soLuong',
  limitsOf: ({ soLuong_KeHoach, soLuong_DaNhap }) => planLimit(soLuong_KeHoach, soLuong_DaNhap),
  refusal: 'Nhập quá số lượng carton kế hoạch',
  whole: true,
  sendsZeros: true,
};

/** Returns why the lines of an import can't be saved. */
export const linesRefusal = ({ listMauCo, listCarton }: T.ImportedLines) =>
  quantitiesToSend(listCarton, cartonsRule).refusal ?? quantitiesToSend(listMauCo, piecesRule).refusal;

export function updateOf(
  { result }: Pick<T.ImportReply, 'result'>,
  { listMauCo, listCarton }: T.ImportedLines,
  change: T.ImportChange = {},
): T.ImportUpdate {
  const changed = { ...result, listMauCo, listCarton, ...change };
  return { ...changed, ngay_NhapKho: formatDate(changed.ngay_NhapKho, 'DD/MM/YYYY') };
}

/** Fields of an import that can be corrected, by line. */
const entriesOf = ({ listMauCo, listCarton }: T.ImportedLines): Record<string, object> =>
  Object.fromEntries([
    ...listMauCo.map(({ id, soLuong_SanPham }) => [`pieces ${id}`, { soLuong_SanPham }]),
    ...listCarton.flatMap(({ id, soLuong, id_ViTriKho, ma_ViTriKho }) => [
      [`cartons ${id}`, { soLuong }],
      [`place ${id}`, { id_ViTriKho, ma_ViTriKho }],
    ]),
  ]);

/** Returns the newest lines with the user's corrections. On conflicts with a colleague's the user is asked. */
export async function linesOnNewest(
  own: T.ImportedLines,
  known: readonly T.ImportedLines[],
  newest: T.ImportedLines,
): Promise<T.ImportedLines> {
  const { listMauCo, listCarton } = newest;
  const names = Object.fromEntries([
    ...listMauCo.map(line => [`pieces ${line.id}`, () => `${nameOfMauCo(line)}: ${line.soLuong_SanPham}`]),
    ...listCarton.flatMap(line => [
      [`cartons ${line.id}`, () => `${nameOfCarton(line)}: ${line.soLuong}`],
      [`place ${line.id}`, () => `${contentsText(line.mauCo)}: ${line.ma_ViTriKho}`],
    ]),
  ]);
  const merged = await resolveConflicts(entriesOf(own), known.map(entriesOf), entriesOf(newest), names);
  return {
    listMauCo: listMauCo.map(line => ({ ...line, ...merged[`pieces ${line.id}`] })),
    listCarton: listCarton.map(line => ({
      ...line,
      ...merged[`cartons ${line.id}`],
      ...merged[`place ${line.id}`],
    })),
  };
}

/** Quantity for the header of a section: hanging goods are counted by piece, the others by carton. */
export const countOf = ({ hangTreo, soLuong_SanPham, soLuong_Thung }: T.NhapKhoTPItem) =>
  hangTreo ? soLuong_SanPham : soLuong_Thung;
