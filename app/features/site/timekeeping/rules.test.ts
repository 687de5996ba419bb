/*
 * Checks which addresses refusalOf accepts: white space around a listed address is ignored, but a
 * longer address or one with leading zeros doesn't match.
 */
import { refusalOf } from './rules';

test.each([
  ['203.0.113.7', ['203.0.113.21', '203.0.113.7'], undefined],
  ['203.0.113.7', ['203.0.113.7\n'], undefined],
  ['203.0.113.7', ['203.0.113.70', '203.0.113.007'], 'Bạn phải kết nối tới wifi của QEL để chấm công'],
  ['', [' ', ''], 'Bạn phải kết nối tới wifi của QEL để chấm công'],
  ['203.0.113.7', [], 'Lỗi xử lý dữ liệu'],
])('from %p, with the company at %p', (ip, networks, refusal) =>
  expect(
    refusalOf(
      ip,
      networks.map(ip_Wan => ({ ip_Wan })),
    )?.message,
  ).toBe(refusal),
);
