import { AppStore } from '@/store/AppStore';
import { putFirst, withoutRow } from '@/store/pagedList';
import { recordList } from '@/store/recordList';
import { filledBy } from '@/utils/merge';

import { updateHrmState } from '../slice';
import {
  HRM_ALL_HISTORY,
  HRM_ME,
  HRM_PAGE,
  HRM_USER,
  type HrmPost,
  type PostList,
  type PostStatus,
  type ReactionEntry,
} from '../types';

/** Where the slice holds the posts of each kind of list. */
export const fieldOf = {
  [HRM_ALL_HISTORY]: 'dataAllHistory',
  [HRM_ME]: 'dataMyHistory',
  [HRM_USER]: 'dataUserHistory',
  [HRM_PAGE]: 'dataCurrentPage',
} as const;

export const postsIn = (status: PostStatus) =>
  recordList(
    state => state.HrmReducer[fieldOf[status]],
    list => updateHrmState({ [fieldOf[status]]: list }),
  );

/** A post can be in several lists. They are changed as they are now, and left alone where nothing changes. */
function changeLists(change: (list: PostList, status: PostStatus) => PostList) {
  const state = AppStore.getState().HrmReducer;
  const changed: Partial<typeof state> = {};
  for (const [status, field] of Object.entries(fieldOf) as [PostStatus, (typeof fieldOf)[PostStatus]][]) {
    const list = state[field];
    if (list.of === undefined) continue;
    const next = change(list, status);
    if (next !== list) changed[field] = next;
  }
  if (Object.keys(changed).length) AppStore.dispatch(updateHrmState(changed));
}

/** Shows a new post on top of the feed and of the timeline or page it was written on. */
export const addToLists = (post: HrmPost, postToUser: string) =>
  changeLists((list, status) =>
    status === HRM_ALL_HISTORY || list.of === postToUser
      ? { ...list, results: putFirst(list.results, post) }
      : list,
  );

/** Changes the matching posts in all lists. */
const changePosts = (isMeant: (post: HrmPost) => boolean, change: (post: HrmPost) => HrmPost) =>
  changeLists(list =>
    list.results.some(isMeant)
      ? { ...list, results: list.results.map(post => (isMeant(post) ? change(post) : post)) }
      : list,
  );

type Reactions = Pick<HrmPost, 'yourReaction' | 'listReaction' | 'countReaction'>;
const reactionsOf = ({ yourReaction, listReaction, countReaction }: Reactions): Reactions => ({
  yourReaction,
  listReaction,
  countReaction,
});

/** Keeps what is known of a post's reactions if the response lacks it. */
export const withReactions = (post: HrmPost, held: Reactions): HrmPost => ({
  ...post,
  ...filledBy(reactionsOf(post), reactionsOf(held)),
});

/** Summary of all reactions to a post; `maNS` is the signed-in user. */
export const reactionsIn = (entries: readonly ReactionEntry[], maNS: string | undefined): Reactions => ({
  yourReaction: entries.find(entry => entry.maNS === maNS)?.idReaction ?? 0,
  listReaction: entries.map(({ idReaction }) => idReaction),
  countReaction: entries.length,
});

const heldPost = (wanted: number) => {
  const state = AppStore.getState().HrmReducer;
  return Object.values(fieldOf)
    .flatMap(field => state[field].results)
    .find(({ id }) => id === wanted);
};
/**
 * Keeps the user's own reaction if the response lacks it, but not the number of reactions, which may have
 * changed.
 */
export const withOwnReactions = (posts: HrmPost[]) =>
  posts.map(post => {
    const yourReaction = post.yourReaction ?? heldPost(post.id)?.yourReaction;
    return yourReaction === post.yourReaction ? post : { ...post, yourReaction };
  });

/** Changes a post in all lists, after a reaction, a comment or an edit. */
export const changePost = (wanted: number, change: (post: HrmPost) => HrmPost) =>
  changePosts(({ id }) => id === wanted, change);

/** Shows a new avatar on all posts of a person or page. */
export const showNewAvatar = (code: string, avatarUrl: string | undefined) =>
  changePosts(
    ({ maNS }) => maNS === code,
    post => ({ ...post, avatarUrl }),
  );

export const removeFromLists = (id: number) => changeLists(list => withoutRow(list, id));
