import { isThere } from '@/components/threads/lost';
import { AppStore } from '@/store/AppStore';
import { call } from '@/store/effects';
import { putFirst, replaceById, withFirstPage } from '@/store/pagedList';
import { recordList, rowsForRecord } from '@/store/recordList';
import { deletes, latest, sends, updates, type WatcherList } from '@/store/watchers';
import { backgroundWorker } from '@/store/workers';

import { changePost } from '../posts/lists';
import { HrmSlice, updateHrmState } from '../slice';
import type { HrmComment } from '../types';
import * as actions from './actions';
import * as requests from './requests';
import { countComments, saidIn, withChangedText, withoutComment } from './thread';

/** Tells a post how many comments it has, wherever it is shown. */
const countOn = (thread: string, count: (held: number) => number) =>
  changePost(parseInt(thread), post =>
    post.idPost_text === thread ? { ...post, countMessage: count(post.countMessage) } : post,
  );

const threads = recordList(
  state => state.HrmReducer.currentListComment,
  currentListComment => updateHrmState({ currentListComment }),
);

const changeThread = (change: (comments: HrmComment[]) => HrmComment[], thread: string | undefined) =>
  threads.change(thread, held => {
    const results = change(held.results);
    // After a deletion the back end's pages shift: loads the last page again next, or a comment would be
    // skipped.
    const page = results.length < held.results.length ? Math.max(0, held.page - 1) : held.page;
    return { ...held, results, page };
  });

const openThread = () => AppStore.getState().HrmReducer.currentListComment.of;

/** The page on which the thread shows a comment. */
function pageOf(id: number, thread: string) {
  const { results, pageSize } = rowsForRecord(AppStore.getState().HrmReducer.currentListComment, thread);
  const index = results.findIndex(comment => comment.id === id);
  return 1 + Math.floor(Math.max(0, index) / (pageSize || Infinity));
}

/** The comments among which a new one appears: the newest, or the one it replies to. */
async function commentsAround({ idPost_text, idParent }: actions.NewComment): Promise<HrmComment[]> {
  const read = async (iPage: number) => (await requests.getComments({ idPost_text, iPage })).data.results;
  if (!idParent) return read(1);
  const search = async (from: number, end = Infinity): Promise<HrmComment[]> => {
    const page = from < end ? await read(from) : [];
    const answered = page.filter(({ id }) => id === idParent);
    return answered.length || !page.length ? answered : search(from + 1, end);
  };
  // Starts at the page where the comment was: new comments move it to later pages, deleted ones to earlier
  // pages.
  const shown = pageOf(idParent, idPost_text);
  const found = await search(shown);
  return found.length ? found : search(1, shown);
}

/**
 * Puts a comment with its new reply in place. If its page isn't loaded, as for a draft from before a restart, the
 * comment comes first: users would miss what they have just sent.
 */
const withReplied = (held: HrmComment[], replied: HrmComment) =>
  held.some(({ id }) => id === replied.id) ? replaceById(held, replied) : putFirst(held, replied);

/** Shows a comment as it is stored. */
async function showNew(comment: actions.NewComment) {
  const { idPost_text } = comment;
  try {
    const around = await commentsAround(comment);
    if (comment.idParent) changeThread(held => around.reduce(withReplied, held), idPost_text);
    else threads.change(idPost_text, held => ({ ...held, ...withFirstPage(held, around) }));
  } catch {
    // The comment is saved, so this is no failure of sending it: the thread reloads, and shows an error if it
    // can't.
    AppStore.dispatch(actions.getHrm_ListComment(false, { idPost_text }));
  }
}

/** Without a busy sign over the screen behind the sheet, which shows its own. */
const commentWorker = <D>(ask: (data: D) => Promise<void>) =>
  backgroundWorker(HrmSlice, function* ({ data }: { data: D }) {
    yield* call(ask, data);
  });

export const CommentSagas: WatcherList = [
  latest(
    actions.getHrm_ListComment,
    backgroundWorker(HrmSlice, function* ({ loadMore, data }) {
      const thread = data.idPost_text;
      const list = yield* threads.load(thread, loadMore, iPage => requests.getComments({ ...data, iPage }));
      if (!list) return;
      const loaded = countComments(list.results);
      countOn(thread, count => (list.next ? Math.max(count, loaded) : loaded));
    }),
  ),
  sends(
    actions.onAddHrm_Comment,
    commentWorker(async comment => {
      const said = async () => saidIn(await commentsAround(comment), comment.createdUser);
      if (!(await isThere(comment.lost, said))) await requests.addComment(comment);
      countOn(comment.idPost_text, count => count + 1);
      await showNew(comment);
    }),
    ({ data }) => data.idPost_text,
  ),
  updates(
    actions.onEditHrm_Comment,
    commentWorker(async change => {
      const thread = openThread();
      await requests.editComment(change);
      changeThread(comments => withChangedText(comments, change), thread);
    }),
    ({ data }) => data.idComment,
  ),
  deletes(
    actions.onDeleteHrm_Comment,
    commentWorker(async ({ id }) => {
      const thread = openThread();
      await requests.deleteComment(id);
      changeThread(comments => {
        const left = withoutComment(comments, id);
        const gone = countComments(comments) - countComments(left);
        countOn(thread!, count => Math.max(0, count - gone));
        return left;
      }, thread);
    }),
  ),
];
