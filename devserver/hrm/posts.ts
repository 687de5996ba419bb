/*
 * Holds the posts of the staff network and answers requests to list, write, edit, delete and react
 * to them. A thousand posts are generated from page news, ideas and colleagues' texts, and kept
 * newest first, an order that listing relies on. Stored posts hold only codes and relative file
 * paths; authors' names and full addresses are added when a post is shown. Writing requests check
 * rights, then files and content, and only then touch the store. Other areas use the same posts,
 * thread keys and author lookup.
 */
import type { getPosts } from '@/features/hrm/posts/requests';
import type { getHrm_ListReaction } from '@/features/hrm/reactions/requests';
import { isPageCode, type PostFile } from '@/features/hrm/types';

import { type Area, type ReplyTo, shared } from '../area';
import { colleagues, people, type Person } from '../company';
import { pick, thisMinute, times } from '../demo';
import { type Call, Refusal } from '../http';
import { page, records } from '../records';
import { keep } from '../uploads';
import { moderates, pagesOf } from './pages';
import { ideaTexts, pageTexts, postTexts } from './postTexts';

const PAGE = 20;
const HOUR = 3_600_000;

/** Approval of an idea. A new one starts at level 0. */
export interface Approval {
  refused: boolean;
  /**
   * Any level above 0 locks the idea against editing and deleting.
   */
  level: number;
  reviews: { by: string; reason: string }[];
  reward?: number;
}

export interface StoredPost {
  id: number;
  typePost: string;
  /** Author: a person or a page. */
  maNS: string;
  /** Person or page on whose timeline the post appears. */
  postToUser: string;
  text: string;
  /** Files, with their paths on the file server. */
  files: PostFile[];
  created: number;
  /** Reactions by the personnel code of who reacted. */
  reactions: Map<string, number>;
  /**
   * Kept up to date by the comments area, which recounts a thread after each addition or removal.
   */
  countMessage: number;
  /** Only for ideas, which can't be changed once somebody has approved them. */
  approval?: Approval;
}

const kindOf = (mime: string) => (mime.startsWith('video') ? 'video' : 'image');

/**
 * A video comes on top of the pictures and goes last, so a text with 3 pictures and a video gives
 * four files.
 */
function demoFiles(count: number, video: boolean | undefined, number: number): PostFile[] {
  const pictures = times(count, (pictureNumber): PostFile => {
    // The name has a space and an accented letter, so the path needs encoding, while the name
    // itself stays readable for display.
    const name = `Ảnh ${number}-${pictureNumber}.png`;
    return { uri: `posts/${encodeURIComponent(name)}`, type: 'image', mime: 'image/png', name };
  });
  if (video)
    pictures.push({ uri: 'y_tuong/thao_tac.mp4', type: 'video', mime: 'video/mp4', name: 'thao_tac.mp4' });
  return pictures;
}

/** The posts of the staff network, newest first; comments and reactions change them here. */
export const postsOf = shared(accounts => {
  const pages = pagesOf(accounts);
  const all = times(1000, (postNumber): StoredPost => {
    // IDs fall as the number rises: number 1 gets 1000 and number 1000 gets 1, so a higher ID
    // means a newer post.
    const id = 1001 - postNumber;
    const isNews = postNumber % 6 === 4;
    const { maNS } = isNews ? pick(pages, postNumber >> 2) : pick(colleagues, postNumber * 3);
    // News takes precedence. Number 8 is an idea, but 28 fits both patterns (28 % 6 is 4, 28 % 10
    // is 8) and stays news.
    const isIdea = !isNews && postNumber % 10 === 8;
    const [text, pictures, video] = isNews
      ? pick(pageTexts, postNumber >> 2)
      : isIdea
        ? pick(ideaTexts, Math.floor(postNumber / 10))
        : pick(postTexts, postNumber - 1);
    // Ages grow faster than the number, so older posts lie further apart: number 10 is 1 + 23 - 2
    // = 22 hours old. It gets 50 % 13 = 11 reactions. Their kinds run from 1 to 6, because 0 means
    // no reaction.
    return {
      id,
      typePost: isNews ? 'NEWS' : isIdea ? 'IDEA' : 'POST',
      maNS,
      // Some colleagues post on the manager's timeline.
      postToUser: postNumber % 40 === 3 ? 'QEL000001' : maNS,
      text,
      files: demoFiles(pictures, video, id),
      created: thisMinute() - (postNumber * postNumber * 0.01 + postNumber * 2.3 - 2) * HOUR,
      reactions: new Map(
        times((postNumber * 5) % 13, number => [
          pick(colleagues, postNumber + number).maNS,
          1 + ((postNumber * number) % 6),
        ]),
      ),
      countMessage: 0,
    };
  });
  return records(all, 'id', 'POST_404', 'Bài viết không còn nữa');
});

/** Returns the key of a post's comments; ideas have a key of their own. */
export const threadOf = ({ id, typePost }: Pick<StoredPost, 'id' | 'typePost'>) =>
  typePost === 'IDEA' ? `${id}_IDEA` : String(id);

/** Returns a person or page with the fields that posts show. */
export const authorsOf = shared(accounts => {
  const pages = pagesOf(accounts);
  return (code: string) => {
    // Pages are searched first, then accounts. An unknown code falls back to the first person, so
    // a post can always be shown with some author.
    const { hoTen, avatarUrl, ...rest } =
      pages.find(({ maNS }) => maNS === code) ?? accounts.of(code)?.person ?? people[0];
    // Pages have no job title, so they get an empty one.
    return { hoTen, avatarUrl, tenChucVu_HienThi: 'tenChucVu' in rest ? rest.tenChucVu : '' };
  };
});

/**
 * Throws, so nothing after a call to it runs and callers need no return.
 */
const refuse = () => {
  throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền sửa bài viết này');
};

export const posts: Area = accounts => {
  const pages = pagesOf(accounts);
  const posts = postsOf(accounts);
  const authorOf = authorsOf(accounts);
  /** True if the user may change a page's posts; administrators may change anybody's. */
  const mayChange = (code: string, user: Person) =>
    user.permissions.includes('hrmAdmin') || pages.some(page => page.maNS === code && moderates(page, user));

  // Approval, reactions and the timeline's owner are held back from the answer. The list request
  // adds a summary of the reactions itself, as that depends on who asks.
  const shown = (post: StoredPost, { headers }: Call) => {
    const { created, reactions, postToUser, files, approval, ...record } = post;
    return {
      ...record,
      ...authorOf(post.maNS),
      idPost_text: threadOf(post),
      files: files.map(file => ({ ...file, uri: `http://${headers.host}/office_files/${file.uri}` })),
      created_time: new Date(created).toISOString(),
    };
  };
  // Kinds are listed without repeats, but people are counted: reactions 1, 1 and 3 give the kinds
  // 1 and 3 and a count of 3.
  const reactionsTo = ({ reactions }: StoredPost, { maNS }: Person) => ({
    yourReaction: reactions.get(maNS) ?? 0,
    listReaction: [...new Set(reactions.values())],
    countReaction: reactions.size,
  });

  /** Files whose name is an address are saved already and stay; the others are new. */
  const storedFiles = (sent: unknown, held: PostFile[]): PostFile[] => {
    // A form may send no file, a single one or several; flat turns each case into an array. The
    // limit covers kept and new files together, and is checked before anything is saved.
    const files = [sent ?? []].flat() as File[];
    if (files.length > 10) throw new Refusal(400, 'TOO_MANY', 'Chỉ được đăng tối đa 10 file');
    // A kept file is found by the end of its address: ".../office_files/posts/a.png" matches the
    // held path "posts/a.png". An address that matches no held file adds nothing, and held files
    // that aren't sent again drop out of the post.
    return files.flatMap(file =>
      file.name.includes('http')
        ? held.filter(({ uri }) => file.name.endsWith(`/${uri}`))
        : { uri: keep(file), type: kindOf(file.type), mime: file.type, name: file.name },
    );
  };
  // Text of only spaces needs at least one file beside it.
  const checked = ({ text, files }: Pick<StoredPost, 'text' | 'files'>) => {
    if (!text.trim() && !files.length) throw new Refusal(400, 'EMPTY', 'Bài viết chưa có nội dung');
    return { text, files };
  };

  // Posts without an approval and ideas still at level 0 pass. Both editing and deleting start
  // here, so the lock comes before any question of rights.
  const changeable = (id: unknown) => {
    const post = posts.find(id);
    if (post.approval?.level)
      throw new Refusal(409, 'IDEA_409', 'Ý tưởng đã được duyệt, không thay đổi được nữa');
    return post;
  };

  return {
    routes: {
      'GET /zund/api/hrm/posts': (call, user): ReplyTo<typeof getPosts> => {
        const { status, maNSCheck } = call.query;
        // Unless everything is asked for, a post matches a person as its author or as the owner of
        // its timeline.
        const asked = posts.all.filter(
          ({ maNS, postToUser }) => status === 'all' || [maNS, postToUser].includes(maNSCheck),
        );
        const posted = page(asked, call.query, PAGE);
        return { results: posted.map(post => ({ ...shown(post, call), ...reactionsTo(post, user) })) };
      },
      'POST /zund/api/hrm/posts': (call, user) => {
        const { typePost, text = '', postToUser, files } = call.body;
        // Posting to a page means posting in its name, so it needs the right to the page, which
        // then becomes the author. On a person's timeline the user remains the author.
        if (isPageCode(postToUser) && !mayChange(postToUser, user)) refuse();
        const post: StoredPost = {
          id: posts.newId(),
          typePost,
          maNS: isPageCode(postToUser) ? postToUser : user.maNS,
          postToUser,
          ...checked({ text, files: storedFiles(files, []) }),
          created: Date.now(),
          reactions: new Map(),
          countMessage: 0,
        };
        // Added at the front, because the list request pages through this order without sorting.
        posts.all.unshift(post);
        return { results: shown(post, call) };
      },
      'POST /zund/api/hrm/posts/edit': (call, user) => {
        const { idPost, typePost, text = '', files } = call.body;
        const post = changeable(idPost);
        // Owning the timeline isn't enough to edit what somebody else wrote there, though it is
        // enough to delete it.
        if (post.maNS !== user.maNS && !mayChange(post.maNS, user)) refuse();
        // The new values are complete before the assignment starts, so a refused file or empty
        // content leaves the post as it was. ID, author, date and reactions stay.
        Object.assign(post, { typePost, ...checked({ text, files: storedFiles(files, post.files) }) });
        return { results: shown(post, call) };
      },
      'DELETE /zund/api/hrm/posts/:id': ({ params }, user) => {
        const { maNS, postToUser } = changeable(params.id);
        if (![maNS, postToUser].includes(user.maNS) && !mayChange(maNS, user)) refuse();
        posts.remove(params.id);
      },
      'POST /zund/api/hrm/reactions': (call, user) => {
        const { idPost, idReaction } = call.body;
        // Uses find and not changeable, so approved ideas still take reactions.
        const post = posts.find(idPost);
        // The map holds one reaction per person: another kind replaces the earlier one, and 0 or a
        // missing kind withdraws it.
        if (Number(idReaction)) post.reactions.set(user.maNS, Number(idReaction));
        else post.reactions.delete(user.maNS);
        return { results: shown(post, call) };
      },
      'GET /zund/api/hrm/reactions': ({ query }): { results: ReplyTo<typeof getHrm_ListReaction> } => ({
        results: [...posts.find(query.idPost).reactions].map(([code, idReaction], index) => {
          // Reactions are stored under the signed-in user's code, never a page's, so an account is
          // expected for each. The ID sent is just the position in this list.
          const { hoTen, avatarUrl, tenDonVi } = accounts.of(code)!.person;
          return { id: index + 1, idReaction, maNS: code, hoTen, avatarUrl, tenDonViCha: tenDonVi };
        }),
      }),
    },
  };
};
