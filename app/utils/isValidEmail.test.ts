import { isValidEmail } from './isValidEmail';

test.each([
  ['ha.tran@demo.vn', true],
  ['trần_hà+may@mail.xuong-1.com.vn', true],
  ["'hà trần, @ may'@demo.vn", true],
  ['ha@[192.168.1.20]', true],
  [undefined, false],
  ['   ', false],
  [' ha@demo.vn', false],
  ['ha@demo.vn\n', false],
  ['ha@demo.vn, lan@demo.vn', false],
  ["o'brien@demo.vn", false],
  ['ha..tran@demo.vn', false],
  ['ha.@demo.vn', false],
  ['ha@demo', false],
  ['ha@demo.v', false],
  ['ha@đemo.vn', false],
  ['ha@192.168.1.20', false],
  ['ha@[192.168.1]', false],
])('%j is an address: %p', (text, valid) => expect(isValidEmail(text)).toBe(valid));
