import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { isNoBranch } from '@/components/select/BranchField';
import { readNumber } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import { planLimit } from '../lines/planLimit';
import { contentsOf } from '../mauCo';
import { texts } from '../texts';
import type { CartonKeHoachItem, ImportRequest, KichThuoc, MauCoKeHoachItem, POItem } from './types';

/** No `refusal`: quantities above the plan only get a note, and the back end decides about them. */
export const piecesRule: QuantityRule<MauCoKeHoachItem> = {
  field: 'soLuong_SanPham',
  limitsOf: ({ keHoach, daNhap }) => planLimit(keHoach, daNhap),
  whole: true,
};

export const cartonsRule: QuantityRule<CartonKeHoachItem> = {
  field: 'soLuong_Nhap',
  limitsOf: ({ soLuong_Carton_KH, soLuong_DaNhap }) => planLimit(soLuong_Carton_KH, soLuong_DaNhap),
  whole: true,
};

export const coloursIn = ({ mauCo }: CartonKeHoachItem) =>
  contentsOf(mauCo).map(({ TenMau_SanPham }) => TenMau_SanPham);

/** Volume in cubic metres. */
export function volumeOf({ chieuDai, chieuRong, chieuCao }: KichThuoc) {
  const [length, width, height] = [chieuDai, chieuRong, chieuCao].map(side => readNumber(side) ?? 0);
  return toDecimals((length * width * height) / 1_000_000, 2);
}

interface NewImport {
  maCN: string;
  po: POItem | undefined;
  id_ViTriKho: number | undefined;
  dimensions: KichThuoc;
  pieces: readonly MauCoKeHoachItem[];
  cartons: readonly CartonKeHoachItem[];
}

/** Returns the request for a new import, or why it can't be sent; neither if no quantity is entered. */
export function importToSend({ maCN, po, id_ViTriKho, dimensions, pieces, cartons }: NewImport): {
  refusal?: string;
  request?: ImportRequest;
} {
  if (!po || !pieces.length) return { refusal: texts.createError };
  // Checked before the location, as choosing a branch changes the locations.
  if (isNoBranch(maCN)) return { refusal: texts.noBranch };
  if (!id_ViTriKho) return { refusal: 'Vui lòng chọn 1 vị trí' };
  const listMauCo = po.hangTreo ? quantitiesToSend(pieces, piecesRule).lines : [];
  const listCarton = quantitiesToSend(cartons, cartonsRule).lines;
  if (!listMauCo.length && !listCarton.length) return {};
  return {
    request: {
      maCN,
      id_thongTinPO: po.id,
      id_ViTriKho,
      ...dimensions,
      cbm: volumeOf(dimensions),
      listMauCo,
      listCarton,
    },
  };
}
