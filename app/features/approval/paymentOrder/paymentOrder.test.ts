import { buttonsOf, sentBy } from '../../../../tests/buttonsOf';
import { type OpenDeNghi, paymentDecisions } from './decisions';

const order = (stage?: number) => ({ id_DeNghiThanhToan: 7, loaiXNK: 2, stage }) as OpenDeNghi;

test.each([
  [1, 'Huỷ duyệt, Phê duyệt'],
  [2, ''],
  [4, 'Huỷ duyệt, Phê duyệt'],
  [5, 'Huỷ duyệt'],
  [undefined, 'Huỷ duyệt, Phê duyệt'],
])('a request in state %i offers "%s"', (state, offered) =>
  expect(buttonsOf(paymentDecisions, order(state))).toBe(offered),
);

test('a decision names the request by its kind too', () => {
  const id = { id_DeNghiThanhToan: 7, loaiXNK: 2 };
  expect(sentBy(paymentDecisions, order(4))).toEqual([
    [order(4), id, 'huyDuyet'],
    [order(4), id, 'pheDuyet'],
  ]);
});
