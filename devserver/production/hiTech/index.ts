/*
 * Answers two read routes from 57 generated orders held in one list. The list route filters and
 * pages the full records before cutting them down to four fields, while the detail route looks a
 * record up by id and adds its description and one picture.
 */
import type * as app from '@/features/production/hiTech/requests';

import type { Area, ReplyTo } from '../../area';
import { clerk } from '../../company';
import { day, pick, times } from '../../demo';
import { passes, records } from '../../records';

const PAGE = 20;

const software: [name: string, wish: string][] = [
  ['Theo dõi năng suất chuyền', 'Bảng điện tử ở đầu chuyền, cập nhật mỗi 15 phút.'],
  ['Quản lý kho vải', 'Quét mã cây vải khi nhập, xuất và kiểm kê.'],
  ['Đặt suất ăn ca', 'Công nhân chọn món trước 9 giờ, nhà bếp nhận số suất theo ca.'],
  ['Lịch bảo trì máy may', 'Nhắc lịch bảo trì và lưu phụ tùng đã thay.'],
  ['Đăng ký xe đưa đón', 'Đăng ký điểm đón theo tuần, tài xế xem danh sách.'],
];

const order = (id: number) => {
  const [tenPhanMem, moTa] = pick(software, id);
  // The name gets a suffix once ids run past the five entries: id 5 has none, ids 6 to 10 get
  // "(đợt 2)". Ids up to 8 have `loai` 1, 9 to 11 have 2, later ones 3.
  return {
    id,
    loai: id <= 8 ? 1 : id <= 11 ? 2 : 3,
    tenPhanMem: `${tenPhanMem}${id > software.length ? ` (đợt ${Math.ceil(id / software.length)})` : ''}`,
    tenDonVi: clerk(id).maBoPhan,
    ngayDatHang: day(-id * 3),
    moTa,
  };
};

/** Software ordered from the company's own unit LUM. */
export const hiTech: Area = () => {
  const orders = records(times(57, order), 'id', 'LUM_404', 'Không tìm thấy đơn đặt phần mềm');
  // `loai` serves the filter alone and is not sent, so the filter has to run before the mapping.
  return {
    routes: {
      'GET /zund/api/lum/orders': ({ query }): ReplyTo<typeof app.loadOrders> =>
        orders
          .page(query, PAGE, ({ loai }) => [passes(query.loai, loai)])
          .map(({ id, tenPhanMem, tenDonVi, ngayDatHang }) => ({ id, tenPhanMem, tenDonVi, ngayDatHang })),
      'GET /zund/api/lum/orders/:id': ({ params }): ReplyTo<typeof app.loadOrderDetail> => {
        const { id, moTa } = orders.find(params.id);
        return {
          detail: { moTa },
          files: [{ tenFile: 'Phác thảo màn hình.png', duongDan: `covers/lum-${id}.png` }],
        };
      },
    },
  };
};
