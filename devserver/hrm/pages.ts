/*
 * Serves the staff network's pages: looking one up, listing those a person moderates, and
 * replacing avatar or cover. The page objects come from a shared list which posts, comments and
 * follows read too, so a change made here shows up there. Changes go through a check of the user's
 * rights, and page records sent to the app first lose their internal fields.
 */
import type * as app from '@/features/hrm/pages/requests';
import type { PageRecord } from '@/features/hrm/types';

import { type Area, type ReplyTo, shared } from '../area';
import { branches, colleagues, type Person } from '../company';
import { Refusal } from '../http';
import { keep } from '../uploads';

/**
 * A page as held on the server. The fields added here are for the server's own use, and told takes
 * them out of answers.
 */
interface Page extends PageRecord {
  /**
   * Full name, under which the page appears as an author.
   */
  hoTen: string;
  /** People who may write on behalf of the page. */
  moderators: string[];
}

/** The branches' accounts of the staff network, and one of the whole company. */
export const pagesOf = shared((): Page[] =>
  [
    { number: 0, ten: 'QEL Toàn công ty', moderators: ['QEL000001'] },
    ...branches.map(({ tenCN }, index) => ({
      number: index + 1,
      ten: tenCN.replace('Xưởng may ', ''),
      moderators: [['QEL000001', 'QEL000102'], ['QEL000818'], ['QEL000918']][index],
    })),
  ].map(({ number, ten, moderators }) => ({
    maNS: `VIDADUV0${number}`,
    maNS_ID: 90_000 + number,
    hoDem: number ? 'Xưởng may' : '',
    ten,
    hoTen: number ? `Xưởng may ${ten}` : ten,
    avatarUrl: `avatars/${ten.split(' ').at(-2)![0]}${ten.split(' ').at(-1)![0]}.png`,
    coverImage: number === 1 ? 'NULL' : `posts/${ten}.png`,
    // Everybody in a branch follows its page.
    countFollowUser: colleagues.filter(({ maChiNhanh }) => !number || maChiNhanh === `0${number}`).length,
    moderators,
  })),
);

/**
 * A new internal field of Page has to be taken out here as well, or it would be sent to the app.
 */
const told = ({ hoTen: _, moderators: __, ...page }: Page): PageRecord => page;

/** Whether somebody may write in a page's name, and change its pictures. */
export const moderates = ({ moderators }: Page, { maNS, permissions }: Person) =>
  permissions.includes('hrmAdmin') || moderators.includes(maNS);

export const pages: Area = accounts => {
  const all = pagesOf(accounts);
  // Returns the shared object itself, so callers can assign to it. An unknown page and a page the
  // user may not manage get the same refusal.
  const managed = (code: unknown, user: Person) => {
    const page = all.find(held => held.maNS === code && moderates(held, user));
    if (!page) throw new Refusal(403, 'NO_RIGHT', 'Bạn không quản lý trang này');
    return page;
  };
  return {
    routes: {
      'GET /zund/api/hrm/pages': ({ query }): { results: ReplyTo<typeof app.getHrm_Page_Info> } => ({
        results: all.filter(({ maNS }) => maNS === query.maPage).map(told),
      }),
      'GET /zund/api/hrm/pages/managed': (
        _call,
        { maNS },
      ): { results: ReplyTo<typeof app.getHrm_Page_Manager> } => ({
        results: all.filter(({ moderators }) => moderators.includes(maNS)).map(told),
      }),
      'POST /zund/api/hrm/pages/avatar': ({ body }, user): ReplyTo<typeof app.updatePageAvatar> => ({
        url: (managed(body.pageUser, user).avatarUrl = keep(body.file)),
      }),
      'POST /zund/api/hrm/pages/cover': ({ body }, user) => {
        // The left side is evaluated first, so a user without the right is refused before the file
        // is kept.
        managed(body.pageUser, user).coverImage = keep(body.file);
      },
    },
  };
};
