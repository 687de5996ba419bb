import type * as app from '@/features/hrm/dueTasks/requests';

import type { Area, ReplyTo } from '../area';
import { colleagues, items, type Person } from '../company';
import { day, pick, written } from '../demo';

const dated = (offset: number) => written(day(offset)).slice(0, 10);

/** What is due on the timelines of office staff: their own tasks and those of two colleagues. */
export const dueTasks: Area = accounts => {
  const entryOf = ({ maNS, maNSID, hoTen, avatarUrl, tenPhongBan, tenDonVi }: Person) => ({
    ...{ maNS, hoTen, avatarUrl, phongBan: tenPhongBan, donVi: tenDonVi },
    tasks: [0, 1].map(number => ({
      tieuDe: pick(items, maNSID + number * 3).maHang,
      data: [
        { dateline: dated(0), text: 'Duyệt mẫu trước sản xuất' },
        { dateline: dated(1), text: 'Chốt định mức vải' },
      ],
    })),
  });
  return {
    routes: {
      'GET /zund/api/hrm/due-tasks': ({
        query,
      }): { results: ReplyTo<typeof app.getHrm_Timeline_PendingToDay> } => {
        const person = accounts.of(query.maNSCheck ?? '')?.person;
        if (!person?.isNhanVien) return { results: [] };
        return { results: [person, pick(colleagues, person.maNSID), pick(colleagues, 16)].map(entryOf) };
      },
      'POST /zund/api/hrm/due-tasks/of-user': ({
        body,
      }): { results: ReplyTo<typeof app.getHrm_Timeline_PendingUser> } => ({
        results: items
          .filter(({ maHang }) => body.listMaHang.includes(maHang))
          .map(({ maHang, tenKhachHang, tenKieuDangSanPham }) => ({
            ...{
              maHang,
              tenKhachHang,
              chiNhanhSX: 'Xưởng may Bình Minh',
              tenLoaiSanPham: tenKieuDangSanPham,
            },
            ngayXuatHang: day(24),
            data: [
              { time: dated(-6), title: 'Nhận vải', description: 'Đủ 32 cuộn' },
              { time: dated(0), title: 'Duyệt mẫu trước sản xuất', description: '' },
              { time: dated(1), title: 'Chốt định mức vải', description: 'Gửi khách hàng trước 16 giờ' },
              { time: dated(9), title: 'Vào chuyền', description: '' },
            ],
          })),
      }),
    },
  };
};
