/*
 * Answers searches for staff, and keeps whom each person follows. Searches filter the shared
 * accounts, sort by given name where results are paged, and reduce each person to the fields a
 * screen needs. Follows are sets of codes that mix people and pages; one request both starts and
 * stops following. For a page it also adjusts the follower count on the shared page object, so the
 * set and the count have to change together.
 */
import type * as app from '@/features/hrm/people/requests';
import type { Contact, NhanSuItem } from '@/features/hrm/types';

import { type Area, type ReplyTo, shared } from '../area';
import { bornIn, branches, hiredIn, type Person } from '../company';
import { matchesSearch, page, part } from '../records';
import { keep } from '../uploads';
import { pagesOf } from './pages';

const PAGE = 20;

/** Whom each person follows: people and pages. */
const followsOf = shared(accounts => {
  // Everybody gets a set, even an empty one, because the lookup returned below assumes that one
  // exists. Pages have none, as they only get followed.
  const follows = new Map(accounts.people.map(({ maNS }) => [maNS, new Set<string>()]));
  for (const code of ['QEL000413', 'QEL000405', 'QEL000432', 'VIDADUV00'])
    follows.get('QEL000001')!.add(code);
  return (code: string) => follows.get(code)!;
});

/** Guessed from the name, as the demo company has no field for it. */
export const isMan = ({ hoDem, ten }: Pick<Person, 'hoDem' | 'ten'>) =>
  !/Thị|Thu|Mỹ|Bích|Ngọc (Lan|Hân)|Ánh|Vân/.test(`${hoDem} ${ten}`);

/**
 * Vietnamese collation puts letters with diacritics where readers expect them, which plain string
 * comparison would not.
 */
const byGivenName = (a: Person, b: Person) => a.ten.localeCompare(b.ten, 'vi');

const contact = (person: Person): Contact =>
  part(person, 'maNS', 'maNSID', 'hoDem', 'ten', 'avatarUrl', 'tenPhongBan', 'tenDonVi');

/**
 * The month of the joining date runs from 1 to 9, so the fixed leading zero fits: personnel number
 * 413 gives 1 + 8, thus 15/09.
 */
const employee = (person: Person): NhanSuItem => ({
  ...part(person, 'maNS', 'maNSID', 'hoDem', 'ten', 'avatarUrl', 'coverImage'),
  ...part(person, 'tenPhongBan', 'tenChiNhanh', 'tenChucVu', 'email', 'phoneNumber', 'ngaySinh'),
  chucDanh: person.tenChucVu,
  ngayVaoCongTy: `15/0${1 + (person.maNSID % 9)}/${hiredIn(person)}`,
  diaChi: 'Phường Bình Minh, Vĩnh Long',
});

export const people: Area = accounts => {
  const pages = pagesOf(accounts);
  const followed = followsOf(accounts);
  const isAskedFor = ({ hoTen, maNS }: Person, search: string | undefined) =>
    matchesSearch(search, hoTen, maNS);

  return {
    routes: {
      'GET /zund/api/hrm/people': ({ query }): ReplyTo<typeof app.findPeople> => {
        // Sorting changes an array in place; here that is the filter's new array, so the accounts
        // keep their order.
        const asked = accounts.people.filter(person => isAskedFor(person, query.search));
        return { results: page(asked.sort(byGivenName), query, PAGE).map(contact) };
      },
      'GET /zund/api/hrm/people/filtered': ({ query }): ReplyTo<typeof app.searchPeople> => {
        // Every filter is optional, and those given must all match. Units come as a
        // comma-separated list, "true" for sex asks for men and any other text for women, and both
        // years are inclusive.
        const { search, lst_DonVi, sex, yFrom = 0, yTo = 9999 } = query;
        const asked = accounts.people.filter(person => {
          const born = bornIn(person);
          return (
            isAskedFor(person, search) &&
            (!lst_DonVi || lst_DonVi.split(',').includes(person.maDonVi)) &&
            (!sex || (sex === 'true') === isMan(person)) &&
            born >= Number(yFrom) &&
            born <= Number(yTo)
          );
        });
        return { results: page(asked.sort(byGivenName), query, PAGE).map(contact) };
      },
      'GET /zund/api/hrm/people/one': ({ query }): { results: ReplyTo<typeof app.getListHrm_One> } => {
        // A blank search finds nobody here, whereas the lists above take it as no restriction.
        const search = (query.search ?? '').trim();
        if (!search) return { results: [] };
        // A complete code gives just that person. Anything else falls back to a text search, cut
        // to one page's length.
        const exact = accounts.of(search);
        return {
          results: (exact
            ? [exact.person]
            : accounts.people.filter(person => isAskedFor(person, search)).slice(0, PAGE)
          ).map(employee),
        };
      },
      'POST /zund/api/hrm/cover': ({ body }, { maNS }) => {
        // Writes to the signed-in user's own record, whichever person the request may mention.
        accounts.of(maNS)!.person.coverImage = keep(body?.file);
      },

      'GET /zund/api/hrm/follows': (_call, { maNS }): ReplyTo<typeof app.getFollowed> => ({
        results: [...followed(maNS)].map(maNS_Following => ({ maNS_Following })),
      }),
      'POST /zund/api/hrm/follows': ({ body }, { maNS }): ReplyTo<typeof app.follow> => {
        const code = String(body.maNS_follow);
        const mine = followed(maNS);
        const page = pages.find(held => held.maNS === code);
        // delete returns true only if the code was in the set, so it removes the follow and tells
        // which way to switch in one step.
        const stops = mine.delete(code);
        if (!stops) mine.add(code);
        // Only pages carry a counter. At 12 followers, a first request makes it 13 and a repeated
        // one 12 again.
        if (page) page.countFollowUser = page.countFollowUser! + (stops ? -1 : 1);
        return { message: 'SUCCESS' };
      },
      'GET /zund/api/hrm/friends': (_call, { maNS }): { results: ReplyTo<typeof app.getHrm_ListFriend> } => ({
        results: accounts.people.filter(person => followed(maNS).has(person.maNS)).map(contact),
      }),
      'GET /zund/api/hrm/branches': (): { results: ReplyTo<typeof app.getHrm_ListChiNhanh> } => ({
        results: branches.map(({ maCN, tenCN }) => ({ maDonVi: maCN, tenChiNhanh: tenCN })),
      }),
    },
  };
};
