import { times, written } from '../../demo';

const byCause: [cause: string, solutions: [name: string, department: string, unreachable?: string][]][] = [
  [
    'Tay nghề công nhân',
    [
      ['Hướng dẫn lại thao tác', 'Tổ trưởng chuyền'],
      ['Đổi người may', 'Tổ trưởng chuyền'],
    ],
  ],
  [
    'Máy chưa chỉnh đúng',
    [
      ['Chỉnh lại máy', 'Tổ cơ điện'],
      ['Thay kim, thay chỉ', 'Tổ cơ điện'],
    ],
  ],
  ['Rập sai', [['Kiểm tra lại rập', 'Phòng Kỹ thuật', 'Phòng Kỹ thuật chưa có người nhận thông báo']]],
  [
    'Vải lỗi',
    [
      ['Đổi bán thành phẩm', 'Tổ cắt'],
      ['Báo nhà cung cấp', 'Kho nguyên phụ liệu'],
    ],
  ],
];

/** Solutions for each cause of a fault, with the department in charge. */
export const solutions = byCause
  .flatMap(([nguyenNhan, ways], cause) =>
    ways.map(([giaiPhap, name, message = 'OK']) => ({
      id_NguyenNhan: cause + 1,
      nguyenNhan,
      giaiPhap,
      department: { name, message },
    })),
  )
  .map((solution, index) => ({ ...solution, id_GiaiPhap: index + 1 }));
export type Solution = (typeof solutions)[number];

export interface Criterion {
  id_TieuChi: number;
  id_NhomTieuChi: number;
  nhomTieuChi: string;
  tenTieuChi: string;
  /** Item that the criterion was added for; missing if it applies to all items. */
  maHang?: string;
}

export const criteria = Object.entries({
  'Những lỗi chính': ['Bỏ mũi, đứt chỉ', 'Sụp mí, hở đường may', 'Lệch đối xứng', 'Vết bẩn, dính dầu'],
  'Ngoại quan': ['Còn chỉ thừa', 'Ủi bóng vải', 'Khác ánh màu giữa các chi tiết'],
  'Thông số và nhãn': ['Thông số trong dung sai', 'Đúng nhãn cỡ, nhãn sử dụng'],
}).flatMap(([nhomTieuChi, names], group): Criterion[] =>
  names.map((tenTieuChi, index) => ({
    id_TieuChi: 10 * (group + 1) + index,
    id_NhomTieuChi: group + 1,
    nhomTieuChi,
    tenTieuChi,
  })),
);

const FIRST_HOUR = 8;
/** Hours at which the lines are checked. */
export const hourMarks = times(9, id_MocGio => ({
  id_MocGio,
  ten_MocGio: `${String(FIRST_HOUR + id_MocGio - 1).padStart(2, '0')}:00`,
}));

/** Returns the current hour mark; `undefined` outside working hours. */
export const currentMark = () => {
  const hour = Number(written(Date.now()).slice(11, 13));
  return hourMarks.find(({ id_MocGio }) => id_MocGio === hour - FIRST_HOUR + 1);
};
