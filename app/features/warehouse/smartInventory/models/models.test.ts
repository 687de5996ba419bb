import { modelToSend } from './rules';

test('a new code loses its commas; a stored one, and fields unknown here, stay as they are', () => {
  const typed = { modelNo: 'AB, 12, C D,E', soLuong_Max: '1500' };
  expect(modelToSend(undefined, typed)).toEqual({ modelNo: 'AB12C D,E', soLuong_Max: '1500' });
  const known = { modelNo: 'AB 12', soLuong_Max: 900, nhom: 3 };
  expect(modelToSend(known, typed)).toEqual({ ...known, soLuong_Max: '1500' });
});
