import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { stepOn } from '@/services/withStep';
import { formatDate, parseDate } from '@/utils/dates';
import { begunOf, withChanges } from '@/utils/merge';

import { planLimit } from '../lines/planLimit';
import type * as T from './types';

/** Pieces of an import that is there already: all of its lines go back. */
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

type Lines = Pick<T.ImportUpdate, 'listMauCo' | 'listCarton'>;

/** Why the lines of an import can't be stored. */
export const linesRefusal = ({ listMauCo, listCarton }: Lines) =>
  quantitiesToSend(listCarton, cartonsRule).refusal ?? quantitiesToSend(listMauCo, piecesRule).refusal;

/** The whole import goes back, whatever of it changes. */
export const updateOf = (
  held: T.NhapKhoTPItem,
  lines: Lines,
  change: Partial<Pick<T.NhapKhoTPItem, 'trangThai' | 'ngay_NhapKho'>> = {},
): T.ImportUpdate => {
  const { listMauCo, listCarton } = lines;
  const changed = { ...held, listMauCo, listCarton, ...change };
  return { ...changed, ngay_NhapKho: formatDate(changed.ngay_NhapKho, 'DD/MM/YYYY') };
};

/**
 * An update as it goes out: what colleagues have changed meanwhile, and this one doesn't, stays. One that was confirmed or
 * deleted by then has to be seen first. `known` is what was shown, then what has gone out since without an answer.
 */
export function withNewest(newest: T.ImportUpdate, known: readonly T.ImportUpdate[], update: T.ImportUpdate) {
  const record = stepOn(newest, { shown: known[0], changed: update, state: ['trangThai'] });
  const merged = <L extends { id: number }>(linesOf: (version: T.ImportUpdate) => readonly L[]) =>
    linesOf(newest).map(line => {
      const own = linesOf(update).find(isSame(line));
      const versions = known.flatMap(version => linesOf(version).find(isSame(line)) ?? []);
      return withChanges(own, own && begunOf(own, versions, line), line);
    });
  return {
    ...record,
    listMauCo: merged(({ listMauCo }) => listMauCo),
    listCarton: merged(({ listCarton }) => listCarton),
  };
}

const isSame =
  ({ id }: { id: number }) =>
  (other: { id: number }) =>
    other.id === id;

/** What is known of an import once an update of it was stored. */
export const heldAfter = (
  held: Partial<T.NhapKhoTPItem>,
  { trangThai, ngay_NhapKho, listMauCo, listCarton }: T.ImportUpdate,
) => ({
  nhapKho: {
    ...held,
    trangThai,
    ngay_NhapKho: parseDate(ngay_NhapKho, 'DD/MM/YYYY')?.format() ?? held.ngay_NhapKho,
  },
  listMauCo: [...listMauCo],
  listCarton: [...listCarton],
});

/** In a section hanging goods count by piece, the others by carton. */
export const countOf = ({ hangTreo, soLuong_SanPham, soLuong_Thung }: T.NhapKhoTPItem) =>
  hangTreo ? soLuong_SanPham : soLuong_Thung;
