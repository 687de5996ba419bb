import type { PageRecord } from '@/features/hrm/types';

import { shared } from '../area';
import { branches } from '../company';

interface Page extends PageRecord {
  hoTen: string;
  /** Who may write in its name. */
  moderators: string[];
}

/** The branches' accounts of the staff network, and one of the whole company. */
export const pagesOf = shared((): Page[] =>
  [
    { number: 0, ten: 'QEL Toàn công ty', moderators: ['QEL000001'] },
    ...branches.map(({ tenCN }, place) => ({
      number: place + 1,
      ten: tenCN.replace('Xưởng may ', ''),
      moderators: [['QEL000001', 'QEL000102'], ['QEL000818'], ['QEL000918']][place],
    })),
  ].map(({ number, ten, moderators }) => ({
    maNS: `VIDADUV0${number}`,
    maNS_ID: 90_000 + number,
    hoDem: number ? 'Xưởng may' : '',
    ten,
    hoTen: number ? `Xưởng may ${ten}` : ten,
    avatarUrl: `avatars/${ten.split(' ').at(-2)![0]}${ten.split(' ').at(-1)![0]}.png`,
    coverImage: number === 1 ? 'NULL' : `posts/${ten}.png`,
    countFollowUser: 180 + 47 * number,
    moderators,
  })),
);
