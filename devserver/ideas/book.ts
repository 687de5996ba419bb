/*
 * Generates the demo ideas with their uses, comments and gift exchanges, and works out points from
 * them. Everything derives from list positions, so the same positions give the same mix of graded,
 * waiting and used ideas. No balance is stored: `totalsOf` adds up grades and uses and subtracts
 * exchanges whenever it is called.
 */
import type { Rating } from '@/features/ideas/proposals/types';

import { shared } from '../area';
import { colleagues, people, type Person } from '../company';
import { day, pick, times } from '../demo';
import { records } from '../records';
import { demoIdeas } from './demoIdeas';

interface StoredFile {
  /** Path on the file server. */
  path: string;
  fileType: string;
  statusUpload: string;
}

export interface StoredIdea {
  id: number;
  tieude: string;
  noidung: string;
  author: Person;
  created: string;
  updated?: string;
  files: StoredFile[];
  /** Points; missing until the idea is graded, which also approves it. */
  diem?: number;
  rating?: Rating;
}

/** Registration of a person who uses somebody else's idea. */
export interface Use {
  id: number;
  idea: number;
  by: Person;
  at: string;
  /**
   * Time of the confirmation; missing while the use waits for it.
   */
  confirmed?: string;
  /** Points that the idea's author earned by this use. */
  diem: number;
}

/** Request to exchange points for a gift. */
export interface Exchange {
  id: number;
  by: Person;
  diem: number;
  at: string;
  /**
   * False while the request waits; its points count as spent even then.
   */
  confirmed: boolean;
}

export interface IdeaComment {
  id: number;
  idea: number;
  /**
   * The generated comments have 0 here.
   */
  parentId: number;
  by: Person;
  text: string;
  at: string;
  accepted: boolean;
}

/** Points for a confirmed use of an idea. */
export const USE_POINTS = 10;

const remarks = [
  'Ý tưởng hay, chuyền em cũng đang cần.',
  'Làm mất bao nhiêu tiền một bộ vậy anh?',
  'Đã thử ở chuyền 2, dùng tốt.',
];
/**
 * Positions 2, 11, 20, 29, 38 and 47 go to one fixed person, who thus has six ideas. That person
 * must exist in `people`, or these ideas would lack an author.
 */
const authorOf = (index: number) =>
  index % 9 === 2 ? people.find(({ maNS }) => maNS === 'QEL000405')! : pick(colleagues, index * 3);

/**
 * The names contain spaces and accented letters, so they are encoded for use in a path.
 */
const file = (name: string, statusUpload: string) => ({
  path: `posts/${encodeURIComponent(name)}.png`,
  fileType: 'image/png',
  statusUpload,
});

/** Ideas, newest first, with their uses, comments and exchanged points. */
export const ideaBookOf = shared(() => {
  const ideas = times(54, (number): StoredIdea => {
    const index = number - 1;
    const [tieude, noidung] = pick(demoIdeas, index);
    // Ids fall from 54 to 1 as the ideas get older. Every third idea, from the first, is ungraded;
    // the others have 40 to 100 points. Position 5 has 60 points, no 'Sau' pictures, two 'Trước'
    // pictures and no video.
    return {
      id: 55 - number,
      tieude,
      noidung,
      author: authorOf(index),
      created: day(-index * 1.5, 8 + (index % 8)),
      files: [
        ...times(index % 5, count => file(`Sau ${count}`, 'SAU_YTUONG')),
        ...times(index % 3, count => file(`Trước ${count}`, 'TRUOC_YTUONG')),
        ...(index % 4 === 3
          ? [{ path: 'y_tuong/thao_tac.mp4', fileType: 'video/mp4', statusUpload: 'SAU_YTUONG' }]
          : []),
      ],
      diem: index % 3 === 0 ? undefined : 40 + 20 * (index % 4),
    };
  });
  // Ids are left out here and assigned after flattening, when the position in the whole list is
  // known. Position 4 gets 44 uses, of which the 22 with even numbers are confirmed; only 24 to 44
  // earn points, so 11 uses bring 110.
  const uses = ideas.flatMap(({ id, author }, index) =>
    times(index === 4 ? 44 : index % 3, (number): Omit<Use, 'id'> => {
      const isConfirmed = (index + number) % 2 === 0;
      return {
        idea: id,
        by: pick(
          colleagues.filter(person => person !== author),
          index * 2 + number,
        ),
        at: day(-index, 9 + (number % 8)),
        confirmed: isConfirmed ? day(-index / 2, 15) : undefined,
        // The fifth idea has many uses; the first ones date from before there were points.
        diem: isConfirmed && !(index === 4 && number <= 22) ? USE_POINTS : 0,
      };
    }),
  );
  // Number 3 belongs to the same fixed person as in `authorOf`: a confirmed exchange of 50 points.
  const exchanges = times(26, (number): Exchange => ({
    id: 27 - number,
    by: number === 3 ? people.find(({ maNS }) => maNS === 'QEL000405')! : pick(colleagues, number * 5),
    diem: 20 + 10 * (number % 4),
    at: day(-number * 2, 10),
    confirmed: number % 3 === 0,
  }));
  // Only graded ideas have comments: two if the position leaves remainder 1 when divided by 3, one
  // if it leaves 2.
  const comments = ideas.flatMap(({ id, diem }, index) =>
    diem === undefined
      ? []
      : remarks.slice(index % 3).map((text, number) => ({
          idea: id,
          parentId: 0,
          text,
          accepted: true,
          by: pick(colleagues, index + number * 7),
          at: day(-index / 2, 10 + number),
        })),
  );
  return {
    ideas: records(ideas, 'id', 'IDEA_404', 'Ý tưởng không còn nữa'),
    uses: records(
      uses.map((use, index): Use => ({ ...use, id: index + 1 })),
      'id',
      'IDEA_404',
      'Đăng ký không còn nữa',
    ),
    exchanges: records(exchanges, 'id', 'IDEA_404', 'Yêu cầu đổi quà không còn nữa'),
    comments: records(
      comments.map((comment, index): IdeaComment => ({ ...comment, id: index + 1 })),
      'id',
      'COMMENT_404',
      'Bình luận không còn nữa',
    ),
  };
});

type Book = ReturnType<typeof ideaBookOf>;

const sum = (points: number[]) => points.reduce((all, one) => all + one, 0);

export const usesOf = ({ uses }: Book, { id }: StoredIdea) => uses.all.filter(use => use.idea === id);

/**
 * An ungraded idea counts as 0, but can still have points from uses.
 */
export const pointsOf = (book: Book, idea: StoredIdea) => ({
  diem: idea.diem ?? 0,
  diemDK: sum(usesOf(book, idea).map(({ diem }) => diem)),
});

/** Returns the points that a person's ideas have earned, and how many of them are left. */
export function totalsOf(book: Book, maNS: string) {
  const own = book.ideas.all.filter(({ author }) => author.maNS === maNS);
  const points = own.map(idea => pointsOf(book, idea));
  const diemCanBoCham = sum(points.map(({ diem }) => diem));
  const diemDKSD = sum(points.map(({ diemDK }) => diemDK));
  // Includes unconfirmed exchanges, so a request reserves its points at once and removing it gives
  // them back.
  const spent = book.exchanges.all.filter(({ by }) => by.maNS === maNS).map(({ diem }) => diem);
  // The remainder doesn't go below zero: 40 points earned and 50 exchanged leave 0.
  return {
    daDuyet: own.filter(({ diem }) => diem !== undefined).length,
    choDuyet: own.filter(({ diem }) => diem === undefined).length,
    diemCanBoCham,
    diemDKSD,
    diemConLai: Math.max(0, diemCanBoCham + diemDKSD - sum(spent)),
  };
}
