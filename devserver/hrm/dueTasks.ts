/*
 * Answers two requests about deadlines of garment items, with data derived from the demo company
 * and no state of its own. One lists tasks by person, the other lists the production steps of the
 * item codes sent. Dates are worked out from day offsets at each request, so the deadlines move
 * along with the calendar.
 */
import type * as app from '@/features/hrm/dueTasks/requests';

import type { Area, ReplyTo } from '../area';
import { branchesSewing, colleagues, items, lastLeavesIn, type Person, sewnSince } from '../company';
import { day, pick, written } from '../demo';

/**
 * Cuts the written day to its first ten characters, leaving out whatever follows the date.
 */
const dated = (offset: number) => written(day(offset)).slice(0, 10);

/** Due tasks of office staff: the person's own, and those of two colleagues. */
export const dueTasks: Area = accounts => {
  // Gives a person two items, chosen from the personnel number: 16 asks for entries 16 and 19.
  const entryOf = ({ maNS, maNSID, hoTen, avatarUrl, tenPhongBan, tenDonVi }: Person) => ({
    maNS,
    hoTen,
    avatarUrl,
    phongBan: tenPhongBan,
    donVi: tenDonVi,
    tasks: [0, 1].map(number => ({
      tieuDe: pick(items, maNSID + number * 3).maHang,
      data: [
        { dateline: dated(0), text: 'Duyệt quy cách đóng gói' },
        { dateline: dated(1), text: 'Chốt số lượng xuất' },
      ],
    })),
  });
  // In the second route, results follow the order of the company's items, not of the codes sent,
  // and codes that match no item are left out. The shipping date and the last step share one
  // source, so they agree.
  return {
    routes: {
      'GET /zund/api/hrm/due-tasks': ({
        query,
      }): { results: ReplyTo<typeof app.getHrm_Timeline_PendingToDay> } => {
        // An unknown code, a missing one and a person without isNhanVien all give an empty list,
        // not an error.
        const person = accounts.of(query.maNSCheck ?? '')?.person;
        if (!person?.isNhanVien) return { results: [] };
        return { results: [person, pick(colleagues, person.maNSID), pick(colleagues, 16)].map(entryOf) };
      },
      'POST /zund/api/hrm/due-tasks/of-user': ({
        body,
      }): { results: ReplyTo<typeof app.getHrm_Timeline_PendingUser> } => ({
        results: items
          .filter(({ maHang }) => body.listMaHang.includes(maHang))
          .map(({ maHang, maHang_ID, tenKhachHang, tenKieuDangSanPham, pos }) => ({
            maHang,
            tenKhachHang,
            chiNhanhSX: branchesSewing(maHang)[0].tenCN,
            tenLoaiSanPham: tenKieuDangSanPham,
            ngayXuatHang: day(lastLeavesIn(pos[1])),
            data: [
              { time: dated(-40), title: 'Duyệt mẫu trước sản xuất', description: '' },
              { time: dated(sewnSince({ maHang_ID })), title: 'Vào chuyền', description: '' },
              { time: dated(0), title: 'Duyệt quy cách đóng gói', description: '' },
              { time: dated(1), title: 'Chốt số lượng xuất', description: 'Gửi khách hàng trước 16 giờ' },
              { time: dated(lastLeavesIn(pos[1])), title: 'Xuất chuyến cuối', description: '' },
            ],
          })),
      }),
    },
  };
};
