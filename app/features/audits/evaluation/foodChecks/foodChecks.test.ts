import dayjs from '@/utils/dates';

import {
  checkItem,
  correctedCheck,
  correctedSamples,
  itemsToSend,
  linesOf,
  newestLines,
  newLine,
  refuseCheck,
  refuseSample,
  sampleItem,
  taken,
  timeOf,
} from './lines';
import { checkedFood, sampledFood } from './types';

const food = { idThucPham: 1, tenThucPham: 'Gạo tẻ' };
const checked = {
  ...checkedFood,
  ...food,
  dat: undefined,
  soLuong: '5',
  buocMot_NgayNhap: '04/05/2026 06:00',
};
const sampled = { ...sampledFood, ...food, soLuong: '5', thoiGianLayMau: '04/05/2026 11:00' };

test.each([
  [1, {}, undefined],
  [1, { idThucPham: 0, soLuong: '' }, 'Chọn thực phẩm cho tất cả các dòng'],
  [1, { soLuong: ' ', buocMot_NgayNhap: '' }, 'Nhập số lượng cho tất cả các thực phẩm'],
  [1, { buocMot_NgayNhap: '' }, 'Chọn thời gian nhập cho tất cả các thực phẩm'],
  [2, { buocMot_NgayNhap: '' }, undefined],
])('step %i with %j', (step, change, refusal) =>
  expect(refuseCheck(step, [checked, { ...checked, ...change }])).toBe(refusal),
);

test('a food that passes after all goes up without the quantity that had failed', () => {
  const [line] = linesOf([{ ...checkedFood, soLuong_KhongDat: '2.5' }], []);
  const sent = [false, true, undefined].map(verdict => {
    const { dat, soLuongKhongDat } = checkItem({ ...line, dat: verdict });
    return [dat, soLuongKhongDat];
  });
  // Nor is it left out that nobody has judged it.
  expect(sent).toEqual([
    [false, 2.5],
    [true, 0],
    [null, 0],
  ]);
});

test('samples need the time they were taken; a new record has the clock’s time on its day', () => {
  expect(refuseSample([{ ...sampled, thoiGianLayMau: '' }])).toMatch('thời gian lấy mẫu');
  // Two can change their foods for each other's; a new one would overwrite the one whose food it takes.
  const [first, second] = [
    { ...sampled, known: 2 },
    { ...sampled, idThucPham: 2, known: 1 },
  ];
  expect(refuseSample([first, second])).toBeUndefined();
  expect(refuseSample([first, { ...second, known: undefined }])).toMatch(/^Gạo tẻ: món cũ của một dòng khác/);
  const meal = { donViID: 101, ngay: '03/02/2026', caAn: 2 };
  const now = dayjs('2026-05-04T07:35:20Z');
  expect(timeOf(meal, undefined, now)).toBe('03/02/2026 14:35:00');
  expect(timeOf(meal, '03/02/2026 11:00:00', now)).toBe('03/02/2026 11:00:00');
});

test('changed lines alone go up, a stored one under the food it is known by, and none twice', async () => {
  const image = { idFile: 9, idThucPham: 1, tenFile: 'a.jpg' };
  const [stored, other] = linesOf([sampled, { ...sampled, idThucPham: 2 }], [image]);
  const lines = [
    { ...stored, idThucPham: 3, edited: true },
    other,
    { ...newLine(sampledFood, { ...food, idThucPham: 4 }), localImages: [{ id: 'b', uri: 'b.jpg' }] },
  ];
  const send = (held: typeof lines) => itemsToSend(held, sampleItem, async uri => uri);
  expect(await send(lines)).toMatchObject([
    { idThucPham: 1, idThucPham_Update: 3, images: [] },
    { idThucPham: 4, idThucPham_Update: null, images: [{ index: 1, base64: 'b.jpg' }] },
  ]);

  const told = { id: 5, ngay: '04/05/2026 11:00:00', images: [{ index: 1, idFile: 10, url: 'c.jpg' }] };
  const after = taken({ id: undefined, ngay: undefined, lines }, told);
  expect(after.lines.map(({ known, savedImages }) => [known, savedImages.map(({ uri }) => uri)])).toEqual([
    [3, ['a.jpg']],
    [2, []],
    [4, ['c.jpg']],
  ]);
  expect(await send(after.lines as typeof lines)).toEqual([]);
});

describe('stored without an answer, and corrected since', () => {
  const photo = (base64: string, index = 0) => ({ index, base64 });

  test('the foods of a check keep their lines, and their photos go up once', () => {
    const line = (idThucPham: number, ...images: ReturnType<typeof photo>[]) => ({
      idChiTiet: null,
      idThucPham,
      images,
    });
    const stored = { idKiemTra: 7, foods: [{ idChiTiet: 71, idThucPham: 1 }] };
    const first = { foods: [line(1, photo('a'))] };
    const corrected = { caAn: 2, foods: [line(1, photo('a'), photo('b', 1)), line(2, photo('c', 2))] };
    expect(correctedCheck(stored, corrected, first)).toEqual({
      caAn: 2,
      idKiemTra: 7,
      foods: [
        { idChiTiet: 71, idThucPham: 1, images: [photo('b', 1)] },
        { idChiTiet: null, idThucPham: 2, images: [photo('c', 2)] },
      ],
    });
    // What is stored of a food that was taken out would stay.
    expect(correctedCheck(stored, { foods: [line(2)] }, first)).toBeUndefined();
  });

  test('samples are known by the food they had then', () => {
    const sample = (idThucPham: number, idThucPham_Update: number | null = null) => ({
      idThucPham,
      idThucPham_Update,
      images: [],
    });
    const first = { items: [sample(1, 2), sample(5)] };
    const now = (...items: ReturnType<typeof sample>[]) => correctedSamples(7, { items }, first)?.items;
    expect(now(sample(1, 3), sample(5))).toEqual([sample(2, 3), sample(5)]);
    expect(now(sample(1, 2), sample(5), sample(6))).toEqual([sample(2), sample(5), sample(6)]);
    expect(now(sample(1, 2))).toBeUndefined();
  });
});

test('who notes that a sample was thrown away leaves what a colleague has corrected of it', async () => {
  const from = linesOf([sampled, { ...sampled, idThucPham: 2 }], []);
  const own = [{ ...from[0], thoiGianHuyMau: '05/05/2026 11:00', edited: true }, from[1]];
  const stored = from.map(({ idThucPham }) => ({ ...sampled, idThucPham, soLuong: '6' }));
  expect(await newestLines(own, from, stored)).toEqual([{ ...own[0], soLuong: '6' }, from[1]]);
});
