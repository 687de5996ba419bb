/*
 * Checks which rights `mayDo` grants and how the list helpers change the slice. The rights are a
 * table of cases without any state. The list test fills three lists in the store and then runs the
 * helpers in sequence, so each expectation builds on the steps before it.
 */
import { startFeatures } from '@/features';
import { coerceTo } from '@/services/response/responseAs';
import { AppStore } from '@/store/AppStore';

import { updateHrmState } from '../slice';
import {
  HRM_ALL_HISTORY,
  HRM_ME,
  HRM_PAGE,
  HRM_USER,
  type HrmPost,
  pageRecord,
  type PostList,
  type PostStatus,
} from '../types';
import { addToLists, changePost, removeFromLists } from './lists';
import { type Asker, mayDo } from './rules';

beforeAll(startFeatures);

/**
 * Has only the fields that these tests need. The cast hides the rest, so code that starts reading
 * another field finds undefined here.
 */
const post = (id: number, maNS = 'LAN', typePost = 'POST') => ({ id, maNS, typePost }) as HrmPost;
const page = coerceTo(pageRecord, { maNS: 'VIDADUV01' });

// After the title come the post, the kind of list, what differs from the default asker, and the
// expected `edit` and `remove`.
test.each<[string, HrmPost, PostStatus, Partial<Asker>, boolean, boolean]>([
  ['one’s own post', post(1), HRM_ALL_HISTORY, {}, true, true],
  ['a colleague’s', post(1, 'MAI'), HRM_ALL_HISTORY, {}, false, false],
  ['a colleague’s, for an administrator', post(1, 'MAI'), HRM_USER, { isAdmin: true }, true, true],
  ['a colleague’s on one’s own timeline', post(1, 'MAI'), HRM_ME, {}, false, true],
  ['news on one’s own timeline', post(1, 'MAI', 'NEWS'), HRM_ME, {}, false, false],
  ['that of a page one moderates', post(1, page.maNS, 'NEWS'), HRM_PAGE, { pages: [page] }, true, true],
  [
    'news on a timeline, even for an administrator',
    post(1, 'MAI', 'NEWS'),
    HRM_USER,
    { isAdmin: true },
    false,
    false,
  ],
])('%s', (_, shown, status, asker, edit, remove) => {
  // The default asker is LAN, without administrator rights or pages. A row's own values are spread
  // last and win.
  expect(mayDo(shown, status, { maNS: 'LAN', isAdmin: false, pages: [], ...asker })).toEqual({
    edit,
    remove,
  });
});

test('updates a post in every list that shows it, and adds new ones only to lists that are loaded', () => {
  // An undefined `of` marks a list that hasn't been loaded, which the helpers skip.
  const list = (of: string | undefined, ...results: HrmPost[]): PostList => ({
    of,
    results,
    page: 1,
    next: true,
  });
  AppStore.dispatch(
    updateHrmState({
      dataAllHistory: list('LAN', post(2), post(1)),
      dataUserHistory: list('MAI', post(2)),
      dataMyHistory: list(undefined),
    }),
  );
  // Writes each list as its ids with any text attached, so post 2 with the text "!" reads "2!".
  const shown = () => {
    const { dataAllHistory, dataUserHistory, dataMyHistory } = AppStore.getState().HrmReducer;
    return [dataAllHistory, dataUserHistory, dataMyHistory].map(({ results }) =>
      results.map(({ id, text }) => `${id}${text ?? ''}`).join(' '),
    );
  };
  // Post 3 goes to the feed and to MAI's timeline. Post 4 then lands above it, in the feed only.
  addToLists(post(3), 'MAI');
  addToLists(post(4), 'LAN');
  // The own timeline hasn't been read yet: one post alone would pass for all of them.
  expect(shown()).toEqual(['4 3 2 1', '3 2', '']);
  changePost(2, held => ({ ...held, text: '!' }));
  expect(shown()).toEqual(['4 3 2! 1', '3 2!', '']);
  removeFromLists(3);
  expect(shown()).toEqual(['4 2! 1', '2!', '']);
});
