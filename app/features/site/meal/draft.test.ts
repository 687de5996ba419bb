import { asChangeOf, draftOf, isBlank, lacksName, mealToSend, newestDraft, newFood, newMenu } from './draft';
import type { MealDayDetail } from './types';

const dish = (tenMonAn: string, monAnID = 0) => ({ ...newFood(), tenMonAn, monAnID });

test('a menu needs names, and is dropped as long as nothing was entered', () => {
  const named = { ...newMenu(), tenThucDon: 'Cơm' };
  expect([newMenu(), named, { ...newMenu(), foods: [dish('Cá')] }].map(isBlank)).toEqual([
    true,
    false,
    false,
  ]);
  expect([newMenu(), named, { ...named, foods: [dish(' ', 4)] }].map(lacksName)).toEqual([true, false, true]);
});

test('what was left empty goes out as nothing, and a stored picture stays', async () => {
  const { thoiGianChot, ...day } = draftOf(undefined, '2026-12-25');
  expect(thoiGianChot.toISOString()).toBe('2026-12-25T02:00:00.000Z');
  const foods = [dish('Cá', 4), dish('Canh'), dish(' ')];
  const menus = [
    { ...newMenu(), tenThucDon: 'Cơm', donGia: '25000', hinhAnhThucDon: 'a.png', foods },
    { ...newMenu(), tenThucDon: 'Chay' },
  ];
  expect(await mealToSend(7, '25/12/2026', { ...day, thoiGianChot, menus })).toEqual({
    donViID_Bep: 7,
    ngay: '25/12/2026',
    thoiGianChot: '2026-12-25T02:00:00.000Z',
    ghiChu: '',
    thucDon: [
      {
        thucDonID: 0,
        tenThucDon: 'Cơm',
        ghiChu: '',
        donGia: 25_000,
        hinhAnh: null,
        foods: [
          { monAnID: 4, tenMonAn: 'Cá', donGia: 0 },
          { monAnID: 0, tenMonAn: 'Canh', donGia: 0 },
        ],
      },
      { thucDonID: 0, tenThucDon: 'Chay', ghiChu: '', donGia: 0, hinhAnh: null, foods: [] },
    ],
  });
});

test('what was stored without an answer is found by its name, or in turn where that was corrected', async () => {
  const sent = (menu: string, ...foods: string[]) =>
    mealToSend(7, '25/12/2026', {
      ...draftOf(undefined, '2026-12-25'),
      menus: [{ ...newMenu(), tenThucDon: menu, foods: foods.map(food => dish(food)) }],
    });
  const food = (monAnID: number, tenMonAn: string) => ({ monAnID, tenMonAn, donGiaMonAn: 0, thucDonID: 5 });
  const stored = {
    thucDonID: 5,
    tenThucDon: 'Cơm',
    ghiChu: '',
    donGia: 0,
    hinhAnhThucDon: '',
    foods: [food(51, 'Cá'), food(52, 'Canh')],
  };
  const day = { menus: [stored], report: [] } as unknown as MealDayDetail;
  const { thucDon } = asChangeOf(
    day,
    await sent('Cơm', 'Cá', 'Canh'),
    await sent('Cơm trưa', 'Canh', 'Cá kho', 'Chè'),
  );
  expect(thucDon.map(({ thucDonID }) => thucDonID)).toEqual([5]);
  expect(thucDon[0].foods.map(({ monAnID }) => monAnID)).toEqual([52, 51, 0]);
});

test('what another cook has changed meanwhile stays', async () => {
  const rice = { ...newMenu(), thucDonID: 5, tenThucDon: 'Cơm', donGia: 20_000 };
  const from = { ...draftOf(undefined, '2026-12-25'), menus: [rice] };
  const here = {
    ...from,
    menus: [
      { ...rice, donGia: '25000' },
      { ...newMenu(), tenThucDon: 'Phở' },
    ],
  };
  const there = { ...from, ghiChu: 'Nghỉ bù', menus: [{ ...rice, foods: [dish('Cá', 4)] }] };
  expect(await newestDraft(here, from, there)).toMatchObject({
    ghiChu: 'Nghỉ bù',
    menus: [
      { thucDonID: 5, donGia: '25000', foods: [{ monAnID: 4 }] },
      { thucDonID: 0, tenThucDon: 'Phở' },
    ],
  });
});
