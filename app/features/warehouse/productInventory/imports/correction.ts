import { isEqual_OBJECT } from '@/utils/common';

import { nameOfMauCo } from '../lines/MauCoRow';
import { contentsText } from '../mauCo';
import type * as T from './types';

type Lines = Pick<T.ImportUpdate, 'listMauCo' | 'listCarton'>;

/** The lines of a stored import with the quantities that were sent. Undefined where it lacks one of them. */
export function withQuantities({ listMauCo, listCarton }: Lines, sent: T.ImportRequest): Lines | undefined {
  const quantities = new Map([
    ...sent.listMauCo.map(line => [nameOfMauCo(line), Number(line.soLuong_SanPham)] as const),
    ...sent.listCarton.map(line => [contentsText(line.mauCo), Number(line.soLuong_Nhap)] as const),
  ]);
  const take = (name: string) => {
    const quantity = quantities.get(name) ?? 0;
    quantities.delete(name);
    return quantity;
  };
  const lines = {
    listMauCo: listMauCo.map(line => ({ ...line, soLuong_SanPham: take(nameOfMauCo(line)) })),
    listCarton: listCarton.map(line => ({ ...line, soLuong: take(contentsText(line.mauCo)) })),
  };
  return quantities.size ? undefined : lines;
}

/** Whether a stored import is what this request has become. */
export const isOf = (sent: T.ImportRequest, { listMauCo, listCarton }: Lines) =>
  isEqual_OBJECT(withQuantities({ listMauCo, listCarton }, sent), { listMauCo, listCarton });

/** Of a stored import nothing but quantities can be corrected. */
export function isSameBesidesLines(one: T.ImportRequest, other: T.ImportRequest) {
  const lines = { listMauCo: [], listCarton: [] };
  return isEqual_OBJECT({ ...one, ...lines }, { ...other, ...lines });
}
