/*
 * Answers the requests about ideas, their scores and their comments, working on the records that
 * `ideaBookOf` gives for the accounts. An idea is pending while `diem` is undefined. Scoring it
 * closes it to its author's edits, opens it to comments and lets it into the monthly gold list.
 * Changes by the author go through `own` for the permission and, when there is new content,
 * through `written` for the checks. Handlers change the records in place, while `headOf`,
 * `detailOf` and `commentOf` turn them into the field names of the replies.
 */
import type * as requests from '@/features/ideas/proposals/requests';
import type { xemChiTietDanhGia } from '@/features/ideas/proposals/unusedRequests';

import { type Area, type ReplyTo, withRight } from '../area';
import { type Person } from '../company';
import { type Call, Refusal, sendFile } from '../http';
import { makePdf } from '../pdf';
import { page } from '../records';
import { keep } from '../uploads';
import { ideaBookOf, type IdeaComment, pointsOf, type StoredIdea, usesOf } from './book';
import { categories } from './demoIdeas';

/**
 * Page sizes of the idea list, the top-level comments and the uses shown with an idea's points.
 * Replies are not paged.
 */
const PAGE = 10;
const COMMENTS = 15;
const USERS = 20;

/**
 * Pairs of a title and a paragraph. The PDF is made from them again at each request.
 */
const guide = [
  [
    'Hướng dẫn ý tưởng',
    'Viết ngắn gọn: đang làm thế nào, sẽ làm thế nào, được lợi gì. Kèm ảnh trước và sau.',
  ],
  [
    'Điểm và quà',
    'Ý tưởng được chấm điểm; ai sử dụng ý tưởng thì tác giả thêm điểm. Từ 20 điểm là đổi được quà.',
  ],
];

/**
 * The `never` result lets a call stand as an expression, as at the end of `filesOf`. TypeScript
 * does not narrow types after such a call, because the constant itself has no type annotation.
 */
const refuse = (message: string): never => {
  throw new Refusal(400, 'IDEA', message);
};

export const proposals: Area = accounts => {
  const book = ideaBookOf(accounts);
  const { ideas, comments } = book;

  // Takes the host from the request, so that links to files lead back to the address that the
  // client used.
  const addressOf = ({ headers }: Call, path: string) => `http://${headers.host}/office_files/${path}`;
  // `isRate` depends on whether a score is present, not on its size.
  const headOf = ({ id, tieude, noidung, author, created, updated, diem }: StoredIdea) => ({
    id_Ytuong: id,
    tieude,
    noidung,
    hoTen: author.hoTen,
    tenDonVi: author.tenDonVi,
    created_at: created,
    updated_at: updated,
    isRate: diem !== undefined,
  });
  // The idea goes out as a list of one. A pending idea shows 0 points here, so only `isRate` tells
  // it from a scored one. The stored `path` of each file is replaced by a full `url`, which
  // `filesOf` recognises when the client sends it back.
  const detailOf = (idea: StoredIdea, call: Call) => ({
    idea: [{ ...headOf(idea), avatarUrl: idea.author.avatarUrl, diem: idea.diem ?? 0 }],
    files: idea.files.map(({ path, ...file }) => ({ ...file, url: addressOf(call, path) })),
  });

  /** Returns an idea if the user may still change it. */
  const own = (id: unknown, { maNS }: Person) => {
    const idea = ideas.find(id);
    if (idea.author.maNS !== maNS) refuse('Chỉ tác giả được sửa ý tưởng');
    // Both editing and deleting get the idea through here, so a score blocks both.
    if (idea.diem !== undefined) refuse('Ý tưởng đã được chấm điểm');
    return idea;
  };
  /** Files whose name is an address are saved already and stay. The names of new files end in their group. */
  const filesOf = (sent: unknown, held: StoredIdea['files']) =>
    ([sent ?? []].flat() as File[]).flatMap(file => {
      if (file.name.includes('http')) return held.filter(({ path }) => file.name.endsWith(`/${path}`));
      // The captured group leaves out the leading underscore and the extension:
      // `may_SAU_YTUONG.jpg` gives `SAU_YTUONG`. The match is case-sensitive and must be at the
      // end of the name.
      const statusUpload = /_((SAU|TRUOC)_YTUONG)\.\w+$/.exec(file.name)?.[1];
      return statusUpload
        ? { path: keep(file), fileType: file.type, statusUpload }
        : refuse('Không rõ ảnh thuộc nhóm nào');
    });
  // The defaults let `trim` work when a field is missing, so that the idea is refused with a
  // message. For a new idea `held` is empty, so an address among its files matches nothing.
  const written = ({ tieuDe = '', noiDung = '', files }: Call['body'], held: StoredIdea['files']) => {
    if (!tieuDe.trim() || !noiDung.trim()) refuse('Ý tưởng chưa có tiêu đề hoặc nội dung');
    // `files` may be missing, a single file or a list, and `filesOf` evens this out. The result
    // holds the complete new set: a held file that was not sent again is no longer part of the
    // idea.
    return { tieude: tieuDe, noidung: noiDung, files: filesOf(files, held) };
  };

  // New comments go to the front of the list, so a new reply comes before older ones here. The
  // replies route reverses the order to read as a conversation.
  const repliesTo = (id: number) => comments.all.filter(({ parentId }) => parentId === id);
  // `isAdmin` is looked up at each request, so it follows the writer's present rights. The writer
  // must still have an account.
  const commentOf = ({ id, parentId, by, text, at, accepted }: IdeaComment) => ({
    id_YTuong_Comments: id,
    parentId,
    userName: by.maNS,
    hoTen: by.hoTen,
    avatarUrl: by.avatarUrl,
    isAdmin: accounts.of(by.maNS)!.person.permissions.includes('ideaAdmin'),
    message: text,
    dateCreate: at,
    accept: accepted,
    child: repliesTo(id).length,
  });

  return {
    holders: { QEL000102: ['ideaViewPending'] },
    open: {
      'GET /office_files/y_tuong/huong-dan.pdf': async ({ headers, response }) =>
        sendFile(response, headers, 'application/pdf', await makePdf(guide)),
    },
    routes: {
      'GET /zund/api/ideas': (call, user): ReplyTo<typeof requests.getListIdeas> => {
        const { type, maChiNhanh } = call.query;
        // `type` must be one of these keys, as there is no fallback. `chi_nhanh` accepts every
        // idea, because the branch is tested separately in `asked`.
        const wanted: Record<string, (idea: StoredIdea) => boolean> = {
          all: () => true,
          da_duyet: ({ diem }) => diem !== undefined,
          cho_duyet: ({ diem }) => diem === undefined,
          me: ({ author }) => author.maNS === user.maNS,
          chi_nhanh: () => true,
        };
        // The first test is for the type, the second for the branch. The branch test passes if no
        // branch was sent, and also for `me`, so that users see all their own ideas whatever
        // branch is selected.
        const asked = (idea: StoredIdea) => [
          wanted[type](idea),
          type === 'me' || !maChiNhanh || idea.author.maDonVi === maChiNhanh,
        ];
        return {
          results: ideas.page(call.query, PAGE, asked).map(idea => {
            // The first image stands for the idea in the list. Without one, the address is an
            // empty string.
            const picture = idea.files.find(({ fileType }) => fileType.startsWith('image'));
            const url = picture ? addressOf(call, picture.path) : '';
            return { ...headOf(idea), nguoiTao: idea.author.maNS, url, rate: idea.diem !== undefined };
          }),
        };
      },
      'GET /zund/api/ideas/gold': ({ query }): ReplyTo<typeof requests.getGoldList> => {
        // Builds the start of an ISO date: `nam` 2024 and `thang` 3 give `2024-03`, which matches
        // `2024-03-15T08:00`. Without the padding, months before October would match nothing. The
        // month is that of the idea's creation, not of its scoring.
        const month = `${query.nam}-${query.thang.padStart(2, '0')}`;
        return {
          results: ideas.all
            .filter(({ created, diem }) => created.startsWith(month) && diem !== undefined)
            .map(idea => {
              const { diem, diemDK } = pointsOf(book, idea);
              return {
                id_YTuong: idea.id,
                tieuDe: idea.tieude,
                nguoiTao: idea.author.maNS,
                hoTen: idea.author.hoTen,
                tenPhongBan: idea.author.tenPhongBan,
                tenDonVi: idea.author.tenDonVi,
                diemTong: diem + diemDK,
                created_at: idea.created,
              };
            })
            .sort((a, b) => b.diemTong - a.diemTong),
        };
      },
      'GET /zund/api/ideas/detail': (call): ReplyTo<typeof requests.getIdeasDetail> => ({
        results: detailOf(ideas.find(call.query.idYTuong), call),
      }),
      'GET /zund/api/ideas/categories': (): ReplyTo<typeof requests.getListNgachYTuong> => ({
        results: categories.map((tenNgach, index) => ({ id_ytuong_ngach: index + 1, tenNgach })),
      }),
      'POST /zund/api/ideas': ({ body }, user) => {
        const idea = { id: ideas.newId(), author: user, created: new Date().toISOString() };
        // `written` throws before `unshift` runs, so a refused idea is not added. The new one has
        // no `diem` and is therefore pending.
        ideas.all.unshift({ ...idea, ...written(body, []) });
      },
      'POST /zund/api/ideas/edit': ({ body }, user) => {
        const idea = own(body.idYTuong_edit, user);
        // The new content is checked before anything is assigned, so a refused edit leaves the
        // idea as it was.
        Object.assign(idea, written(body, idea.files), { updated: new Date().toISOString() });
      },
      'POST /zund/api/ideas/:id/delete': ({ params }, user) => {
        ideas.remove(own(params.id, user).id);
        return { results: true };
      },
      'POST /zund/api/ideas/rate': withRight(
        ['ideaRate', 'ideaAdmin'],
        ({ body }): ReplyTo<typeof requests.onChangeDanhGiaYTuong> => {
          // `includes` compares strictly, so the score must arrive as a number: the text `20` is
          // refused.
          if (![20, 40, 60, 80, 100].includes(body.diem)) refuse('Điểm không hợp lệ');
          // Keeps the whole form as `rating`, which the rating route returns later. Scoring again
          // replaces both the score and the form.
          Object.assign(ideas.find(body.idYTuong), { diem: body.diem, rating: body });
          return { results: { danhGia: { diem: body.diem } } };
        },
      ),
      'GET /zund/api/ideas/rating': ({ query }): { results: ReplyTo<typeof xemChiTietDanhGia> | null } => ({
        results: ideas.find(query.idYTuong).rating ?? null,
      }),
      'GET /zund/api/ideas/points': ({ query }): ReplyTo<typeof requests.askPoints> => {
        const idea = ideas.find(query.id);
        const { diem, diemDK } = pointsOf(book, idea);
        // Each use's `diem` is renamed, since that name already holds the idea's own score here.
        const rows = usesOf(book, idea).map(({ id, by, diem: earned }) => ({
          id_ytuong_dangkysudung: id,
          diemDK: earned,
          hoTen: by.hoTen,
          nguoiDK: by.maNS,
          tenPhongBan: by.tenPhongBan,
          tenDonVi: by.tenDonVi,
        }));
        // The totals cover the whole idea, while `danhsach` holds just the requested page, so its
        // rows need not add up to `diemDK`.
        return { results: { danhsach: page(rows, query, USERS), diem, diemDK, tongDiem: diem + diemDK } };
      },

      'GET /zund/api/ideas/comments': ({ query }, { maNS }) => ({
        results: page(
          comments.all.filter(
            ({ idea, parentId, accepted, by }) =>
              String(idea) === query.yTuongID && !parentId && (accepted || by.maNS === maNS),
          ),
          query,
          COMMENTS,
        ).map(commentOf),
      }),
      'GET /zund/api/ideas/comments/:id/replies': ({ params }) => ({
        results: repliesTo(comments.find(params.id).id).reverse().map(commentOf),
      }),
      'POST /zund/api/ideas/comments': ({ body }, user) => {
        const idea = ideas.find(body.yTuongID);
        const text = String(body.noiDung ?? '').trim();
        // The length is measured after trimming: 250 characters pass and 251 are refused.
        if (!text || text.length > 250) refuse('Bình luận không hợp lệ');
        if (idea.diem === undefined) refuse('Ý tưởng chưa được chấm điểm');
        // A `parentId` of 0 marks a top-level comment. Without the accepting right it starts
        // unaccepted, and the comment list shows it only to its writer. A reply is accepted at
        // once.
        const comment: IdeaComment = {
          id: comments.newId(),
          idea: idea.id,
          parentId: body.parentId ? comments.find(body.parentId).id : 0,
          by: user,
          text,
          at: new Date().toISOString(),
          accepted: body.parentId > 0 || user.permissions.includes('newsCommentAccept'),
        };
        comments.all.unshift(comment);
      },
      'DELETE /zund/api/ideas/comments/:id': ({ params }, { maNS, permissions }) => {
        const { id, by } = comments.find(params.id);
        // Writers may delete their own comments, and idea administrators those of others. This is
        // a lack of rights, so it answers 403 and not the 400 of `refuse`.
        if (by.maNS !== maNS && !permissions.includes('ideaAdmin'))
          throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền xóa bình luận này');
        // `repliesTo` returns a new array, so removing from the list during the loop skips no
        // reply. Replies left behind could not be reached, as the replies route looks up their
        // parent first.
        for (const reply of repliesTo(id)) comments.remove(reply.id);
        comments.remove(id);
      },
    },
  };
};
