/*
 * Checks that a list without one valid address gets a general refusal, while a mixed list names
 * the faulty ones.
 */
import { mailRefusal } from './mails';

const marked = /^an@qel\n\n-------------\n/;

it.each([
  ['  ', /^Email không hợp lệ$/],
  ['an@qel', /^Email không hợp lệ$/],
  ['an@qel.vn\nbinh@qel.vn', /^Email không hợp lệ$/],
  ['an@qel,binh@qel.vn', marked],
])('refuses %j', (text, refusal) => expect(mailRefusal(text)).toMatch(refusal));

it.each(['an@qel.vn', 'an@ qel.vn, binh@qel.vn,'])('takes %j', text =>
  expect(mailRefusal(text)).toBeUndefined(),
);
