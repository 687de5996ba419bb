import { isAllOmitted } from '@/services/response/isAllOmitted';
import { coerceTo, maybe } from '@/services/response/responseAs';

const person = { id: 0, hoTen: '', soNgay: maybe(0), viTri: { ten: '' } };
const people = (...came: object[]) => coerceTo([person], came);

test.each([
  ['rows without any field', people({}, { viTri: {} }), true],
  ['rows under a reply', coerceTo({ result: [person] }, { result: [{}] }), true],
  ['a reply without its list', coerceTo({ result: [person] }, {}), true],
  ['an empty list', people(), false],
  ['a reply with an empty list', coerceTo({ result: [person], note: '' }, { result: [] }), false],
  ['one row that has its id', people({}, { id: 5 }), false],
  ['an empty text', people({ hoTen: '' }), false],
  ['a 0', people({ soNgay: 0 }), false],
  ['what was entered where nothing came', [{ ...people({})[0], hoTen: 'Lan' }], false],
  ['a line of a form', [{ ten: undefined }, {}], false],
  ['nothing yet', undefined, false],
])('%s', (_, value, nothing) => expect(isAllOmitted(value)).toBe(nothing));
