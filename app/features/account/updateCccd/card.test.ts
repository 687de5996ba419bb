/*
 * Pins down how a scanned QR text becomes a card, when that card counts as the user's own, and
 * which recognised texts pass as a photo of either side.
 */
import { checkOf, formatCardDate, readCard, validateCardPhoto } from './card';

/**
 * Family name and given name are separate here but one field on the card; `checkOf` compares them
 * with all blanks removed.
 */
const user = { hoDem: 'Trần Thu', ten: 'Hà', ngaySinh: '01/02/1990', maNS: 'QEL000001' };
const qr = '079190000001|023456789|Trần Thu Hà|01021990|Nữ|Vĩnh Long|05062021';

test('only a text of three fields and more is a card', () => {
  expect(readCard('079190000001|023456789')).toBeUndefined();
  expect(readCard('079190000001|023456789|Trần Thu Hà')).toMatchObject({
    hoTen: 'Trần Thu Hà',
    ngaySinh: '',
  });
});

test('the check names the user only for a card with the very name and birthday', () => {
  expect(checkOf(readCard(qr)!, user)).toEqual({
    cccd: '079190000001',
    cmnd: '023456789',
    hoTen: 'TrầnThuHà',
    ngaySinh: '01/02/1990',
    maNS: 'QEL000001',
  });
  // Upper case changes only the name, which is compared by exact case, so the code stays empty
  // though the birthday fits.
  expect(checkOf(readCard(qr.toUpperCase())!, user).maNS).toBe('');
  // One day off in the birthday is enough to lose the match, even with the same name.
  expect(checkOf(readCard(qr.replace('01021990', '02021990'))!, user).maNS).toBe('');
});

test('a date of a card that is none stays as it is written', () =>
  expect(['01021990', '', '1990', '99999999'].map(formatCardDate)).toEqual([
    '01/02/1990',
    '',
    '1990',
    '99999999',
  ]));

const number = '079190000001';
// Blanks inside the number don't matter, since only digits are compared. In the third row the
// front is accepted by its heading, misread "l" included, and the refusal comes from the last
// digit of the number.
test.each([
  ['mat_truoc', `CĂN CƯỚC CÔNG DÂN\nSố / No: 0791 9000 0001`, undefined],
  ['mat_truoc', `Quốc tịch ${number}`, undefined],
  ['mat_truoc', 'Citizen ldentity Card 079190000002', 'SỐ CCCD VỪA SCAN KHÔNG KHỚP'],
  ['mat_truoc', `CAN CUOC CONG DAN ${number}`, 'KHÔNG PHẢI MẶT TRƯỚC'],
  ['mat_sau', `RIGHT INDEX ${number}`, undefined],
  ['mat_sau', `IDVNM${number}<<`, undefined],
  ['mat_sau', `left index ${number}`, 'Không phải là mặt sau'],
  ['mat_sau', 'IDVNM', 'Không phải là mặt sau'],
] as const)('%s with %j is refused with %j', (side, text, refusal) => {
  const told = validateCardPhoto(side, text, number);
  if (refusal) expect(told).toContain(refusal);
  else expect(told).toBeUndefined();
});
