/*
 * Serves the parameters of items by shipping date and stores the change marks set on them. `item`
 * derives a record from its number, and the record set keeps 90 of them under the full item code.
 * Dates are compared as text, both in the list's range and in the check that stops changes after
 * shipping.
 */
import type * as app from '@/features/approval/itemParameters/requests';

import type { Area, ReplyTo } from '../area';
import { branches, clerk, items } from '../company';
import { day, pick, times } from '../demo';
import { matchesSearch, records } from '../records';

/** An item is shipped every week, from half a year ago until long after today. */
const item = (number: number) => {
  const { maHang: maHang_Goc, tenKhachHang, tenKieuDangSanPham } = pick(items, number);
  // Item 1 was shipped 173 days ago, item 25 five days ago; item 26 follows in two days and item
  // 90 in 450.
  const shipped = -180 + 7 * number;
  return {
    maHang: `${maHang_Goc}/${String(number).padStart(2, '0')}`,
    maHang_Goc,
    byDate: `Tuần ${1 + (number % 52)}`,
    ngayXuatHang: day(shipped),
    tenChiNhanh: pick(branches, number).tenCN,
    tenKhachHang,
    tenKieuDangSanPham,
    tongSoLuong: 1200 + 350 * (number % 23),
    tenDayDu: clerk(number).hoTen,
    thayDoi_VatTu: number % 3 === 0,
    thayDoi_GiaFOB: number % 4 === 0,
    thayDoi_GiaCM: number % 5 === 0,
    huy_PheDuyet2: false,
  };
};

/**
 * The fields a client may change; the update copies these and ignores the rest of the body.
 */
const marks = ['thayDoi_VatTu', 'thayDoi_GiaFOB', 'thayDoi_GiaCM', 'huy_PheDuyet2'] as const;

export const itemParameters: Area = () => {
  // The number after the slash makes the code unique, as the same base item can come up
  // repeatedly.
  const parameters = records(times(90, item), 'maHang', 'MH_404', 'Không tìm thấy mã hàng');
  return {
    routes: {
      'GET /zund/api/approval/thong-so-ma-hang': ({ query }): ReplyTo<typeof app.getListThongSoMaHang> => ({
        result: parameters.page(query, 30, ({ ngayXuatHang, maHang, tenKhachHang }) => {
          // Cut to the date so that both ends of the range are included; with the time left on,
          // items shipped on the last day would drop out.
          const shipped = ngayXuatHang.slice(0, 10);
          return [
            shipped >= query.tuNgay,
            shipped <= query.denNgay,
            matchesSearch(query.search, maHang, tenKhachHang),
          ];
        }),
      }),
      'GET /zund/api/approval/thong-so-ma-hang-chi-tiet': ({
        query,
      }): ReplyTo<typeof app.getThongSoMaHangDetail> => ({
        result: parameters.find(query.maHang),
      }),
      'PUT /zund/api/approval/sua-thong-so-ma-hang': ({ body }) => {
        const held = parameters.find(body.maHang);
        if (held.ngayXuatHang < day(0)) {
          return { code: 'DA_XUAT_HANG', message: 'Mã hàng đã xuất, không thể thay đổi' };
        }
        // Overwrites all four marks, so the body must carry each of them, also the unchanged ones.
        for (const mark of marks) held[mark] = body[mark];
        return { code: 200, message: 'Đã lưu thông số mã hàng' };
      },
    },
  };
};
