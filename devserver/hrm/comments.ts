/*
 * Holds the comments under posts and answers requests to list, write, edit and delete them. Demo
 * comments are generated from the latest posts into one flat list, where replies point to their
 * parent by ID. Nesting, names and picture addresses are worked out only when a comment is shown,
 * so a renamed page or new avatar needs no change here. The number of comments lives on the post,
 * which is why writing and deleting end with a recount of the thread.
 */
import type { getComments } from '@/features/hrm/comments/requests';
import type { HrmComment } from '@/features/hrm/types';

import { type Area, type ReplyTo, shared } from '../area';
import { colleagues, type Person } from '../company';
import { pick, thisMinute, times } from '../demo';
import { type Call, Refusal } from '../http';
import { page, records } from '../records';
import { keep } from '../uploads';
import { commentTexts, replyTexts } from './commentTexts';
import { pagesOf } from './pages';
import { authorsOf, postsOf, threadOf } from './posts';

const PAGE = 20;
const MINUTE = 60_000;

interface StoredComment {
  id: number;
  /** Key of its thread: "15" for a post, "15_IDEA" for an idea. */
  thread: string;
  /**
   * 0 for a comment directly under the post, otherwise the ID of the comment it answers.
   */
  idParent: number;
  content: string;
  /** Path on the file server. */
  image?: string;
  /** Author: a person or a page. */
  maNS: string;
  /** Person who wrote or last changed the comment, also on behalf of a page. */
  sentBy: string;
  tagged?: string;
  created: number;
}

/** Comments on the latest posts; the fourth post has more than one page of them. */
const commentsOf = shared(accounts => {
  const all: StoredComment[] = [];
  // Returns the new comment's ID, which replies need as their parent: IDs start at 1 and follow
  // the list's length, so the length after the push equals the ID just given.
  const add = (comment: Omit<StoredComment, 'id' | 'sentBy'>) =>
    all.push({ ...comment, id: all.length + 1, sentBy: comment.maNS }) && all.length;
  for (const [index, post] of postsOf(accounts).all.slice(0, 80).entries()) {
    const { created } = post;
    // Comments are spread over the post's age in sixtieths, so even number 46 stays in the past.
    // Under a post 10 hours old, number 30 is dated 5 hours after it.
    const age = thisMinute() - created;
    times(index === 3 ? 46 : (index * 7 + 5) % 9, number => {
      const thread = threadOf(post);
      const { maNS } = pick(colleagues, index * 3 + number * 5);
      const time = created + (age * number) / 60;
      const content = pick(commentTexts, index + number);
      const idParent = add({ thread, idParent: 0, content, maNS, created: time });
      // With index + number = 12 a comment gets three replies, with 9 one, and with 5 none.
      // Replies after the first tag the colleague picked for answer 1. Their times are capped at
      // now, as adding minutes could pass it under a very recent post.
      times((index + number) % 4 === 0 ? 3 : (index + number) % 3 === 0 ? 1 : 0, answer =>
        add({
          thread,
          idParent,
          content: pick(replyTexts, number + answer),
          maNS: pick(colleagues, index + answer * 4).maNS,
          tagged: answer > 1 ? pick(colleagues, index + 4).maNS : undefined,
          created: Math.min(time + answer * MINUTE, Date.now()),
        }),
      );
    });
  }
  return records(all, 'id', 'COMMENT_404', 'Bình luận không còn nữa');
});

export const comments: Area = accounts => {
  const comments = commentsOf(accounts);
  const posts = postsOf(accounts);
  const authorOf = authorsOf(accounts);
  const pages = pagesOf(accounts);

  /** Updates a post's number of comments. Threads of ideas may have no post. */
  const count = (thread: string) => {
    // parseInt reads the post's ID from either kind of key: "15_IDEA" gives 15. The count itself
    // compares the whole key and includes replies.
    const post = posts.all.find(({ id }) => id === parseInt(thread));
    if (post) post.countMessage = comments.all.filter(comment => comment.thread === thread).length;
  };
  // Generated posts start with a count of 0, so their threads are counted once here.
  new Set(comments.all.map(({ thread }) => thread)).forEach(count);

  const nameOf = (maNS: string) => ({ maNS, hoTen: authorOf(maNS).hoTen });
  // Calls itself for the replies, so a listed comment carries its whole subtree. Picture addresses
  // use the host the client called, which keeps them reachable from that client.
  const shown = (comment: StoredComment, call: Call): HrmComment => ({
    id: comment.id,
    idParent: comment.idParent,
    content: comment.content,
    image: comment.image ? { uri: `http://${call.headers.host}/office_files/${comment.image}` } : undefined,
    created_user: { ...nameOf(comment.maNS), avatarUrl: authorOf(comment.maNS).avatarUrl },
    updated_user: { maNS: comment.sentBy },
    tag_user: comment.tagged ? nameOf(comment.tagged) : undefined,
    created_time: new Date(comment.created).toISOString(),
    childComment: repliesTo(comment.id).map(reply => shown(reply, call)),
  });
  const oldestFirst = (a: StoredComment, b: StoredComment) => a.created - b.created;
  const repliesTo = (id: number) => comments.all.filter(({ idParent }) => idParent === id).sort(oldestFirst);

  // Text of only spaces counts as empty, but a picture alone is enough. Accepted text is stored
  // untrimmed.
  const checked = (noiDung = '', image?: string) => {
    if (!noiDung.trim() && !image) throw new Refusal(400, 'EMPTY', 'Bình luận chưa có nội dung');
    return { content: noiDung, image };
  };
  // A comment in a page's name has the page's code as author, so its writer is recognised by
  // sentBy.
  const own = (id: unknown, { maNS, permissions }: Person) => {
    const comment = comments.find(id);
    if (![comment.maNS, comment.sentBy].includes(maNS) && !permissions.includes('hrmAdmin'))
      throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền sửa bình luận này');
    return comment;
  };

  return {
    routes: {
      'GET /zund/api/hrm/comments': (call): ReplyTo<typeof getComments> => {
        // Only top-level comments are paged, newest first, while the replies inside them run
        // oldest first. The filter makes a new array, so sorting leaves the store's order alone.
        const roots = comments.all
          .filter(({ thread, idParent }) => thread === call.query.idPost_text && !idParent)
          .sort(oldestFirst)
          .reverse();
        return { results: page(roots, call.query, PAGE).map(root => shown(root, call)) };
      },
      'POST /zund/api/hrm/comments': ({ body }, user) => {
        const { idPost_text: thread, noiDung, idParent, tagUser, createdUser, file } = body;
        // Plain threads must belong to an existing post. Idea threads skip this, as they may have
        // none.
        if (!thread.includes('_')) posts.find(thread);
        if (Number(idParent)) comments.find(idParent);
        // A page code counts only if the user moderates that page. Otherwise the comment is stored
        // under the user's own code, without a refusal.
        const isPage = pages.some(
          ({ maNS, moderators }) => maNS === createdUser && moderators.includes(user.maNS),
        );
        const comment: StoredComment = {
          id: comments.newId(),
          thread,
          idParent: Number(idParent),
          ...checked(noiDung, file && keep(file)),
          maNS: isPage ? createdUser : user.maNS,
          sentBy: user.maNS,
          tagged: tagUser || undefined,
          created: Date.now(),
        };
        comments.all.push(comment);
        count(thread);
      },
      'POST /zund/api/hrm/comments/edit': ({ body }, user) => {
        const { idComment, noiDung, file } = body;
        const comment = own(idComment, user);
        // Without a new file the old picture stays, so the text may then be emptied. The content
        // check runs before the assignment, so a refused edit leaves the comment unchanged.
        Object.assign(comment, checked(noiDung, file ? keep(file) : comment.image), { sentBy: user.maNS });
      },
      'DELETE /zund/api/hrm/comments/:id': ({ params }, user) => {
        const { id, thread } = own(params.id, user);
        // repliesTo returns a separate array, so removing records from the store doesn't disturb
        // this loop.
        for (const reply of repliesTo(id)) comments.remove(reply.id);
        comments.remove(id);
        count(thread);
      },
    },
  };
};
