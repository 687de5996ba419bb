/*
 * Pins down how lines of food are checked, sent, marked as saved and merged with what the back end
 * holds. The cases run on plain objects: `linesOf` and `newLine` build the lines, `itemsToSend`
 * turns them into request items, and `taken`, `areStored` and `newestLines` work out what is left
 * to send after a response, a lost response or a colleague's change. No network or files are
 * needed, as the file reader is passed in as a function and the one dialog is mocked.
 */
import { dialogs } from '@/notices/dialogs';
import dayjs from '@/utils/dates';

import {
  areStored,
  checkedKind,
  checkItem,
  itemsToSend,
  linesOf,
  newestLines,
  newLine,
  sampledKind,
  sampleItem,
  taken,
  timeOf,
  validateCheck,
  validateSample,
} from './lines';
import { checkedFood, sampledFood } from './types';

const food = { idThucPham: 1, tenThucPham: 'Gạo tẻ' };
/**
 * Complete for step 1 and not judged yet. The cases below break it one field at a time or copy it.
 */
const checked = {
  ...checkedFood,
  ...food,
  dat: undefined,
  soLuong: '5',
  buocMot_NgayNhap: '04/05/2026 06:00',
};
const sampled = { ...sampledFood, ...food, soLuong: '5', thoiGianLayMau: '04/05/2026 11:00' };

// The change goes into the second of two lines, so one bad line is enough to refuse the whole
// list. The refusals are ordered: with neither food nor quantity, the food is asked for first. A
// quantity of one space counts as empty, and the missing time matters in step 1 but not in step 2.
test.each([
  [1, {}, undefined],
  [1, { idThucPham: 0, soLuong: '' }, 'Chọn thực phẩm cho tất cả các dòng'],
  [1, { soLuong: ' ', buocMot_NgayNhap: '' }, 'Nhập số lượng cho tất cả các thực phẩm'],
  [1, { buocMot_NgayNhap: '' }, 'Chọn thời gian nhập cho tất cả các thực phẩm'],
  [2, { buocMot_NgayNhap: '' }, undefined],
])('step %i with %j', (step, change, refusal) =>
  expect(validateCheck(step, [checked, { ...checked, ...change }])).toBe(refusal),
);

test('sends a food that passes after a correction without the quantity that had failed', () => {
  const [line] = linesOf([{ ...checkedFood, soLuong_KhongDat: '2.5' }], []);
  // The line keeps its '2.5' through all three verdicts; `checkItem` alone decides whether it
  // counts.
  const sent = [false, true, undefined].map(verdict => {
    const { dat, soLuongKhongDat } = checkItem({ ...line, dat: verdict });
    return [dat, soLuongKhongDat];
  });
  // A food that nobody has judged is sent with null.
  expect(sent).toEqual([
    [false, 2.5],
    [true, 0],
    [null, 0],
  ]);
});

test('samples need the time they were taken; a new record has the clock’s time on its day', () => {
  expect(validateSample([{ ...sampled, thoiGianLayMau: '' }])).toMatch('thời gian lấy mẫu');
  // Two saved samples can swap their foods, but a new one would overwrite the sample whose food it takes.
  const [first, second] = [
    { ...sampled, known: 2 },
    { ...sampled, idThucPham: 2, known: 1 },
  ];
  // The first line moves from food 2 to 1 and the second from 1 to 2. Both have `known`, so
  // neither is treated as new.
  expect(validateSample([first, second])).toBeUndefined();
  // Without `known`, the second line is a new sample of food 2, which the first line is still
  // saved under.
  expect(validateSample([first, { ...second, known: undefined }])).toMatch(
    /^Gạo tẻ đang có ở một dòng vừa đổi món/,
  );
  const meal = { donViID: 101, ngay: '03/02/2026', caAn: 2 };
  const now = dayjs('2026-05-04T07:35:20Z');
  // 07:35:20Z is 14:35 in the time zone the app formats in. The seconds are replaced by 00, and
  // the date comes from the meal, not from the clock.
  expect(timeOf(meal, undefined, now)).toBe('03/02/2026 14:35:00');
  expect(timeOf(meal, '03/02/2026 11:00:00', now)).toBe('03/02/2026 11:00:00');
});

test('changed lines alone go up, a stored one under the food it is known by, and none twice', async () => {
  const image = { idFile: 9, idThucPham: 1, tenFile: 'a.jpg' };
  const [stored, other] = linesOf([sampled, { ...sampled, idThucPham: 2 }], [image]);
  // One line of each sort: a stored one that moves from food 1 to 3, an untouched one, and a new
  // one with a photo.
  const lines = [
    { ...stored, idThucPham: 3, edited: true },
    other,
    { ...newLine(sampledFood, { ...food, idThucPham: 4 }), localImages: [{ id: 'b', uri: 'b.jpg' }] },
  ];
  // The reader returns the URI itself, so `base64` shows which photo was sent.
  const send = (held: typeof lines) => itemsToSend(held, sampleItem, async uri => uri);
  // The untouched line is left out. The new photo has index 1 because positions count saved photos
  // too, and a.jpg of the first line takes 0.
  expect(await send(lines)).toMatchObject([
    { idThucPham: 1, idThucPham_Update: 3, images: [] },
    { idThucPham: 4, idThucPham_Update: null, images: [{ index: 1, base64: 'b.jpg' }] },
  ]);

  const told = { id: 5, ngay: '04/05/2026 11:00:00', images: [{ index: 1, idFile: 10, url: 'c.jpg' }] };
  const sheet = (held: typeof lines) => ({ id: undefined, ngay: undefined, lines: held });
  // `entered` and `lines` are the same here, as no colleague's change was merged in before
  // sending.
  const after = taken(sheet(lines), { entered: lines, lines }, told);
  // The first line is now known by food 3. Index 1 leads the answer back to b.jpg, which gives way
  // to the saved c.jpg.
  expect(after.lines.map(({ known, savedImages }) => [known, savedImages.map(({ uri }) => uri)])).toEqual([
    [3, ['a.jpg']],
    [2, []],
    [4, ['c.jpg']],
  ]);
  expect(await send(after.lines as typeof lines)).toEqual([]);

  // A photo and a quantity that came while the save was in flight are still to be sent.
  const [first, second, third] = lines;
  const photo = { id: 'd', uri: 'd.jpg' };
  // `taken` compares by identity, so `first` must stay the very object that was sent; a copy would
  // count as edited. For the same reason the third line keeps its sent photo object beside the new
  // one.
  const since = [
    first,
    { ...second, soLuong: '6', edited: true },
    { ...third, localImages: [...third.localImages, photo] },
  ];
  const later = taken(sheet(since as typeof lines), { entered: lines, lines }, told);
  // The new photo has index 2, after the saved a.jpg and c.jpg.
  expect(await send(later.lines as typeof lines)).toMatchObject([
    { idThucPham: 2, soLuong: '6', images: [] },
    { idThucPham: 4, images: [{ index: 2, base64: 'd.jpg' }] },
  ]);
});

test('counts a line without a response as saved if the reloaded line equals the sent one', () => {
  const [check] = linesOf([{ ...checked, idChiTiet: 7, soLuong_KhongDat: '0' }], []);
  // Has another key, no `idChiTiet` and no saved state, yet it must equal the stored line: the
  // comparison uses the request items, with the ID and the previous food blanked out.
  const added = { ...newLine(checkedFood, food), ...checked };
  expect(areStored([added], [], [check], checkedKind)).toBe(true);
  expect(areStored([{ ...added, boSung: 'Đổi món' }], [], [check], checkedKind)).toBe(false);

  const [sample] = linesOf([sampled], []);
  // Changes just the person, to show that this field alone is enough to tell the lines apart.
  const given = { ...sample, maNS_ID_HuyMau: 9, edited: true };
  expect(areStored([given], [], [sample], sampledKind)).toBe(false);
  expect(areStored([given], [], linesOf([{ ...sampled, maNS_ID_HuyMau: 9 }], []), sampledKind)).toBe(true);

  // Its photo is saved, too, once the reloaded line has one more.
  const pictured = { ...added, localImages: [{ id: 'b', uri: 'b.jpg' }] };
  const image = { idFile: 9, idThucPham: 1, tenFile: 'a.jpg' };
  expect(areStored([pictured], [[pictured]], [check], checkedKind)).toBe(false);
  // The same food data as before, now with one saved photo where the sent line had none.
  const [stored] = linesOf([check], [image]);
  expect(areStored([pictured], [[pictured]], [stored], checkedKind)).toBe(true);
});

test('sends a photo again if only the number of saved photos says that it may be saved', async () => {
  const [line] = linesOf([checked], []);
  // Unlike a new line, this one isn't `edited`: only its photo is to be sent. So matching food
  // data proves nothing about whether the request arrived, and the extra photo may be a
  // colleague's.
  const pictured = { ...line, localImages: [{ id: 'b', uri: 'b.jpg' }] };
  const byColleague = linesOf([checked], [{ idFile: 9, idThucPham: 1, tenFile: 'a.jpg' }]);
  expect(areStored([pictured], [[pictured]], byColleague, checkedKind)).toBe(false);
  // The first entry of `known` is the state as loaded; the later ones are lines sent without a
  // response.
  const toSend = await newestLines([pictured], [[line], [pictured]], byColleague, checkedKind);
  expect(toSend).toMatchObject([{ savedImages: [{ id: 9 }], localImages: [{ id: 'b' }] }]);
});

test('sends foods as they are saved now, with the user’s own changes', async () => {
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true);
  // New lines start with the same sampling time as the stored ones, so that the quantity is what
  // can conflict.
  const blank = { ...sampledFood, thoiGianLayMau: '04/05/2026 11:00' };
  const kind = { ...sampledKind, blank };
  const from = linesOf([sampled, { ...sampled, idThucPham: 2 }], []);
  // Meanwhile every quantity has gone from 5 to 6, and foods 3 and 4 exist as well.
  const stored = linesOf(
    [1, 2, 3, 4].map(idThucPham => ({ ...sampled, idThucPham, soLuong: '6' })),
    [],
  );
  const added = (idThucPham: number, soLuong: string) => ({
    ...newLine(blank, { idThucPham, tenThucPham: 'Gạo tẻ' }),
    soLuong,
  });
  const [thrown, lost, other] = [
    { ...from[0], thoiGianHuyMau: '05/05/2026 11:00', edited: true },
    added(3, '7'),
    added(4, '8'),
  ];
  // The third line was sent with quantity 6, without a response. The fourth was added by a colleague too.
  const known = [from, [...from, { ...lost, soLuong: '6' }]];
  // The first two lines take the stored 6, as the user left their quantity alone. The added lines
  // keep 7 and 8 but take `known` from the stored lines, so they are sent as changes to those.
  expect(await newestLines([thrown, from[1], lost, other], known, stored, kind)).toMatchObject([
    { known: 1, soLuong: '6', thoiGianHuyMau: '05/05/2026 11:00' },
    { known: 2, soLuong: '6' },
    { known: 3, soLuong: '7' },
    { known: 4, soLuong: '8' },
  ]);
  // Only food 4 leads to a question. For food 3, the stored 6 is the user's own earlier entry, so
  // 7 simply follows it.
  expect(ask.mock.calls.map(([, text]) => text)).toEqual([expect.stringMatching(/Gạo tẻ, số lượng: 6$/)]);
  // Foods that only colleagues have added are included.
  expect(await newestLines([], [from], stored, kind)).toEqual(stored);
});
