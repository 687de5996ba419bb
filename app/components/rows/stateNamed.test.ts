import { stateNamed } from './stateNamed';

test.each([
  ['Đã hủy', 'refused'],
  ['Đã huỷ duyệt', 'refused'],
  ['KTT CN hủy duyệt', 'refused'],
  ['Đã duyệt', 'done'],
  ['Kết thúc', 'done'],
  ['Đang lập', 'draft'],
  ['Chờ KTT CN duyệt', 'waits'],
  ['Đang kiểm tra', 'waits'],
])('"%s" is %s', (name, tone) => expect(stateNamed(name)).toEqual({ name, tone }));
