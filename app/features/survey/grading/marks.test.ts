import { forgottenText, gradedLines, marksToSend, typedMark } from './marks';

test.each([
  ['7,5', '7.5'],
  ['9.75', '9.75'],
  // On the way to a longer number.
  ['7,', '7.'],
  ['10', '10'],
  ['0', '0'],
  // An emptied field is a 0, and what is typed next takes its place.
  ['', '0'],
  ['08', '8'],
  ['0.5', '0.5'],
  ['10,5', undefined],
  ['-1', undefined],
  ['abc', undefined],
  ['5a', undefined],
])('"%s" typed as a mark is held as %s', (typed, held) => expect(typedMark(typed)).toBe(held));

const line = { idEmpGrading: 1, noiDungCaiTien: '', replyContent: '', acceptResponse: true };
const lines = gradedLines([
  { ...line, idEmpGrading_NhanSu: 11, maNS: 'QEL1', hoTen: 'An', point: undefined },
  { ...line, idEmpGrading_NhanSu: 12, maNS: 'QEL2', hoTen: 'Bê', point: 0 },
  { ...line, idEmpGrading_NhanSu: 13, maNS: 'QEL3', hoTen: 'Cư', point: undefined },
]);

test('who has no mark yet is named by his place, and a 0 is a mark', () => {
  expect(forgottenText(lines)).toBe('CHƯA TRẢ LỜI : \n\nNHÂN SỰ 1: QEL1 - An\n\nNHÂN SỰ 3: QEL3 - Cư');
  const all = lines.map(held => ({ ...held, point: '7.' }));
  expect(forgottenText(all)).toBeUndefined();
  expect(marksToSend(all)[0]).toEqual({
    idEmpGrading_NhanSu: 11,
    maNS: 'QEL1',
    hoTen: 'An',
    noiDungCaiTien: '',
    replyContent: '',
    point: 7,
  });
});
