/*
 * Answers two read-only requests about party cells: member counts per cell and a searchable, paged
 * member list. Both work from the arrays of ./party on each request and store nothing. In the
 * list, stt is given after filtering but before page() runs, so it counts positions in the whole
 * filtered list.
 */
import type * as app from '@/features/engagement/cells/requests';

import type { Area, ReplyTo } from '../area';
import { matchesSearch, page, passes } from '../records';
import { partyCells, partyMembers } from './party';

const PAGE = 12;

export const cells: Area = () => ({
  routes: {
    'GET /zund/api/dang-vien/chi-bo': (): ReplyTo<typeof app.getListChiBo> => ({
      results: partyCells.map(({ maChiBo_ID, tenChiBo }) => {
        // Members are split by isFull alone, so chinhThuc and duBi add up to tongSo; a cell
        // without members gives three zeros.
        const members = partyMembers.filter(member => member.maChiBo_ID === maChiBo_ID);
        const chinhThuc = members.filter(({ isFull }) => isFull).length;
        return {
          maChiBo_ID,
          tenChiBo,
          chinhThuc,
          duBi: members.length - chinhThuc,
          tongSo: members.length,
        };
      }),
    }),
    'GET /zund/api/dang-vien/list': ({ query }): ReplyTo<typeof app.getListDangVien> => ({
      results: page(
        partyMembers
          .filter(({ maChiBo_ID }) => passes(query.maChiBo_ID, maChiBo_ID, '0'))
          .filter(({ person, soThe }) => matchesSearch(query.textSearch, person.hoTen, soThe))
          .map(({ person: { hoTen, ngaySinh, tenDonVi }, isFull, maChiBo_ID, ...member }, index) => ({
            ...member,
            stt: index + 1,
            hoTen,
            ngaySinh,
            donViHienTai: tenDonVi,
          })),
        query,
        PAGE,
      ),
    }),
  },
});
