import type { ComponentProps } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { nameIn } from '@/utils/nameIn';

import type { PlanForm } from '../../auditPlans/PlanForm';
import type { NewPlanLists, PlanAbout } from './types';

/**
 * Fields of the first step: ID field of the records to choose from, label, and message if nothing was chosen.
 * Only the vendor is optional.
 */
const asked = [
  ['donViID', 'Chi nhánh', 'Chọn chi nhánh'],
  ['maKhachHang', 'Khách hàng', 'Chọn khách hàng đánh giá'],
  ['vendorID', 'Nhà cung cấp (vendor)', undefined],
  ['donViDGID', 'Đơn vị đánh giá', 'Chọn đơn vị đánh giá'],
  ['chungChiID', 'Chứng chỉ', 'Chọn chứng chỉ'],
  ['id', 'Loại đánh giá', 'Chọn loại đánh giá'],
] as const;
type Key = (typeof asked)[number][0];
type Choice = ComponentProps<typeof PlanForm<Key>>['choices'][number];

type Row = Record<string, string | number>;

/** Finds the list for a field by the ID that its rows have, as the list's name differs between back ends. */
function optionsOf({ thuMuc_TaiLieu: _, ...lists }: NewPlanLists, key: Key): Choice['items'] {
  const isOfKey = ([first]: Row[]) => asked.find(([id]) => first && id in first)?.[0] === key;
  const rows = Object.values<unknown>(lists).find(
    (list): list is Row[] => Array.isArray(list) && isOfKey(list),
  );
  return (rows ?? []).map(row => ({ id: row[key], name: nameIn(row) ?? String(row[key]) }));
}

export const choicesOf = (lists: FetchResult<NewPlanLists>): Choice[] =>
  asked.map(([key, label, refusal]) => ({
    key,
    label,
    refusal,
    items: lists.data && optionsOf(lists.data, key),
    read: lists,
    placeholder: refusal ?? 'Chưa chọn',
  }));

/** Converts the choices for the request. */
export const planAbout = (chosen: Partial<Record<Key, string | number>>): PlanAbout => {
  const { donViDGID, id, vendorID = null, ...same } = chosen as Record<Key, string | number>;
  return { ...same, vendorID, donViDG_ID: donViDGID, loaiDanhGia: id };
};
