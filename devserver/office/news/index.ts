/*
 * Answers the app's requests about news: the list, details, star ratings, audio, survey answers,
 * comments and their approval. Everything is held in memory in the closure of `news`, so the
 * routes see each other's changes at once. Ratings and answers are kept per person under the key
 * `maNS/id`, apart from the items. A new comment goes into the list that the moderation routes
 * also read, and accepting it there makes it visible to other readers.
 */
import type { ThreadComment } from '@/components/threads/comments/types';
import type * as moderation from '@/features/office/admin/comments/requests';
import type * as app from '@/features/office/news/requests';
import type { NewsItem, SurveyAnswer } from '@/features/office/news/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal, sendFile } from '../../http';
import { matchesSearch, page, part, records } from '../../records';
import { newsCommentsOf, type StoredComment } from './comments';
import { makeItems } from './items';
import { tune } from './sound';

const PAGE = 10;
const COMMENTS = 15;
/**
 * The 14 waiting comments at the start fill one page of 8 and leave 6 for a second.
 */
const PENDING = 8;

/** The company's news, which staff rate, answer and comment on. */
export const news: Area = accounts => {
  const items = records(makeItems(), 'id', 'NEWS_404', 'Bản tin không còn nữa');
  const comments = newsCommentsOf(accounts);
  /** Ratings, by person and news item. */
  const rates = new Map<string, number>();
  // Survey answers under the same keys as the ratings: a boolean for a yes/no question, otherwise
  // option ids joined by commas, such as '1,3'.
  const answers = new Map<string, SurveyAnswer>();
  // Made on the first request and then reused, since `tune` computes 600,000 samples.
  let sound: Buffer | undefined;

  // The `!` makes it a precondition that each commenter has an account; a comment by an unknown
  // `maNS` would make the whole reply fail.
  const writer = (maNS: string) => {
    const { hoTen, avatarUrl } = accounts.of(maNS)!.person;
    return { maNS, hoTen, avatarUrl };
  };
  // Keeps the order of `comments.all`, where new entries stand at the front. The replies route
  // therefore reverses the result to show a conversation from its start.
  const repliesTo = (id: number) => comments.all.filter(({ parentId }) => parentId === id);
  const shown = (comment: StoredComment): ThreadComment => ({
    ...comment,
    ...writer(comment.maNS),
    child: repliesTo(comment.id).length,
  });
  // Replies never turn up here, because they are stored as approved.
  const pending = () => comments.all.filter(({ duyet }) => !duyet);

  return {
    holders: { QEL000102: ['newsView'], QEL000203: ['newsView'], QEL000506: ['newsView'] },
    open: {
      'GET /office_files/phat_thanh/:name': ({ headers, response }) =>
        sendFile(response, headers, 'audio/wav', (sound ??= tune())),
    },
    routes: {
      'GET /zund/api/news': ({ query }, { maNS }): ReplyTo<typeof app.askNews> => ({
        results: items
          .page(query, PAGE, ({ tieuDe, noiDung }) => [matchesSearch(query.text, tieuDe, noiDung)])
          .map(({ images, videos, isMCQ, loai, question, options, ...item }): NewsItem => ({
            ...item,
            rate: rates.get(`${maNS}/${item.id}`) ?? 0,
          })),
      }),
      'GET /zund/api/news/:id': ({ params }, { maNS }): ReplyTo<typeof app.getNewsDetail> => {
        const item = items.find(params.id);
        // Changes the stored item, so each request for the details counts as a view, a repeated
        // one by the same person too. The reply below already contains the new number.
        item.luotXem++;
        const { id, type, coverImage, createTime, ...told } = item;
        const key = `${maNS}/${id}`;
        // One stored value feeds two fields of the reply: a boolean goes to `dapAnTN`, a string to
        // `dapAn`. Without an answer they are null and ''.
        const answer = answers.get(key);
        return {
          ...told,
          rate: rates.get(key) ?? 0,
          dapAnTN: typeof answer === 'boolean' ? answer : null,
          dapAn: typeof answer === 'string' ? answer : '',
        };
      },
      'PUT /zund/api/news/:id/rate': ({ params, body }, { maNS }) => {
        // `includes` compares strictly, so 4.5, 0 and the string '5' are refused as well.
        if (![1, 2, 3, 4, 5].includes(body.rate)) throw new Refusal(400, 'RATE', 'Đánh giá từ 1 đến 5 sao');
        // A second rating by the same person replaces the first.
        rates.set(`${maNS}/${items.find(params.id).id}`, body.rate);
      },
      'GET /zund/api/news/:id/audio': ({ params }): ReplyTo<typeof app.getAudioUrl> => ({
        url: `phat_thanh/${items.find(params.id).id}.wav`,
      }),
      'POST /zund/api/news/:id/answer': ({ params, body: { answer } }, { maNS }) => {
        const { id, loai, options } = items.find(params.id);
        const known = (one: string) => options.some(option => String(option.id) === one);
        // The empty string needs its own case, since `''.split(',')` gives one empty id that no
        // option has. For '1,3' both ids must be known. An item without a survey has no options
        // and accepts only ''.
        const fits =
          loai === 1
            ? typeof answer === 'boolean'
            : typeof answer === 'string' && (answer === '' || answer.split(',').every(known));
        if (!fits) throw new Refusal(400, 'ANSWER', 'Câu trả lời không hợp lệ');
        answers.set(`${maNS}/${id}`, answer);
      },

      'GET /zund/api/news/:id/comments': ({ params, query }, { maNS }): ReplyTo<typeof app.getComments> => ({
        results: page(
          comments.all.filter(
            comment =>
              String(comment.tinTucID) === params.id &&
              !comment.parentId &&
              (comment.duyet || comment.maNS === maNS),
          ),
          query,
          COMMENTS,
        ).map(shown),
      }),
      'GET /zund/api/news/comments/:id/replies': ({ params }): ReplyTo<typeof app.getReplies> => ({
        results: repliesTo(comments.find(params.id).id).reverse().map(shown),
      }),
      'POST /zund/api/news/:id/comments': ({ params, body }, { maNS, permissions }) => {
        // Trimmed before the length is checked, so spaces around the text don't count towards the
        // 250 characters, and a text of spaces alone is refused.
        const noiDung = String(body.noiDung ?? '').trim();
        if (!noiDung || noiDung.length > 250) throw new Refusal(400, 'COMMENT', 'Bình luận không hợp lệ');
        const parentId = body.parentId ? comments.find(body.parentId).id : 0;
        // A reply appears at once; a top-level comment waits unless its writer holds
        // `newsCommentAccept`. Until then the comments route shows it to its writer alone.
        const comment: StoredComment = {
          id: comments.newId(),
          parentId,
          tinTucID: items.find(params.id).id,
          maNS,
          noiDung,
          createTime: new Date().toISOString(),
          duyet: parentId > 0 || permissions.includes('newsCommentAccept'),
        };
        // Put at the front because the routes page through the list without sorting it.
        comments.all.unshift(comment);
      },
      'DELETE /zund/api/news/comments/:id': ({ params }, { maNS, permissions }) => {
        const comment = comments.find(params.id);
        const mayDelete = permissions.includes('newsCommentDelete') || permissions.includes('commentManage');
        if (comment.maNS !== maNS && !mayDelete)
          throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền xóa bình luận này');
        // Replies go too, or they would stay in the list with a parent that no longer exists.
        // `repliesTo` returns a new array, so removing entries doesn't disturb the loop.
        for (const { id } of repliesTo(comment.id)) comments.remove(id);
        comments.remove(comment.id);
      },

      'GET /zund/api/news/comments/pending': withRight(
        'commentManage',
        ({ query }): ReplyTo<typeof moderation.getPendingComments> => ({
          results: page(pending(), query, PENDING).map(comment => ({
            ...part(shown(comment), 'id', 'hoTen', 'avatarUrl', 'noiDung'),
            createTime: String(comment.createTime),
            tinTucTieuDe: items.find(comment.tinTucID).tieuDe,
          })),
        }),
      ),
      'PUT /zund/api/news/comments/:id/accept': withRight('commentManage', ({ params }) => {
        // Changes the stored comment itself, which takes it out of `pending()`.
        comments.find(params.id).duyet = true;
      }),
    },
  };
};
