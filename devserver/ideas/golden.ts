/*
 * Runs the three-step approval of posts whose type is 'IDEA'. The state is kept on the post:
 * `level` counts the approvals so far, and `refused` marks a stop at that level. A decision is
 * checked against the user's rights and the current level, then recorded, and the people for the
 * next step are notified. Lists and details are derived from the same state.
 */
import type { onExportReportIdea } from '@/features/ideas/golden/report';
import type * as app from '@/features/ideas/golden/requests';
import type { IdeaV2Detail } from '@/features/ideas/golden/types';

import type { Area, ReplyTo } from '../area';
import { colleagues, type Person } from '../company';
import { pick } from '../demo';
import { type Approval, postsOf, type StoredPost } from '../hrm/posts';
import { Refusal } from '../http';
import { page } from '../records';

const PAGE = 10;
const LEVELS = 3;
const SECOND = 'ideaApprove2';
const THIRD = 'ideaApprove3';

/**
 * Indexed by the number of approvals so far, so an entry names who decides next. A fully approved
 * idea has no entry.
 */
const levelNames = ['Trưởng bộ phận', 'Ban cải tiến chi nhánh', 'Ban giám đốc'];
const reasons = ['Ý tưởng hay, nên làm thử ở một chuyền', 'Đã thử, giảm được thời gian thao tác', ''];

const isLeader = ({ laToTruong, laLanhDao }: Person) => laToTruong || laLanhDao;
const leaders = colleagues.filter(isLeader);

/**
 * Levels 0 to 3 give tabs 1 to 4, where 4 means fully approved; refused ideas are in tab 5
 * whatever their level.
 */
const tabOf = ({ refused, level }: Approval) => (refused ? 5 : level + 1);

/** Approvals of the generated ideas: the latest are waiting, most of the older ones are approved. */
function approvalOf(index: number): Approval {
  // Positions 0 to 5 wait at levels 0, 1, 2 in turn. After that, multiples of 5 are refused and
  // the others are complete. Position 10 was refused at level 1, so it has one approval and one
  // refusal; position 7 is complete, with reward 507.
  const level = index < 6 ? index % LEVELS : index % 5 ? LEVELS : index % LEVELS;
  const refused = index >= 6 && index % 5 === 0;
  return {
    refused,
    level,
    reviews: reasons
      .slice(0, level)
      .map((reason, step) => ({ by: pick(leaders, index + step).maNS, reason }))
      .concat(refused ? { by: pick(leaders, index).maNS, reason: 'Đã có chuyền làm như vậy từ trước' } : []),
    reward: level === LEVELS && index % 2 ? 500 + index : undefined,
  };
}

/**
 * `level` is the number of approvals so far: 0 needs a leader, 1 the second right, and higher ones
 * the third. `ideaV2Admin` may decide at any level.
 */
const mayDecide = (level: number, user: Person) =>
  user.permissions.includes('ideaV2Admin') ||
  (level === 0 ? isLeader(user) : user.permissions.includes(level === 1 ? SECOND : THIRD));

export const golden: Area = (accounts, outside) => {
  const posts = postsOf(accounts);
  // A function rather than a fixed list, so that ideas posted later are found too.
  const ideas = () => posts.all.filter(({ typePost }) => typePost === 'IDEA');
  ideas().forEach((post, index) => (post.approval = approvalOf(index)));
  // Ideas posted later have no approval yet. The new one is stored on the post, as the decision
  // route changes the returned object and the change would otherwise be lost.
  const of = (post: StoredPost) => (post.approval ??= { refused: false, level: 0, reviews: [] });
  const authorOf = ({ maNS }: StoredPost) => accounts.of(maNS)!.person;

  const find = (id: unknown) => {
    const post = posts.find(id);
    // Other kinds of posts share the list, and are answered as if they didn't exist.
    if (post.typePost !== 'IDEA') throw new Refusal(404, 'IDEA_404', 'Không tìm thấy ý tưởng');
    return post;
  };
  const shown = (post: StoredPost): IdeaV2Detail => {
    const { refused, level, reviews } = of(post);
    return {
      yTuong: {
        idPost: post.id,
        type_Duyet: refused ? 'TU_CHOI' : 'DUYET',
        level_Action: level || undefined,
      },
      files: post.files.map(({ uri, type }, index) => ({ idFile: index + 1, type, link: uri })),
      reviewers: reviews.map(({ by, reason }) => {
        const { maNS, hoTen, tenPhongBan, tenDonVi } = accounts.of(by)!.person;
        return { maNS, hoTen, tenPhongBan, tenDonViCha: tenDonVi, reason };
      }),
    };
  };
  /** Notifies the people who decide next. */
  const tellNext = (post: StoredPost) => {
    // Expects the level to be raised already. After the first approval it is 1, so holders of
    // `ideaApprove2` are told, and `filter_id` 2 is the tab where the idea now waits.
    const { level } = of(post);
    const text = `Ý tưởng của ${authorOf(post).hoTen} chờ duyệt: ${levelNames[level]}`;
    for (const account of accounts.people)
      if (account.permissions.includes(level === 1 ? SECOND : THIRD))
        outside.push(account.maNS, 'Ý tưởng vàng', text, { type: 'IDEA_V2', filter_id: level + 1 });
  };

  return {
    holders: { QEL000421: [SECOND] },
    routes: {
      'GET /zund/api/hrm/ideas': ({ query }): ReplyTo<typeof app.getListIdeaV2Pending> => {
        // Empty text splits into one empty part, which is dropped; with no branches left, ideas of
        // all branches are listed.
        const branches = query.lst_dv.split(',').filter(Boolean);
        const asked = ideas().filter(
          post =>
            tabOf(of(post)) === Number(query.filter_id) &&
            (!branches.length || branches.includes(authorOf(post).maDonVi)),
        );
        return {
          results: page(asked, query, PAGE).map(post => ({
            idPost: post.id,
            maNS: post.maNS,
            noiDung: post.text,
            ngayTao: new Date(post.created).toISOString(),
            nguoiTao: authorOf(post).hoTen,
            tenDonvi: authorOf(post).tenDonVi,
            maQD_KT_ID: of(post).reward,
          })),
        };
      },
      'GET /zund/api/hrm/ideas/detail': ({ query }): ReplyTo<typeof app.getListIdeaV2Pending_Detail> => ({
        results: shown(find(query.idPost)),
      }),
      'POST /zund/api/hrm/ideas/decisions': ({ body }, user): ReplyTo<typeof app.onDuyetYTuong> => {
        const { idPost, level_action, action, reason } = body;
        const post = find(idPost);
        const idea = of(post);
        if (!mayDecide(idea.level, user))
          throw new Refusal(403, 'IDEA_403', 'Bạn không có quyền duyệt ý tưởng ở cấp này');
        // A refused idea can still be approved, or restored to waiting at the same level.
        const offered = idea.refused ? ['DUYET', 'KHOI_PHUC'] : ['DUYET', 'TU_CHOI'];
        // The client sends the level it means to decide. If somebody approved in the meantime, the
        // level no longer fits: a second request for level 2 finds the idea at 2, where 3 is
        // expected, and gets 409 instead of approving twice.
        if (idea.level === LEVELS || level_action !== idea.level + 1 || !offered.includes(action))
          throw new Refusal(409, 'IDEA_409', 'Ý tưởng này vừa được người khác duyệt');
        // Restoring adds no review, and the earlier refusal stays in the list.
        if (action !== 'KHOI_PHUC') idea.reviews.push({ by: user.maNS, reason: reason ?? '' });
        idea.refused = action === 'TU_CHOI';
        if (action === 'DUYET') idea.level += 1;
        // Must follow the increase, since `tellNext` reads the new level. After the third approval
        // nobody is left to notify.
        if (action === 'DUYET' && idea.level < LEVELS) tellNext(post);
        return { results: shown(post) };
      },
      'GET /zund/api/hrm/ideas/report': ({ query }): ReplyTo<typeof onExportReportIdea> => {
        const addresses = query.toMail.split(',').filter(address => address.includes('@'));
        for (const address of addresses) outside.mail(address, 'Báo cáo ý tưởng vàng', query.dateRange);
        return { results: addresses.length ? 1 : 0 };
      },
    },
  };
};
