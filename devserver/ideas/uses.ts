/*
 * Lets people register that they use someone else's idea, and lets holders of a right confirm it.
 * A use starts with no confirmation and 0 points. Confirming it sets the time and the points, and
 * cancelling clears both but keeps the record. Withdrawing removes the record, which is possible
 * only while it is unconfirmed.
 */
import type * as requests from '@/features/ideas/proposals/requests';
import type { confirm, getListIdeasSubscription } from '@/features/ideas/uses/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { Refusal } from '../http';
import { page } from '../records';
import { ideaBookOf, type Use, USE_POINTS } from './book';

const PAGE = 10;

/** Uses of ideas, and their confirmation. */
export const uses: Area = accounts => {
  const { ideas, uses } = ideaBookOf(accounts);
  // Looks the idea up by the id held in the use, so callers must first leave out uses whose idea
  // is gone.
  const rowOf = ({ id, idea, by, at, confirmed }: Use) => {
    const { tieude, author } = ideas.find(idea);
    return {
      id_ytuong_dangkysudung: id,
      id_YTuong: idea,
      tieuDe: tieude,
      nguoiTao: author.maNS,
      tenNguoiTao: author.hoTen,
      maDonVi_NguoiTao: author.maDonVi,
      tenDonVi_NguoiTao: author.tenDonVi,
      tenNguoiDangKy: by.hoTen,
      tenPhongBan_NguoiDK: by.tenPhongBan,
      maDonVi_NguoiDK: by.maDonVi,
      tenDonVi_NguoiDK: by.tenDonVi,
      ngayDK: at,
      isDuyet: !!confirmed,
      ngayDuyet: confirmed,
    };
  };
  return {
    routes: {
      'GET /zund/api/ideas/uses': (
        { query },
        { maNS, maDonVi },
      ): ReplyTo<typeof getListIdeasSubscription> => {
        // `me` selects uses of the user's own ideas, `me_reg` the uses that the user registered,
        // and `chi_nhanh` those registered by people of the user's unit.
        const wanted: Record<string, (use: Use) => boolean> = {
          me: ({ idea }) => ideas.find(idea).author.maNS === maNS,
          me_reg: ({ by }) => by.maNS === maNS,
          chi_nhanh: ({ by }) => by.maDonVi === maDonVi,
        };
        // Deleting an idea does not remove its uses, so these are left out first. That test must
        // stay in front, because `me` looks the idea up. Sorting compares 0 with 1, which puts
        // unconfirmed uses on top and keeps the order within both groups. It works on the filtered
        // copy, not on the stored list.
        const asked = uses.all
          .filter(use => ideas.all.some(({ id }) => id === use.idea) && wanted[query.type](use))
          .sort((a, b) => Number(!!a.confirmed) - Number(!!b.confirmed));
        return { results: page(asked, query, PAGE).map(rowOf) };
      },
      'POST /zund/api/ideas/uses': ({ body }, user): ReplyTo<typeof requests.onChangeDangKySuDungYTuong> => {
        const idea = ideas.find(body.idYTuong);
        if (idea.author.maNS === user.maNS)
          throw new Refusal(400, 'IDEA', 'Không thể đăng ký ý tưởng của chính mình');
        // A second registration is no exception: the reply carries a code and the list stays as it
        // is.
        if (uses.all.some(use => use.idea === idea.id && use.by.maNS === user.maNS))
          return { results: { code: 'IDEA_10' } };
        const at = new Date().toISOString();
        uses.all.unshift({ id: uses.newId(), idea: idea.id, by: user, at, diem: 0 });
        return { results: { code: '' } };
      },
      'POST /zund/api/ideas/uses/withdraw': ({ body }, { maNS }) => {
        // The ids are compared strictly, so the body must hold a number.
        const held = uses.all.find(({ idea, by }) => idea === body.idYTuong && by.maNS === maNS);
        if (held?.confirmed) throw new Refusal(400, 'IDEA', 'Đăng ký đã được xác nhận, không thể hủy');
        // Withdrawing a use that does not exist does nothing and is not refused.
        if (held) uses.remove(held.id);
      },
      'POST /zund/api/ideas/uses/confirm': withRight(
        ['ideaAcceptSubscription', 'ideaAdmin'],
        ({ body }): ReplyTo<typeof confirm> => {
          const use = uses.find(body.idYTuong_DangKySuDung);
          // Confirming twice keeps the time of the first confirmation.
          use.confirmed ??= new Date().toISOString();
          use.diem = USE_POINTS;
          return {
            results: { id_YTuong_DangKySuDung: use.id, isDuyet: true, updatedDuyet_at: use.confirmed },
          };
        },
      ),
      'POST /zund/api/ideas/uses/cancel': withRight(
        ['ideaAcceptSubscription', 'ideaAdmin'],
        ({ body }): ReplyTo<typeof confirm> => {
          const use = uses.find(body.idYTuong_DangKySuDung);
          // With the time cleared, the use can be withdrawn, and a later confirmation gets a new
          // time.
          Object.assign(use, { confirmed: undefined, diem: 0 });
          // The time of the cancellation is only sent in the reply, not stored.
          const updatedDuyet_at = new Date().toISOString();
          return { results: { id_YTuong_DangKySuDung: use.id, isDuyet: false, updatedDuyet_at } };
        },
      ),
    },
  };
};
