import type { Machine } from './requests';

export const LIST_TRANSFER_TYPE = [
  { id_LoaiDeNghi: 1, tenLoai: 'Đề nghị thanh lý' },
  { id_LoaiDeNghi: 2, tenLoai: 'Đề nghị giữ lại' },
  { id_LoaiDeNghi: 3, tenLoai: 'Đề nghị điều chuyển' },
];

/** Returns why the proposal can't be sent: its reason is missing, or an earlier proposal is still open. */
export function proposalRefusal({ listDeNghi }: Pick<Machine, 'listDeNghi'>, lyDo: string) {
  if (!lyDo.trim()) return 'Vui lòng nhập lý do';
  const waiting = listDeNghi.find(({ isTiepNhan }) => !isTiepNhan);
  if (!waiting) return undefined;
  const type = LIST_TRANSFER_TYPE.find(({ id_LoaiDeNghi }) => id_LoaiDeNghi === waiting.idLoaiDeNghi);
  return type ? `Thiết bị đã được: ${type.tenLoai}` : 'Thiết bị đã được đề nghị';
}
