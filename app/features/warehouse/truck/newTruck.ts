import type { Photo } from '@/utils/photos';
import { collectErrors } from '@/utils/validation';

import { type Entry, leftoverOf } from './pickLists';

/** Fields of a new truck, in the order in which they are sent. */
export interface NewTruck {
  bienSo: string;
  tenLaiXe: string;
  soCMT: string;
  noiDung: string;
  ghiChu: string;
  hinhAnh: Photo[];
}

/** Form for a new truck. Most of what it carries is chosen from lists. */
export interface TruckForm extends NewTruck {
  carrier?: Entry;
  goods?: Entry;
  hasLeftover: boolean;
}

export const emptyTruck: TruckForm = {
  carrier: undefined,
  goods: undefined,
  bienSo: '',
  tenLaiXe: '',
  soCMT: '',
  noiDung: '',
  ghiChu: '',
  hinhAnh: [],
  hasLeftover: false,
};

/** Joins the carrier, the goods and further notes, as the back end has only one field for them. */
export function truckToSend(form: TruckForm): NewTruck {
  const { carrier, goods, hasLeftover, hinhAnh } = form;
  const leftover = hasLeftover ? leftoverOf(goods) : undefined;
  const content = [carrier?.name, goods?.name, leftover?.name, form.noiDung];
  return {
    bienSo: form.bienSo.trim(),
    tenLaiXe: form.tenLaiXe.trim(),
    soCMT: form.soCMT.trim(),
    noiDung: content.flatMap(text => text?.trim() || []).join(' - '),
    ghiChu: form.ghiChu.trim(),
    hinhAnh,
  };
}

export const validateTruck = ({ bienSo, goods, noiDung }: TruckForm) =>
  collectErrors({
    bienSo: [!bienSo.trim(), 'Vui lòng nhập biển số xe'],
    noiDung: [!goods && !noiDung.trim(), 'Vui lòng chọn loại hàng hoặc nhập nội dung'],
  });
