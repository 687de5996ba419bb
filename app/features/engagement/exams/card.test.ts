import { memberOn } from './card';

const card = (birthday: string, ...more: string[]) =>
  ['079190000405', '', 'Võ Thị Mai', birthday, 'Nữ', 'Ấp 2', '01012022', ...more].join('|');

test('a card tells who is there, by a birthday in Vietnam', () => {
  expect(memberOn(card('01021990'))).toEqual({
    hoTen: 'Võ Thị Mai',
    cccd: '079190000405',
    ngaySinh: Date.parse('1990-02-01T00:00:00+07:00'),
  });
});

test.each([card('31021990'), card(''), card('01021990', 'x'), card('01021990').slice(0, -9), 'BT-0001'])(
  '"%s" is no card',
  text => expect(memberOn(text)).toBeUndefined(),
);
