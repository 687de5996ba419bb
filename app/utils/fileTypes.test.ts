import { cleanFileName, lookOf, typeOf } from './fileTypes';

test.each([
  ['Báo cáo T12.xlsx', 'Báo cáo T12.xlsx'],
  ['../../private/token.txt', 'token.txt'],
  ['C:\\temp\\a.pdf', 'a.pdf'],
  ['50% #2?.pdf', '50_ _2_.pdf'],
  ['..', 'tep'],
  ['a/', 'tep'],
  [`${'ă'.repeat(300)}.xlsx`, `${'ă'.repeat(80)}.xlsx`],
])('a received name is never a path: %s', (received, name) => {
  expect(cleanFileName(received)).toBe(name);
});

test('the extension tells type and icon; without one the type does', () => {
  expect(typeOf('a.b.XLS')).toBe('application/vnd.ms-excel');
  expect(lookOf('a.docx', 'application/octet-stream').icon).toBe('file-word-o');
  expect(lookOf('scan', 'com.adobe.pdf').icon).toBe('file-pdf-o');
  expect(lookOf('a.xyz', null).icon).toBe('file-o');
});
