import { buttonsOf, sentBy } from '../../../../tests/buttonsOf';
import { paymentDecisions } from './decisions';
import type { OpenDeNghi } from './types';

const order = (stage?: number) => ({ id_DeNghiThanhToan: 7, loaiXNK: 2, stage }) as OpenDeNghi;

test.each([
  [1, 'Huỷ duyệt, Phê duyệt'],
  [2, ''],
  [4, 'Huỷ duyệt, Phê duyệt'],
  [5, 'Huỷ duyệt'],
  [undefined, 'Huỷ duyệt'],
])('a request in state %i offers "%s"', (state, offered) =>
  expect(buttonsOf(paymentDecisions, order(state))).toBe(offered),
);

test('a decision is sent with the request as it was seen', () => {
  expect(sentBy(paymentDecisions, order(4))).toEqual([
    [order(4), 'huyDuyet'],
    [order(4), 'pheDuyet'],
  ]);
});
