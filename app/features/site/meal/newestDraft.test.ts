/*
 * Checks how `newestDraft` merges a cook's draft with what is stored by now, given the versions
 * known before. Both dialogs are mocked to answer yes, so each case can compare the merged menus,
 * through `read`, with the questions and notices the cook got, through `heard`. As `heard` empties
 * the mocks, a case has to call it to leave nothing behind for the next one.
 */
import { dialogs } from '@/notices/dialogs';

import { draftOf, type MealDraft, newFood, newMenu } from './draft';
import { newestDraft } from './newestDraft';

const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true);
const tell = jest.spyOn(dialogs, 'tell').mockResolvedValue(true);
/**
 * Lists questions before notices, whatever order they were shown in. `splice(0)` takes the calls
 * out of the mocks.
 */
const heard = () => [ask, tell].flatMap(({ mock }) => mock.calls.splice(0).map(([, text]) => text));

/**
 * A stored dish takes its ID as `localID`, so separately built copies still match. ID 0 stands for
 * a new dish, which keeps the `localID` from `newFood`.
 */
const dish = (tenMonAn: string, monAnID = 0) => ({
  ...newFood(),
  ...(monAnID && { localID: String(monAnID) }),
  monAnID,
  tenMonAn,
});
const menu = (thucDonID: number, tenThucDon: string, foods = [dish('Cá', 51)], donGia = 20_000) => ({
  ...newMenu(),
  ...(thucDonID && { localID: String(thucDonID) }),
  thucDonID,
  tenThucDon,
  foods,
  donGia,
});
const day = (...menus: MealDraft['menus']): MealDraft => ({ ...draftOf(undefined, '2026-12-25'), menus });
const read = ({ menus }: MealDraft) =>
  menus.map(({ thucDonID, tenThucDon, donGia, foods }) => [
    thucDonID,
    tenThucDon,
    donGia,
    foods.map(({ monAnID, tenMonAn }) => `${monAnID} ${tenMonAn}`).join(', '),
  ]);

test('keeps what another cook has added, changed or deleted meanwhile', async () => {
  const [rice, soup] = [menu(5, 'Cơm'), menu(6, 'Phở')];
  const own = day({ ...rice, donGia: 25_000, foods: [...rice.foods, dish('Canh')] }, soup, menu(0, 'Mì'));
  const now = {
    ...day(menu(5, 'Cơm', [dish('Cá', 51), dish('Rau', 52)]), menu(7, 'Bún')),
    ghiChu: 'Nghỉ bù',
  };
  // Menu 5 keeps the cook's price and gains both new dishes. Menu 6 is gone from the stored day
  // and was not edited, so it drops out without a notice. Menu 7 is in no known version, so it
  // counts as a colleague's and goes last.
  const newest = await newestDraft(own, [day(rice, soup)], now);
  expect(read(newest)).toEqual([
    [5, 'Cơm', 25_000, '51 Cá, 0 Canh, 52 Rau'],
    [0, 'Mì', 20_000, '51 Cá'],
    [7, 'Bún', 20_000, '51 Cá'],
  ]);
  expect(newest.ghiChu).toBe('Nghỉ bù');
  expect(heard()).toEqual([]);
});

test('tells a cook that a colleague has deleted the menu they changed, and asks if both changed a price', async () => {
  const [rice, soup] = [menu(5, 'Cơm'), menu(6, 'Phở')];
  // Both sides moved the price of menu 5 away from 20,000, which leads to a question; the mocked
  // yes keeps 25,000. The note on menu 6 is an edit that has nowhere to go, hence the notice.
  const own = day({ ...rice, donGia: 25_000 }, { ...soup, ghiChu: 'Cay' });
  const now = day({ ...rice, donGia: 22_000 });
  expect(read(await newestDraft(own, [day(rice, soup)], now))).toEqual([[5, 'Cơm', 25_000, '51 Cá']]);
  expect(heard()).toEqual([
    expect.stringContaining('Giá Cơm: 22000'),
    'Đồng nghiệp đã xóa “Phở”, nên phần bạn sửa ở đó không được lưu.',
  ]);
});

test.each([
  ['stored', day(menu(5, 'Cơm', [dish('Cá', 51), dish('Canh', 52)])), [5, 51]],
  ['not stored', day(), [0, 0]],
])('a new menu that got no answer and is corrected stays one: %s', async (_, now, [menuId, dishId]) => {
  // Copies made by spreading keep the `localID`, which links the corrected menu to the version
  // that was sent. The price is text, as typed, and comes back as a number.
  const sent = { ...menu(0, 'Cơm', [dish('Cá'), dish('Canh')]), donGia: '20000' };
  const [fish] = sent.foods;
  // One dish is called otherwise, the other one was taken out.
  const own = { ...sent, tenThucDon: 'Cơm trưa', foods: [{ ...fish, tenMonAn: 'Cá kho' }] };
  // The stored menu is found by the name that was sent, not the corrected one, and passes on its
  // IDs 5 and 51. Dish 52 was in the sent version, so it counts as removed by the cook rather than
  // added by a colleague.
  expect(read(await newestDraft(day(own), [day(), day(sent)], now))).toEqual([
    [menuId, 'Cơm trưa', 20_000, `${dishId} Cá kho`],
  ]);
  expect(heard()).toEqual([]);
});
