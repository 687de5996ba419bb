/*
 * Sends presses, tries and corrections to a test back end and checks how often a change is stored
 * when a request or its reply gets lost. `fault` arranges the loss, `perform` tells whether the
 * action succeeded, `added` reads back what the current test has stored, and `asked` collects what
 * the user was shown. Tries belong together through the same object in `ownedBy`, or, for plain
 * buttons, through equal type and payload. All entries go into one conversation, so its newest id
 * is noted before each test.
 */
import { Endpoints } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { submitLogin } from '@/features/account/auth/actions';
import { AppGlobals } from '@/notices/AppGlobals';
import { showScreen } from '@/notices/senders';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { type Correction, type Replacement, request } from '@/services/request';

import { fault, withBackEnd } from '../../tests/backEnd';
import { forgetPressesOf, hasKeptFormer, ownedBy } from './deeds';
import { perform } from './dispatch';
import { requestsOf } from './requests';

withBackEnd();
/**
 * `forgetPressesOf` compares screens by identity, so the object shown here has to be the one
 * passed to it later.
 */
const screen = {};
beforeAll(async () => {
  showScreen(screen, 'Thử');
  await startFeatures();
  expect(await perform(submitLogin({ username: 'QEL000102', password: 'demo123' }))).toBe(true);
});

const ADD = 'POST /zund/api/todo/:id/comments';
const todo = { id: 50 };

const { adds, sets, steps } = requestsOf('deeds/');
const say = (message: string) =>
  request(fillUrl(Endpoints.TODO_COMMENT_ADD, todo), 'post', formBody([['message', message]]));
/**
 * Both send the same request and differ only in kind: a corrected add may be stored as a second
 * entry, a corrected step may not.
 */
const write = adds('WRITE', say);
const takeStep = steps('STEP', say);
/** How it is corrected. */
let correction: ((stored: any, first: FormData) => Correction | Replacement) | undefined;
const writeChangeable = adds('CHANGEABLE', (message: string) =>
  request(fillUrl(Endpoints.TODO_COMMENT_ADD, todo), 'post', formBody([['message', message]]), {
    // Reads `correction` at the time of the call, so a test can set it between tries. It isn't
    // reset, so each test using `writeChangeable` sets its own.
    asChange: (stored, _, first) => correction?.(stored, first),
  }),
);
const setPhone = sets('PHONE', (phone: string) => request(Endpoints.UPDATE_PHONE, 'put', { phone }));

/** What the conversation holds more than at the test's beginning, the oldest first. */
let newest = 0;
async function told(): Promise<{ id: number; noiDung: string }[]> {
  return (await request(fillUrl(Endpoints.TODO_COMMENTS, todo), 'get', { page: 1 })).data.results;
}
/**
 * Only page 1 is read, newest first, hence the reversal. A test that adds more than one page would
 * miss its oldest entries.
 */
const added = async () =>
  (await told())
    .filter(({ id }) => id > newest)
    .map(({ noiDung }) => noiDung)
    .reverse();
beforeEach(async () => {
  // The 0 is for an empty conversation, where `Math.max` without arguments would give -Infinity.
  newest = Math.max(0, ...(await told()).map(({ id }) => id));
  asked = [];
  EnvConfig.KNOWS_KEYS = true;
});

/** Questions and notices, answered with yes or no. */
let asked: string[] = [];
/**
 * Answers at once, inside `show`, so no test waits for a dialog. An empty title is recorded as its
 * message.
 */
const answerWith = (yes: boolean) => {
  AppGlobals.AlertModal = {
    show: ({ title, message, onOk, onCancel }) => {
      asked.push(String(title || message));
      (yes ? onOk : onCancel)?.();
    },
    hide: () => {},
    drop: () => {},
  };
};

test('the same press three times is three things, pressed again for want of an answer it is one', async () => {
  const press = () => perform(write('Đạt'));
  expect([await press(), await press(), await press()]).toEqual([true, true, true]);
  expect(await added()).toEqual(['Đạt', 'Đạt', 'Đạt']);
  answerWith(true);
  // Two replies are lost, so the third press is the first to be answered, and all three store one
  // entry: 3 + 1 = 4. That success clears the press from `unanswered`, so the next one is new and
  // makes 5.
  await fault(ADD, { lost: 'reply', times: 2 });
  expect([await press(), await press(), await press()]).toEqual([false, false, true]);
  expect(await added()).toHaveLength(4);
  expect(await press()).toBe(true);
  expect(await added()).toHaveLength(5);
});

test('once the screen was read again, the same press is for something new', async () => {
  answerWith(true);
  await fault(ADD, { lost: 'reply', times: 1 });
  expect(await perform(write('Đạt'))).toBe(false);
  // Without this, the second press would go on with the first one's deed, and only one entry would
  // be there.
  forgetPressesOf(screen);
  expect(await perform(write('Đạt'))).toBe(true);
  expect(await added()).toEqual(['Đạt', 'Đạt']);
});

describe.each([
  ['not stored', 'request'],
  ['stored', 'reply'],
] as const)('what got no answer and was %s', (_, lost) => {
  const isStored = lost === 'reply';
  const begin = async (action = write('Một lỗi')) => {
    await fault(ADD, { lost, times: 1 });
    const garment = {};
    expect(await perform(ownedBy(garment, action))).toBe(false);
    // Drops what the first try has shown, so that `asked` holds only what the next one brings up.
    asked = [];
    return garment;
  };

  test('is there once when it is sent again', async () => {
    answerWith(false);
    const garment = await begin();
    expect(await perform(ownedBy(garment, write('Một lỗi')))).toBe(true);
    expect([asked, await added()]).toEqual([[], ['Một lỗi']]);
  });

  test.each([false, true])('corrected, it is asked about where it cannot be changed: %s', async more => {
    answerWith(more);
    const garment = await begin();
    const corrected = write('Hai lỗi');
    expect(await perform(ownedBy(garment, corrected))).toBe(true);
    expect(asked).toEqual(isStored ? ['Lần gửi trước đã được lưu'] : []);
    // Keeping the stored version counts as success too, so only `hasKeptFormer` tells that the
    // corrected text was not sent.
    expect(hasKeptFormer(corrected)).toBe(isStored && !more);
    expect(await added()).toEqual(isStored ? (more ? ['Một lỗi', 'Hai lỗi'] : ['Một lỗi']) : ['Hai lỗi']);
  });

  test('corrected, it changes without a question where its request knows how', async () => {
    answerWith(false);
    // The correction is a deletion, which makes its use visible: the list ends up empty if the
    // first try was stored. If not, there is nothing to correct and 'Hai lỗi' is simply added.
    correction = ({ id }) => ({
      url: fillUrl(Endpoints.TODO_COMMENT_DELETE, { id }),
      method: 'delete',
      data: null,
    });
    const garment = await begin(writeChangeable('Một lỗi'));
    expect(await perform(ownedBy(garment, writeChangeable('Hai lỗi')))).toBe(true);
    expect([asked, await added()]).toEqual([[], isStored ? [] : ['Hai lỗi']]);
  });

  test('is left to the user by a back end that knows no keys', async () => {
    answerWith(true);
    EnvConfig.KNOWS_KEYS = false;
    const garment = await begin();
    // Even the unchanged text fails here, whatever the user answers: without keys, sending it
    // again could store it twice.
    expect(await perform(ownedBy(garment, write('Một lỗi')))).toBe(false);
    expect(asked.join()).toContain('không có trả lời');
    expect(await added()).toEqual(isStored ? ['Một lỗi'] : []);
    // He has looked, and enters it anew.
    expect(await perform(ownedBy({}, write('Một lỗi')))).toBe(true);
  });
});

test('a correction that could not be stored is stored by the next try', async () => {
  answerWith(true);
  correction = ({ id }) => ({
    url: fillUrl(Endpoints.TODO_COMMENT_DELETE, { id }),
    method: 'delete',
    data: null,
    answer: { id },
  });
  await fault(ADD, { lost: 'reply', times: 1 });
  // The first correction fails with the old entry still there. The deed stays open, so the second
  // one deletes it, and `tell` is called for that try alone.
  await fault('DELETE /zund/api/todo/comments/:id', { status: 500, times: 1 });
  const garment = {};
  const tell = jest.fn();
  const correct = () => perform(ownedBy(garment, writeChangeable('Hai lỗi', tell)));
  await perform(ownedBy(garment, writeChangeable('Một lỗi')));
  expect([await correct(), await added()]).toEqual([false, ['Một lỗi']]);
  expect([await correct(), await added()]).toEqual([true, []]);
  expect(tell.mock.calls).toEqual([[{ id: expect.any(Number) }]]);
});

describe('what can only be taken back', () => {
  const DELETE = 'DELETE /zund/api/todo/comments/:id';
  let garment = {};
  const enter = async (text: string) => {
    asked = [];
    const isStored = await perform(ownedBy(garment, writeChangeable(text)));
    return [isStored, await added()];
  };
  // Runs after the outer `beforeEach`, so 'Một lỗi' counts as added: each test here starts with
  // one stored entry whose reply was lost.
  beforeEach(async () => {
    garment = {};
    answerWith(true);
    correction = ({ id }) => ({
      takesBack: [{ url: fillUrl(Endpoints.TODO_COMMENT_DELETE, { id }), method: 'delete', data: null }],
    });
    await fault(ADD, { lost: 'reply', times: 1 });
    expect(await enter('Một lỗi')).toEqual([false, ['Một lỗi']]);
  });

  test('is replaced by its correction, once, also where taking it back gets no answer', async () => {
    // The entry is deleted but the try fails before its own text is sent, which leaves an empty
    // list. The next try must not stumble over the missing entry, and stores 'Ba lỗi' once.
    await fault(DELETE, { lost: 'reply', times: 1 });
    expect(await enter('Hai lỗi')).toEqual([false, []]);
    expect(await enter('Ba lỗi')).toEqual([true, ['Ba lỗi']]);
    expect(asked).toEqual([]);
  });

  test('is known by what was stored, also where other tries have failed', async () => {
    // Kept in a constant, as the wrapper replaces `correction` and would otherwise call itself.
    const takesBack = correction;
    const known = jest.fn();
    correction = (stored, first) => {
      known(first.get('message'));
      return takesBack!(stored, first);
    };
    // A new owner starts a new deed, so the 'Một lỗi' of the old one stays in the list.
    garment = {};
    await fault(ADD, { status: 500, times: 1 });
    await enter('Không đi');
    await fault(ADD, { lost: 'reply', times: 1 });
    await enter('Đã lưu');
    // The first try was refused and the second stored, so the third takes back 'Đã lưu'. `first`
    // has to be the content that was stored, not that of the earliest try.
    expect(await enter('Không đi')).toEqual([true, ['Một lỗi', 'Không đi']]);
    expect(known.mock.calls).toEqual([['Đã lưu']]);
  });

  test('is asked about where the back end refuses that', async () => {
    // The old entry can't be taken back, so the user decides; his yes stores the new one beside
    // it.
    await fault(DELETE, { status: 409, times: 1 });
    expect(await enter('Hai lỗi')).toEqual([true, ['Một lỗi', 'Hai lỗi']]);
    expect(asked).toEqual(['Lần gửi trước đã được lưu']);
  });
});

test('a step that was taken is not taken otherwise: the user is told', async () => {
  answerWith(true);
  await fault(ADD, { lost: 'reply', times: 1 });
  const bill = {};
  await perform(ownedBy(bill, takeStep('Không duyệt: thiếu chữ ký')));
  asked = [];
  // Succeeds without storing the new text, although the user's answer is yes: the step taken first
  // stands.
  expect(await perform(ownedBy(bill, takeStep('Không duyệt: sai ngày')))).toBe(true);
  expect(asked).toEqual(['Lần gửi trước đã được lưu']);
  expect(await added()).toEqual(['Không duyệt: thiếu chữ ký']);
});

test('what is set, set otherwise and set again is set, also where the first answer got lost', async () => {
  const [wanted, other] = ['0901000001', '0901000002'];
  await fault('PUT /zund/api/profile/phone', { lost: 'reply', times: 1 });
  expect(await perform(setPhone(wanted))).toBe(false);
  expect(await perform(setPhone(other))).toBe(true);
  // Has the type and payload of the first press, whose deed is still in `unanswered`. If it were
  // taken as done already, `other` would remain, so the number is read back below.
  expect(await perform(setPhone(wanted))).toBe(true);
  const { data } = await request(Endpoints.HRM_GET_ONE, 'get', { search: 'QEL000102', page: 1 });
  expect(data.results[0].phoneNumber).toBe(wanted);
});
