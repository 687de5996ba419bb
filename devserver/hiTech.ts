/*
 * Serves a fixed set of made-up software orders: a paged list for one `loai` at a time, and the
 * details of a single order. Both routes read the array that is built when `hiTech` runs and don't
 * change it, so an id from the list also finds its details.
 */
import type { Part } from './company';
import { day, page, people, pick, times } from './demo';
import { Refusal } from './http';

const PAGE = 20;
const STAGES = ['Chờ duyệt 1', 'Chờ duyệt 2', 'Đã duyệt'];

const software: [name: string, wish: string][] = [
  ['Theo dõi năng suất chuyền', 'Bảng điện tử ở đầu chuyền, cập nhật mỗi 15 phút.'],
  ['Quản lý kho vải', 'Quét mã cây vải khi nhập, xuất và kiểm kê.'],
  ['Đặt suất ăn ca', 'Công nhân chọn món trước 9 giờ, nhà bếp nhận số suất theo ca.'],
  ['Lịch bảo trì máy may', 'Nhắc lịch bảo trì và lưu phụ tùng đã thay.'],
  ['Đăng ký xe đưa đón', 'Đăng ký điểm đón theo tuần, tài xế xem danh sách.'],
];

/**
 * The id alone decides `loai`: up to 8 it is 1, from 9 to 11 it is 2, and above that 3. Ids beyond
 * the five names add a round to the name: 12 gives Math.ceil(12 / 5) = 3, so "(đợt 3)".
 */
const order = (id: number) => {
  const [tenPhanMem, moTa] = pick(software, id);
  return {
    id,
    loai: id <= 8 ? 1 : id <= 11 ? 2 : 3,
    tenPhanMem: `${tenPhanMem}${id > software.length ? ` (đợt ${Math.ceil(id / software.length)})` : ''}`,
    tenDonVi: pick(['P. Cắt', 'Kho NPL', 'P. QLCL', 'Chuyền 5', 'P. KT'], id * 2),
    ngayDatHang: day(-id * 3),
    nguoiDatHang: pick(people, id),
    moTa,
  };
};

/** Software ordered from the company's own unit LUM. */
export function hiTech(): Part {
  const orders = times(57, order);
  return {
    functions: [{ id: 23, stt: 23, name: 'Hi-tech', screen: 'HiTechHome' }],
    routes: {
      'GET /zund/api/lum/orders': ({ query }) =>
        page(
          orders.filter(({ loai }) => loai === Number(query.loai)),
          query,
          PAGE,
        ).map(({ id, tenPhanMem, tenDonVi, ngayDatHang }) => ({ id, tenPhanMem, tenDonVi, ngayDatHang })),
      'GET /zund/api/lum/orders/:id': ({ params }) => {
        const found = orders.find(({ id }) => id === Number(params.id));
        if (!found) throw new Refusal(404, 'LUM_404', 'Không tìm thấy đơn đặt phần mềm');
        // `loai` is left out of the reply and becomes a text instead: 2 reads STAGES[1], "Chờ
        // duyệt 2". A further `loai` would need its own entry in STAGES.
        const { loai, ...detail } = found;
        return {
          detail: { ...detail, trangThai: STAGES[loai - 1] },
          files: [{ tenFile: 'Phác thảo màn hình.png', duongDan: `covers/lum-${found.id}.png` }],
          links: loai === 3 ? [{ tieuDe: 'Bản dùng thử', url: 'https://lum.demo.invalid/' }] : null,
        };
      },
    },
  };
}
