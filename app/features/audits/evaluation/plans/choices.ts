import type { ComponentProps } from 'react';

import type { Reply } from '@/components/hooks/useReply';

import type { PlanForm } from '../../auditPlans/PlanForm';
import type { createLists, PlanAbout } from './types';

type Key = 'donViID' | 'maKhachHang' | 'vendorID' | 'donViDGID' | 'chungChiID' | 'loaiDG';
type Choice = ComponentProps<typeof PlanForm<Key>>['choices'][number];

/** What the first step asks for; the vendor alone can be left out. */
export function choicesOf(lists: Reply<typeof createLists>): Choice[] {
  const { reply } = lists;
  const choice = (key: Key, label: string, refusal: string | undefined, items: Choice['items']): Choice => ({
    key,
    label,
    refusal,
    items,
    read: lists,
    placeholder: refusal ?? 'Chưa chọn',
  });
  return [
    choice(
      ...(['donViID', 'Chi nhánh', 'Chọn chi nhánh'] as const),
      reply?.chiNhanh.map(({ donViID, tenDonVi }) => ({ id: donViID, name: tenDonVi })),
    ),
    choice(
      ...(['maKhachHang', 'Khách hàng', 'Chọn khách hàng đánh giá'] as const),
      reply?.khachHang.map(({ maKhachHang, tenKhachHang }) => ({ id: maKhachHang, name: tenKhachHang })),
    ),
    choice(
      ...(['vendorID', 'Vendor', undefined] as const),
      reply?.vendor.map(({ vendorID, tenVendor }) => ({ id: vendorID, name: tenVendor })),
    ),
    choice(
      ...(['donViDGID', 'Đơn vị đánh giá', 'Chọn đơn vị đánh giá'] as const),
      reply?.donViDG.map(({ donViDGID, tenDonViDG }) => ({ id: donViDGID, name: tenDonViDG })),
    ),
    choice(
      ...(['chungChiID', 'Chứng chỉ', 'Chọn chứng chỉ'] as const),
      reply?.chungChi.map(({ chungChiID, tenChungChi }) => ({ id: chungChiID, name: tenChungChi })),
    ),
    choice(
      ...(['loaiDG', 'Loại đánh giá', 'Chọn loại đánh giá'] as const),
      reply?.loaiDG.map(({ id, tenLoai }) => ({ id, name: tenLoai })),
    ),
  ];
}

/** As it goes out, once everything is chosen that has to be. */
export const planAbout = (chosen: Partial<Record<Key, string | number>>): PlanAbout => ({
  donViID: Number(chosen.donViID),
  maKhachHang: String(chosen.maKhachHang),
  vendorID: chosen.vendorID === undefined ? null : Number(chosen.vendorID),
  donViDG_ID: Number(chosen.donViDGID),
  chungChiID: Number(chosen.chungChiID),
  loaiDanhGia: Number(chosen.loaiDG),
});
