import { cleanFileName, extensionOf, lookOf, typeOf } from './fileTypes';

test.each([
  ['Báo cáo T12.xlsx', 'Báo cáo T12.xlsx'],
  ['../../private/token.txt', 'token.txt'],
  ['C:\\temp\\a.pdf', 'a.pdf'],
  ['50% #2?.pdf', '50_ _2_.pdf'],
  ['[KH 12] ^.pdf', '_KH 12_ _.pdf'],
  ['..', 'tep'],
  ['a/', 'tep'],
  [`${'ă'.repeat(300)}.xlsx`, `${'ă'.repeat(80)}.xlsx`],
  [`${'a'.repeat(78)}.jpg`, `${'a'.repeat(78)}.jpg`],
])('a received name is never a path: %s', (received, name) => {
  expect(cleanFileName(received)).toBe(name);
});

test('the extension tells type and icon; without one the type does', () => {
  expect(typeOf('a.b.XLS')).toBe('application/vnd.ms-excel');
  expect(lookOf('a.docx', 'application/octet-stream').icon).toBe('file-word-o');
  expect(lookOf('scan', 'com.adobe.pdf').icon).toBe('file-pdf-o');
  expect(lookOf('a.xyz', null).icon).toBe('file-o');
});

test.each([
  ['https://host.vn/files/12', 'pdf'],
  ['https://host.vn', 'pdf'],
  ['https://host.vn/a.b/Công văn.DOCX?v=1.2#trang.3', 'DOCX'],
  ['file:///data/private/test.html', 'html'],
  ['/a/b.x%2F..', 'pdf'],
])('an address tells the extension by its last piece: %s', (address, extension) => {
  expect(extensionOf(address)).toBe(extension);
});
