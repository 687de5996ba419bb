/*
 * Holds the fixed data that the park of machines is built from: locations, groups of machines,
 * faults, maintenance jobs and spare parts. Everything about a group is written once in `kinds`,
 * and the exports are flat views of it, linked by `id_NhomTaiSan`, the position in `kinds` plus
 * one. Reordering `kinds` therefore changes the group's ID in all of them together. Stock is the
 * exception to the fixed data: it changes while the server runs, so `spareParts` builds a new list
 * at each call.
 */
import { departments } from '../company';
import { times } from '../demo';
import { part } from '../records';

/** Locations of machines: one for each team, with a QR code on its wall. */
export const locations = departments
  .filter(({ maBoPhan }) => /^(CM\d|CAT|HT)$/.test(maBoPhan))
  .map(({ phongBanID: id_ViTri, tenPhongBan: tenViTri, maDonVi: maChiNhanh, tenDonVi: tenChiNhanh }) => ({
    id_ViTri,
    tenViTri,
    maChiNhanh,
    tenChiNhanh,
    qrcode: `location-${id_ViTri}`,
  }));
/**
 * The ID is that of the team's department, so a department with ID 12 gives the QR code
 * `location-12`, which must match a scanned code exactly.
 */
export type Location = (typeof locations)[number];

/**
 * These rows are read by position. Two neighbouring texts that are swapped still pass the type
 * check, so keep to the order of the labels.
 */
type Fault = [loiThuongGap: string, noiDung_SC: string, timeXuLy: number];
type Job = [tenCongViec: string, noiDung: string, thoiGianThucHien: number];
/**
 * `donGia` is the price of one `donViTinh`, and `tonKho` the stock at the start, which falls as
 * parts are taken.
 */
type PartRow = [kyHieu: string, tenTaiSan: string, donViTinh: string, donGia: number, tonKho: number];

/**
 * Shared by the first three groups, so a change here alters the jobs of all three.
 */
const sewingJobs: Job[] = [
  ['Vệ sinh máy', 'Tháo mặt nguyệt, răng cưa; chải sạch bụi vải, thổi khí khoang ổ chao', 15],
  ['Châm dầu', 'Kiểm tra mức dầu, châm đến vạch trên; chạy không tải 2 phút', 5],
  ['Kiểm tra mũi may', 'May thử 3 lớp vải, chỉnh lực căng chỉ và chân vịt', 10],
];

/** Groups of machines, with their common faults, maintenance jobs and spare parts. */
const kinds: { ten: string; ma: string; model: string; faults: Fault[]; jobs: Job[]; parts: PartRow[] }[] = [
  {
    ten: 'Máy may 1 kim',
    ma: '1K',
    model: 'điện tử',
    faults: [
      ['Bỏ mũi', 'Chỉnh khoảng hở ổ chao và kim, thay kim', 15],
      ['Đứt chỉ', 'Mài lại mỏ ổ, chỉnh lực căng chỉ trên', 10],
      ['Kẹt ổ chao', 'Tháo ổ, lấy chỉ rối, tra dầu', 30],
      ['Chảy dầu', 'Thay phớt trục chính', 45],
    ],
    jobs: sewingJobs,
    parts: [
      ['KIM-DBX1-11', 'Kim DB×1 số 11', 'cây', 4500, 400],
      ['OC-1K-05', 'Ổ chao máy 1 kim', 'cái', 285000, 12],
      ['CV-1K-01', 'Chân vịt nhựa', 'cái', 18000, 60],
      ['PHOT-TC-20', 'Phớt dầu trục chính 20 mm', 'cái', 32000, 25],
    ],
  },
  {
    ten: 'Máy vắt sổ 4 chỉ',
    ma: 'VS',
    model: 'siêu tốc',
    faults: [
      ['Đứt chỉ móc', 'Chỉnh móc dưới, thay chỉ dẫn', 15],
      ['Dao xén không đứt', 'Mài dao dưới, thay dao trên', 20],
    ],
    jobs: sewingJobs,
    parts: [
      ['DAO-VS-T', 'Dao trên máy vắt sổ', 'cái', 95000, 18],
      ['KIM-DCX27-11', 'Kim DC×27 số 11', 'cây', 5200, 300],
    ],
  },
  {
    ten: 'Máy đánh bông kansai',
    ma: 'KS',
    model: '3 kim',
    faults: [
      ['Sùi chỉ', 'Chỉnh lực căng và móc chỉ', 20],
      ['Gãy kim', 'Chỉnh mặt nguyệt, thay kim', 10],
    ],
    jobs: sewingJobs,
    parts: [['KIM-UYX128-10', 'Kim UY×128 số 10', 'cây', 6800, 200]],
  },
  {
    ten: 'Bàn ủi hơi hút chân không',
    ma: 'UI',
    model: '220 V',
    faults: [
      ['Không nóng', 'Đo và thay điện trở nhiệt', 30],
      ['Rò hơi', 'Thay gioăng van hơi', 20],
    ],
    jobs: [
      ['Xả cặn', 'Xả cặn nồi hơi, súc hai lần nước sạch', 20],
      ['Đo cách điện', 'Đo điện trở cách điện của thân bàn ủi, ghi kết quả', 10],
    ],
    parts: [
      ['DTN-UI-1000', 'Điện trở nhiệt 1000 W', 'cái', 165000, 8],
      ['GIOANG-08', 'Gioăng van hơi 8 mm', 'cái', 7000, 90],
    ],
  },
  {
    ten: 'Máy cắt vải đứng',
    ma: 'CV',
    model: '10 inch',
    faults: [
      ['Lưỡi cắt cùn', 'Thay lưỡi và đá mài', 15],
      ['Mô tơ nóng', 'Vệ sinh, thay chổi than', 40],
    ],
    jobs: [['Vệ sinh và bôi trơn', 'Thổi bụi mô tơ, tra mỡ rãnh trượt', 20]],
    parts: [
      ['LUOI-CV-10', 'Lưỡi dao cắt đứng 10 inch', 'cái', 58000, 40],
      ['CT-CV-02', 'Chổi than mô tơ cắt', 'cặp', 45000, 15],
    ],
  },
];

/**
 * The order matters beyond the IDs: the park picks `groups[4]` for the cutting team, `groups[3]`
 * for the finishing team and one of the first three for the others.
 */
export const groups = kinds.map(({ ten, ma, model }, index) => ({
  id_NhomTaiSan: index + 1,
  tenNhomTaiSan: ten,
  ma,
  model,
}));

/** Common faults of each group of machines, and the time that a repair takes. */
export const norms = kinds.flatMap(({ faults }, group) =>
  faults.map(([loiThuongGap, noiDung_SC, timeXuLy], index) => ({
    id_DinhMucTime_SC: 10 * (group + 1) + index,
    id_NhomTaiSan: group + 1,
    loiThuongGap,
    noiDung_SC,
    timeXuLy,
  })),
);
/**
 * A norm's ID is ten times its group's ID plus the position of the fault: the second fault of
 * group 3 has 31. With more than ten faults, a group's IDs would run into those of the next group.
 */
export type Norm = (typeof norms)[number];

/**
 * Expects an ID from 1 to the number of groups; any other finds no entry in `kinds` and throws.
 * Each call makes new objects, so callers can't alter the catalogue through them.
 */
export const jobsOf = (id_NhomTaiSan: number) =>
  kinds[id_NhomTaiSan - 1].jobs.map(([tenCongViec, noiDung, thoiGianThucHien]) => ({
    tenCongViec,
    noiDung,
    thoiGianThucHien,
  }));

/** Initial stock of spare parts. Each fits one group of machines, or all if `id_NhomTaiSan` is null. */
export const spareParts = () =>
  [
    ...kinds.flatMap(({ parts }, group) => parts.map(part => ({ part, id_NhomTaiSan: group + 1 }))),
    ...times(28, number => ({
      part: [`OC-M${number + 2}`, `Ốc lục giác M${number + 2}`, 'con', 500 * number, 150] as PartRow,
      id_NhomTaiSan: null,
    })),
  ].map(({ part: [kyHieu, tenTaiSan, donViTinh, donGia, tonKho], id_NhomTaiSan }) => ({
    /** ID of the kind of part, which several parts share. */
    id_ChungLoaiTS: 300 + (id_NhomTaiSan ?? 0),
    kyHieu,
    tenTaiSan,
    donViTinh,
    donGia,
    id_NhomTaiSan,
    /** Quantity in stock. */
    tonKho,
  }));
/**
 * Besides the parts of each group there are 28 sizes of bolt that fit all machines, from M3 at 500
 * to M30 at 14000. They have a null group and so the kind 300, whereas parts of group 2 have 302.
 */
export type SparePart = ReturnType<typeof spareParts>[number];

/** Fields of a spare part that all lists return. */
export const partTold = (sparePart: SparePart) =>
  part(sparePart, 'id_ChungLoaiTS', 'kyHieu', 'tenTaiSan', 'donViTinh');
