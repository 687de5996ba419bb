import type { Part } from '../company';
import { branches, customers, day, found, items, page, people, pick, times } from '../demo';
import { Refusal } from '../http';

const styles = ['Áo khoác gió', 'Quần dài nữ', 'Áo thun cổ tròn', 'Váy liền thân'];

/** Two items are shipped each fortnight, from half a year ago until long after today. */
const item = (number: number) => {
  const maHang_Goc = pick(items, number);
  const shipped = -180 + 7 * number;
  return {
    maHang: `${maHang_Goc}/${String(number).padStart(2, '0')}`,
    maHang_Goc,
    byDate: `Tuần ${1 + (number % 52)}`,
    ngayXuatHang: day(shipped),
    tenChiNhanh: pick(branches, number).tenCN,
    tenKhachHang: pick(customers, number),
    tenKieuDangSanPham: pick(styles, number),
    tongSoLuong: 1200 + 350 * (number % 23),
    tenDayDu: pick(people, number),
    thayDoi_VatTu: number % 3 === 0,
    thayDoi_GiaFOB: number % 4 === 0,
    thayDoi_GiaCM: number % 5 === 0,
    huy_PheDuyet2: false,
  };
};

const marks = ['thayDoi_VatTu', 'thayDoi_GiaFOB', 'thayDoi_GiaCM', 'huy_PheDuyet2'] as const;

export function itemParameters(): Part {
  const all = times(90, item);
  const find = (code: string) => {
    const item = all.find(({ maHang }) => maHang === code);
    if (!item) throw new Refusal(404, 'MH_404', 'Không tìm thấy mã hàng');
    return item;
  };
  return {
    routes: {
      'GET /zund/api/approval/thong-so-ma-hang': ({ query }) => ({
        result: page(
          all.filter(({ ngayXuatHang, maHang, tenKhachHang }) => {
            const shipped = ngayXuatHang.slice(0, 10);
            return (
              shipped >= query.tuNgay && shipped <= query.denNgay && found(query.search, maHang, tenKhachHang)
            );
          }),
          query,
          30,
        ),
      }),
      'GET /zund/api/approval/thong-so-ma-hang-chi-tiet': ({ query }) => ({ result: find(query.maHang) }),
      'PUT /zund/api/approval/sua-thong-so-ma-hang': ({ body }) => {
        const held = find(body.maHang);
        if (held.ngayXuatHang < day(0)) {
          return { code: 'DA_XUAT_HANG', message: 'Mã hàng đã xuất, không thể thay đổi' };
        }
        for (const mark of marks) held[mark] = body[mark];
        return { code: 200, message: 'Đã lưu thông số mã hàng' };
      },
    },
  };
}
