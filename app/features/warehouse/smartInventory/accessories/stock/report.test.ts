import { shelfTotals, stockTimeFigure } from './report';

const bucket = (soLuong: number) => ({ id_StockTime: 1, ten_StockTime: '', soLuong, maMau: '#00AC7B' });
const shelf = (soLuong: number) => ({ soLuong, soLuong_Thung: soLuong / 10 });

test.each([
  [
    [30, 10],
    ['75.00%', '25.00%'],
  ],
  [
    [0, 0],
    ['0.00%', '0.00%'],
  ],
])('the shares of %j', (amounts, labels) => {
  expect(stockTimeFigure(amounts.map(bucket)).slices.map(({ label }) => label)).toEqual(labels);
});

test.each([
  [[20, 0, 20], { used: 2, all: 3, soLuong: 40, soLuong_Thung: 4, percent: expect.closeTo(66.67, 1) }],
  [[], { used: 0, all: 0, soLuong: 40, soLuong_Thung: 0, percent: 0 }],
])('shelves with %j on them', (amounts, totals) => {
  expect(shelfTotals([bucket(30), bucket(10)], amounts.map(shelf))).toEqual(totals);
});
