import { fieldsOf, refusalsOfOpinion, toSend } from './form';

const [first, second, picture, other] = [
  { id: 3, nguoiGui: 'QEL000411', hoTen: 'Ngân', noiDung: 'Máy 7 kêu to' },
  { id: 5, nguoiGui: 'QEL000411', hoTen: 'Ngân', noiDung: 'Đã báo cơ điện' },
  { id: 6, nguoiGui: 'QEL000411', hoTen: 'Ngân', noiDung: '' },
  { id: 7, nguoiGui: 'QEL000405', hoTen: 'Mai', noiDung: 'Máy 8 cũng vậy' },
];

test('messages are summed up as they were written, with names where several people have talked', () => {
  expect(toSend(fieldsOf([first, second, picture]))).toMatchObject({
    maNS: 'QEL000411',
    noiDung_PhanAnh: 'Máy 7 kêu to\nĐã báo cơ điện',
    messages: [3, 5, 6],
  });
  expect(toSend(fieldsOf([first, other]))).toMatchObject({
    maNS: undefined,
    noiDung_PhanAnh: 'Ngân: Máy 7 kêu to\nMai: Máy 8 cũng vậy',
  });
});

test.each([
  [{}, ['department', 'noiDung_PhanAnh']],
  [{ department: 41, noiDung_PhanAnh: '  Nóng  ' }, ['noiDung_PhanAnh']],
  [{ department: 41, noiDung_PhanAnh: ' Nóng quá ' }, []],
])('%j lacks %j', (entered, lacking) => {
  expect(Object.keys(refusalsOfOpinion({ ...fieldsOf(), ...entered }))).toEqual(lacking);
});
