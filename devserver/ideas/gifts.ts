/*
 * Lets people exchange the points of their ideas for gifts, and lists, cancels and confirms these
 * requests. It works on the idea book's live records, and balances are recalculated from them, so
 * adding or removing an exchange is all it takes to change what somebody has left.
 */
import type * as requests from '@/features/ideas/gifts/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { written } from '../demo';
import { Refusal } from '../http';
import { page, passes } from '../records';
import { type Exchange, ideaBookOf, pointsOf, totalsOf, usesOf } from './book';

const PAGE = 10;

/** Day in Vietnam, such as "2026-03-09". */
const dayOf = (at: string) => written(at).slice(0, 10).split('/').reverse().join('-');

/**
 * Flattens the person into the row; `by` itself, with its other fields, isn't sent.
 */
const rowOf = ({ id, by, diem, at, confirmed }: Exchange) => ({
  id_YTuong_DoiQua: id,
  nguoiDK: by.maNS,
  hoTen: by.hoTen,
  tenPhongBan: by.tenPhongBan,
  tenDonVi: by.tenDonVi,
  maDonVi: by.maDonVi,
  diem,
  isDuyet: confirmed,
  ngayDK: at,
});

/** Points that are exchanged for gifts. */
export const gifts: Area = accounts => {
  const book = ideaBookOf(accounts);
  const { exchanges, ideas } = book;
  return {
    holders: { QEL000506: ['ideaAcceptReward'] },
    routes: {
      'GET /zund/api/ideas/totals': ({ query }): ReplyTo<typeof requests.getDiemTongDoiQua_IdeasReport> => ({
        results: totalsOf(book, query.maNS),
      }),
      'GET /zund/api/ideas/scored': ({ query }): ReplyTo<typeof requests.getIdeaListTotal_IdeasReport> => {
        // Includes ungraded ideas, which show 0 points for the grade.
        const own = ideas.all.filter(({ author }) => author.maNS === query.maNS);
        return {
          results: page(own, query, PAGE).map(idea => ({
            tieuDe: idea.tieude,
            ...pointsOf(book, idea),
            luotDK: usesOf(book, idea).length,
          })),
        };
      },
      'GET /zund/api/ideas/gifts': ({ query }): ReplyTo<typeof requests.getListDoiQua_IdeasReport> => ({
        results: exchanges
          .page(query, PAGE, ({ by, at }) => [
            passes(query.maNS.toUpperCase(), by.maNS),
            passes(query.maChiNhanh, by.maDonVi),
            !query.dateFrom || dayOf(at) >= query.dateFrom,
            !query.dateTo || dayOf(at) <= query.dateTo,
          ])
          .map(rowOf),
      }),
      'POST /zund/api/ideas/gifts': ({ body }, user): ReplyTo<typeof requests.requestDoiQua_IdeasReport> => {
        const diem = Number(body.diem);
        // Written as a negation so that NaN, from a missing or non-numeric value, is refused too;
        // `diem < 20` would let it through.
        if (!(diem >= 20)) throw new Refusal(400, 'DIEM', 'Số điểm không hợp lệ');
        if (diem > totalsOf(book, user.maNS).diemConLai)
          throw new Refusal(400, 'DIEM', 'Bạn không còn đủ điểm để đổi quà');
        const at = new Date().toISOString();
        // Added at the front, as the list runs from newest to oldest. The totals in the reply
        // already include it: 100 points left and 30 exchanged give 70.
        exchanges.all.unshift({ id: exchanges.newId(), by: user, diem, at, confirmed: false });
        return { results: totalsOf(book, user.maNS) };
      },
      'POST /zund/api/ideas/gifts/:id/cancel': ({ params }, { maNS }) => {
        const { id, by, confirmed } = exchanges.find(params.id);
        // Only the requester can cancel, and only before confirmation.
        if (by.maNS !== maNS || confirmed)
          throw new Refusal(400, 'DOI_QUA', 'Yêu cầu đã được duyệt, không thể hủy');
        exchanges.remove(id);
      },
      'POST /zund/api/ideas/gifts/:id/confirm': withRight(['ideaAcceptReward', 'ideaAdmin'], ({ params }) => {
        // The balance stays the same, since the points were deducted on request. From now on,
        // cancelling is refused.
        exchanges.find(params.id).confirmed = true;
      }),
    },
  };
};
