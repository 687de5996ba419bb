import { draftOf, isBlank, lacksName, mealToSend, newFood, newMenu } from './draft';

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

test('sends empty fields as missing, and keeps the saved photo', async () => {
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
