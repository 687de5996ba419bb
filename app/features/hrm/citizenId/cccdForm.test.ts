import { readNumber, validateCccd } from './cccdForm';

const photo = { id: '1', uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg' };

test.each([
  [{ soCCCD: ' ' }, 'Thiếu số CCCD, ảnh mặt trước, ảnh mặt sau'],
  [{ soCCCD: '079190000001', matTruoc: photo }, 'Thiếu ảnh mặt sau'],
  [{ soCCCD: '', matTruoc: photo, matSau: photo }, 'Thiếu số CCCD, '],
  [{ soCCCD: '07919000000', matTruoc: photo, matSau: photo }, undefined],
  [{ soCCCD: '0791900000011', matTruoc: photo, matSau: photo }, 'Số CCCD chỉ có 12 số'],
])('%j is refused with %p', (form, refusal) => expect(validateCccd(form)).toBe(refusal));

test('reads the number of a scanned card, and warns if its older number differs', () => {
  expect(readNumber('0791|0234|Hà', '0234')).toEqual({ soCCCD: '0791', warning: undefined });
  expect(readNumber('0791|0234|Hà', '0235')).toMatchObject({
    soCCCD: '0791',
    warning: expect.stringContaining('Số CMT cũ'),
  });
  expect(readNumber('0791|0234', '0234').soCCCD).toBeUndefined();
});
