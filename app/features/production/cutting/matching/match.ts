import { rebaseCriteria } from '@/components/criteria/rebase';
import type { Filled } from '@/components/criteria/useCriteriaForm';
import { wholeRecord } from '@/services/response/rawValues';
import { readNumber, sumOf } from '@/utils/numbers';
import { hasWords } from '@/utils/vietnamese';

import type { PhoiKienItem } from './types';

/** Rules for putting cut parts into baskets. */

export const lineId = ({ id_ThuTuTrai, tenCo_SanPham, id_GioPhoiKien }: PhoiKienItem) =>
  `${id_ThuTuTrai} ${tenCo_SanPham} ${id_GioPhoiKien}`;

const countOf = ({ soSanPham_PhoiKien }: Pick<PhoiKienItem, 'soSanPham_PhoiKien'>) =>
  readNumber(String(soSanPham_PhoiKien)) ?? 0;

/**
 * For a line without a basket, fills in the number of parts that aren't matched yet. `wholeRecord` makes
 * missing fields count as empty: otherwise they would keep what the user has just put into a basket.
 */
export function offered(line: PhoiKienItem): PhoiKienItem {
  if (line.id_GioPhoiKien !== 0) return line;
  const open = wholeRecord(line);
  return countOf(line) === 0 ? { ...open, soSanPham_PhoiKien: line.soSP_ConLai || line.tong_SoSP } : open;
}

const isTyped = (value: number | string) => value !== 0 && String(value).trim() !== '';

/** Whether a line can be sent. A count of 0 is let through here, as `validateLine` rejects it with a message. */
export const isComplete = ({ gioPhoiKien, soSanPham_PhoiKien }: PhoiKienItem) =>
  isTyped(gioPhoiKien) && String(soSanPham_PhoiKien).trim() !== '';

export const lineName = ({ thuTuTrai, dauBan, tenCo_SanPham }: PhoiKienItem) =>
  `Thứ tự trải ${thuTuTrai}, bàn ${dauBan}, cỡ ${tenCo_SanPham}`;

/** Checks the sum of all lines, including unchanged ones. */
export const validateSum = (lines: readonly PhoiKienItem[], sl_SanPham: number) =>
  sumOf(lines, countOf) > sl_SanPham &&
  'Số lượng phối kiện đang lớn hơn tổng số, vui lòng kiểm tra lại toàn bộ';

export function validateLine(line: PhoiKienItem) {
  const { ngayTrai, tenCo_SanPham, thuTuTrai, soSP_ConLai, tong_SoSP } = line;
  const count = countOf(line);
  if (!Number.isInteger(count) || count < 1) {
    return `Ngày trải ${ngayTrai} - cỡ ${tenCo_SanPham}: Số sp phối kiện không được lớn hơn 0`;
  }
  return (
    count > (soSP_ConLai || tong_SoSP) &&
    `Ngày trải ${ngayTrai} - thứ tự trải ${thuTuTrai}: Số sp phối kiện không được lớn hơn số sp còn lại`
  );
}

export const savedLine = (line: PhoiKienItem) => ({
  soSanPham_PhoiKien: countOf(line),
  id_ThuTuTrai: line.id_ThuTuTrai,
  viTriPhoiKien: line.viTriPhoiKien,
  gioPhoiKien: readNumber(String(line.gioPhoiKien)) ?? 0,
  id_GioPhoiKien: line.id_GioPhoiKien,
  tenCo_SanPham: line.tenCo_SanPham,
});
export type SavedLine = ReturnType<typeof savedLine>;

const entry = (field: 'soSanPham_PhoiKien' | 'gioPhoiKien' | 'viTriPhoiKien', label: string) => ({
  fields: [field],
  textOf: (line: PhoiKienItem) => `${label} ${line[field]}`,
});

/** Returns the changed lines to send. Colleagues' changes to baskets that were filled before are merged in. */
export function onNewestBaskets(
  { changed, baseVersions }: Pick<Filled<PhoiKienItem>, 'changed' | 'baseVersions'>,
  newest: readonly PhoiKienItem[],
) {
  const baskets = newest.filter(({ id_GioPhoiKien }) => id_GioPhoiKien > 0);
  const { rows, replaced } = rebaseCriteria({ rows: changed, baseVersions }, baskets, {
    idOf: lineId,
    titleOf: lineName,
    entries: [
      entry('soSanPham_PhoiKien', 'Số sản phẩm PK'),
      entry('gioPhoiKien', 'Giỏ phối kiện'),
      entry('viTriPhoiKien', 'Vị trí để BTP'),
    ],
  });
  const lines = changed.map(line => rows.find(row => lineId(row) === lineId(line)) ?? line);
  return { lines, replaced };
}

/** Whether a line has every word of a search, such as "ban5". */
export function matchesSearch(line: PhoiKienItem, search: string) {
  const { ngayTrai, dauBan, tenChungLoaiVatTu_Goc, ten_NhanSu_Trai, maHang, tenSoDo, tenMau_SanPham } = line;
  return hasWords(
    `${ngayTrai} - Bàn${dauBan} - ${tenChungLoaiVatTu_Goc} - Thợtrải${ten_NhanSu_Trai} - ${maHang} - Cỡ${tenSoDo} - Màu${tenMau_SanPham}`,
    search,
  );
}
