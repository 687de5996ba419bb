/*
 * Checks how loaded marks turn into text for the form and into numbers for the request, and which
 * of them are refused.
 */
import { forgottenText, gradedLines, marksToSend, validateMark } from './marks';

const line = { idEmpGrading: 1, noiDungCaiTien: '', replyContent: '', acceptResponse: true };
/**
 * A mark of 0 becomes '0', while an undefined one becomes '' and counts as forgotten. The numbers
 * follow the position, so the lines without a mark are 1 and 3.
 */
const lines = gradedLines([
  { ...line, idEmpGrading_NhanSu: 11, maNS: 'QEL1', hoTen: 'An', point: undefined },
  { ...line, idEmpGrading_NhanSu: 12, maNS: 'QEL2', hoTen: 'Bê', point: 0 },
  { ...line, idEmpGrading_NhanSu: 13, maNS: 'QEL3', hoTen: 'Cư', point: undefined },
]);

test('names presenters without a mark with their number, and accepts 0 as a mark', () => {
  expect(forgottenText(lines)).toBe('CHƯA TRẢ LỜI : \n\nNHÂN SỰ 1: QEL1 - An\n\nNHÂN SỰ 3: QEL3 - Cư');
  const all = lines.map(held => ({ ...held, point: '7.5' }));
  expect(forgottenText(all)).toBeUndefined();
  expect(marksToSend(all)[0]).toEqual({
    idEmpGrading_NhanSu: 11,
    maNS: 'QEL1',
    hoTen: 'An',
    noiDungCaiTien: '',
    replyContent: '',
    point: 7.5,
  });
});

test('refuses to send a mark above 10, or none', () => {
  const refusalOf = (point: string) => validateMark({ ...lines[0], point });
  // `false` means that nothing is wrong. The limit itself is allowed, so 10 passes.
  expect(['10', '0', '75', ''].map(refusalOf)).toEqual([
    false,
    false,
    'Điểm của An: tối đa 10',
    'CHƯA TRẢ LỜI',
  ]);
});
