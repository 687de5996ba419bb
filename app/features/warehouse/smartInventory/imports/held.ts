import { call } from '@/store/effects';
import { appendPage, emptyPage, type PagedList } from '@/store/pagedList';

import type { KhoItem, TheKhoCuonItem } from '../types';
import type { notesAt } from './services';
import type { PhieuNhapChiTietItem, PhieuNhapFilter, PhieuNhapItem, PhieuNhapQuery } from './types';

/** What the slices of both kinds of notes hold. */
export const noNotes = {
  listPhieuNhap: emptyPage<PhieuNhapItem>(),
  listKho: [] as KhoItem[],
  phieuNhap: {} as Partial<PhieuNhapItem>,
  listPhieuNhap_ChiTiet: [] as PhieuNhapChiTietItem[],
  listPhieuNhap_TheKhoCuon: [] as TheKhoCuonItem[],
  /** The material whose rolls these are; 0 for all. */
  id_NPL: 0,
};

type Notes = ReturnType<typeof notesAt>;

export const PAGE = 30;

export function* readNotes(
  { getList }: Notes,
  held: PagedList<PhieuNhapItem>,
  { param, loadMore }: { param: PhieuNhapFilter; loadMore: boolean },
) {
  const { data } = yield* call(getList, { ...param, page: loadMore ? held.page + 1 : 1 });
  const listPhieuNhap = appendPage(held, data.result, loadMore, note => note.id_PhieuNhapKho, PAGE);
  return { listPhieuNhap, listKho: data.listKho };
}

export function* readNote({ getDetail }: Notes, param: PhieuNhapQuery) {
  const { data } = yield* call(getDetail, param);
  const { result: phieuNhap, listPhieuNhap_ChiTiet, listPhieuNhap_TheKhoCuon } = data;
  return { phieuNhap, listPhieuNhap_ChiTiet, listPhieuNhap_TheKhoCuon, id_NPL: param.id_NPL };
}
