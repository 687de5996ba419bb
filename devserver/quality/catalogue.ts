/*
 * Holds fixed lists for the quality demo: errors by cause, stations, clusters and garment parts,
 * plus the items now on each line. Errors, causes, clusters and parts get their IDs from their
 * place in a list, so reordering a list changes IDs.
 */
import type { CatalogueError } from '@/features/quality/qcLine/types';

import { items, itemsOf, sewingTeams } from '../company';

/**
 * A sixth cause also needs a letter in 'ABCDE' below, or its codes would begin with 'undefined'.
 */
const byCause: [cause: string, errors: string[]][] = [
  ['Thao tác may', ['Bỏ mũi', 'Sụp mí', 'Đường may cong', 'Nhăn đường may', 'Hở đường may', 'May lệch canh']],
  ['Máy móc thiết bị', ['Đứt chỉ', 'Căng chỉ', 'Dính dầu máy', 'Thủng do kim']],
  ['Nguyên phụ liệu', ['Lỗi sợi', 'Khác ánh màu', 'Nút vỡ', 'Dây kéo kẹt']],
  ['Cắt và ép keo', ['Sai rập', 'Bong keo', 'Lệch sọc']],
  ['Hoàn thiện', ['Còn chỉ thừa', 'Ủi bóng vải', 'Vết bẩn']],
];

export const colourOfCause = ['#e67e00', '#2085ef', '#7e00e6', '#00AC7B', '#818790'];

/**
 * 'Dính dầu máy' is the third error of the second cause, so it gets `maLoi` 203 and `codeItem`
 * 'B3'.
 */
export const errors: CatalogueError[] = byCause.flatMap(([tenNguyenNhan, names], cause) =>
  names.map((tenLoi, index) => ({
    maLoi: 100 * (cause + 1) + index + 1,
    codeItem: `${'ABCDE'[cause]}${index + 1}`,
    tenLoi,
    maNguyenNhan: cause + 1,
    tenNguyenNhan,
  })),
);

/** Inspection stations; `loaiKiem` is 0 for in-line and 1 for end-line. */
export const stations = [
  { id: 2, tenCum: 'Đầu chuyền', loaiKiem: 0 },
  { id: 3, tenCum: 'Giữa chuyền', loaiKiem: 0 },
  { id: 5, tenCum: 'Cuối chuyền', loaiKiem: 1 },
  { id: 7, tenCum: 'Sau là', loaiKiem: 1 },
  { id: 19, tenCum: 'Sau giặt', loaiKiem: 1 },
];

export const clusters = ['Cụm thân', 'Cụm tay', 'Cụm cổ', 'Cụm lắp ráp'].map((tenCum, index) => ({
  cumID: index + 1,
  tenCum,
}));

const partsOf: Record<string, string[]> = {
  'Áo khoác gió': ['Thân trước', 'Thân sau', 'Tay áo', 'Nón', 'Dây kéo', 'Túi', 'Lai áo'],
  'Quần dài nữ': ['Thân trước', 'Thân sau', 'Lưng quần', 'Cửa quần', 'Túi sau', 'Lai quần'],
  'Áo thun cổ tròn': ['Thân trước', 'Thân sau', 'Tay áo', 'Cổ áo', 'Lai áo'],
  'Váy liền thân': ['Thân trên', 'Chân váy', 'Tay', 'Cổ', 'Dây kéo lưng'],
};

/** Items that each line is sewing at the moment. */
export const sewn = sewingTeams.flatMap(({ phongBanID }) =>
  itemsOf(phongBanID).map(({ id_danChuyen: id, maHang_ID }) => ({
    id,
    phongBanID,
    item: items.find(item => item.maHang_ID === maHang_ID)!,
  })),
);

/**
 * An item with `maHang_ID` 12 has parts 120, 121 and so on, unique for up to ten parts. Throws if
 * the item's `tenKieuDangSanPham` is not a key of `partsOf`.
 */
export const partsOfItem = (item: (typeof items)[number]) =>
  partsOf[item.tenKieuDangSanPham].map((tenChiTiet, index) => ({
    idChiTietSP: 10 * item.maHang_ID + index,
    tenChiTiet,
  }));
