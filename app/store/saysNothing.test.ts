import { saysNothing } from './saysNothing';
import { likeSample, maybe } from './told';

const person = { id: 0, hoTen: '', soNgay: maybe(0), viTri: { ten: '' } };
const people = (...came: object[]) => likeSample([person], came);

test.each([
  ['rows without any field', people({}, { viTri: {} }), true],
  ['rows under a reply', likeSample({ result: [person] }, { result: [{}] }), true],
  ['a reply without its list', likeSample({ result: [person] }, {}), true],
  ['an empty list', people(), false],
  ['a reply with an empty list', likeSample({ result: [person], note: '' }, { result: [] }), false],
  ['one row that has its id', people({}, { id: 5 }), false],
  ['an empty text', people({ hoTen: '' }), false],
  ['a 0', people({ soNgay: 0 }), false],
  ['what was entered where nothing came', [{ ...people({})[0], hoTen: 'Lan' }], false],
  ['a line of a form', [{ ten: undefined }, {}], false],
  ['nothing yet', undefined, false],
])('%s', (_, value, nothing) => expect(saysNothing(value)).toBe(nothing));
