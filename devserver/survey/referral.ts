/*
 * Keeps a list of referred job candidates in memory and answers the requests to list, add, change,
 * delete and hide them. A posted entry passes through listed, which checks it and renames its
 * fields, and then either updates a stored record or goes to the top of the list. Changing and
 * deleting both go through ownOf, so a record's referrer alone can do either. Hiding leaves the
 * record stored and just keeps it out of the list.
 */
import type * as app from '@/features/survey/referral/requests';
import type { SavedReferral } from '@/features/survey/referral/types';

import type { Area, ReplyTo } from '../area';
import { branches, colleagues, type Person, units } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, records } from '../records';

const PAGE = 15;

const workAreas = [
  ...branches.map(({ tenCN }, index) => ({ id: index + 1, tenKhuVuc: tenCN })),
  { id: branches.length + 1, tenKhuVuc: 'Khu vực nào cũng được' },
];

const names = ['Nguyễn Thị Hạnh', 'Trần Minh Tâm', 'Lê Thị Ngọc Diễm', 'Phạm Văn Út', 'Huỳnh Tấn Phát'];
const schooling = ['Tốt nghiệp lớp 9', 'Tốt nghiệp lớp 12', 'Trung cấp may', 'Cao đẳng kế toán'];
const wishes = ['Công nhân may', 'Công nhân cắt', 'Nhân viên kiểm hàng', ''];

const enteredBy = ({ maNS_ID, hoTen, tenDonVi }: Person) => ({
  created_MaNS_ID: maNS_ID,
  hoTen_NguoiGioiThieu: hoTen,
  tenDonViCha_NguoiGioiThieu: tenDonVi,
});

/**
 * The birth year is spread over 1985 to 2006: number 3 gives 1985 + 21 = 2006, and number 4 wraps
 * round to 1985 + 28 % 22 = 1991.
 */
const referral = (number: number) => ({
  id: number,
  hoTen: pick(names, number),
  namSinh: 1985 + ((number * 7) % 22),
  soDienThoai: `09${String(12_345_678 + number * 1_234_567).slice(0, 8)}`,
  hocVan: pick(schooling, number),
  diaChi: `Ấp ${1 + (number % 6)}, ${pick(units, number).tenTat}`,
  viTriCongViec: pick(wishes, number),
  idKhuVucLV: pick(workAreas, number).id,
  gioiThieuBanThan: number % 3 ? '' : 'Đã may hai năm ở xưởng gần nhà, muốn làm ca ngày',
  createdAt: day(-Math.floor(number / 3), 9),
  ...enteredBy(pick(colleagues, number)),
});

/** Renames the submitted fields, which have other names in the list. */
function listed({ viTriCV, khuVuc, gioiThieu, ...same }: SavedReferral) {
  // The area is compared without conversion, so khuVuc must come as a number; the text '1' would
  // match no area and be refused.
  if (!same.hoTen?.trim() || !same.namSinh || !workAreas.some(({ id }) => id === khuVuc)) {
    throw new Refusal(400, 'GTNS_400', 'Thiếu thông tin người được giới thiệu');
  }
  return { ...same, viTriCongViec: viTriCV, idKhuVucLV: khuVuc, gioiThieuBanThan: gioiThieu };
}

export const referrals: Area = () => {
  const referrals = records(times(40, referral), 'id', 'GTNS_404', 'Không tìm thấy người được giới thiệu');
  const hidden = new Set<number>();
  const ownOf = (id: unknown, { maNS_ID }: Person) => {
    const held = referrals.find(id);
    if (held.created_MaNS_ID !== maNS_ID) {
      throw new Refusal(403, 'GTNS_403', 'Chỉ người giới thiệu mới được thay đổi');
    }
    return held;
  };
  return {
    routes: {
      'GET /zund/api/referrals': ({ query }): ReplyTo<typeof app.askReferrals> => ({
        results: referrals.page(query, PAGE, ({ id, hoTen }) => [
          !hidden.has(id),
          matchesSearch(query.search, hoTen),
        ]),
      }),
      'GET /zund/api/referrals/work-areas': (): ReplyTo<typeof app.getDM_KhuVucLamViec> => ({
        results: workAreas,
      }),
      'POST /zund/api/referrals': ({ body }, user) => {
        // An absent or zero ID means a new entry. Taking id out of entered keeps Object.assign
        // from touching the stored record's ID.
        const { id, ...entered } = listed(body);
        if (id) Object.assign(ownOf(id, user), entered);
        else {
          const added = { ...entered, id: referrals.newId(), createdAt: new Date().toISOString() };
          referrals.all.unshift({ ...added, ...enteredBy(user) });
        }
        return { results: 1 };
      },
      'DELETE /zund/api/referrals/:id': ({ params }, user) => {
        referrals.remove(ownOf(params.id, user).id);
        return { results: 1 };
      },
      'DELETE /zund/api/referrals/:id/shown': ({ params }) => {
        // The set holds the record's own numeric ID, because the list's filter looks that up
        // strictly and wouldn't match the text from the path.
        hidden.add(referrals.find(params.id).id);
        return { results: 1 };
      },
    },
  };
};
