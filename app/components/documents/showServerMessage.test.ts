import { dialogs } from '@/notices/dialogs';

import { codeFirst, type ServerMessage, showServerMessage } from './showServerMessage';

test.each<[string, unknown, title: string, text: string]>([
  ['words and a number', { code: 200, message: 'Đã duyệt' }, 'Đã duyệt', ''],
  ['words and a code', { code: 'PXTP_OK', message: 'Đã duyệt' }, 'Đã duyệt', 'PXTP_OK'],
  ['a code alone', { code: 'PXTP_LOI', message: null }, '', 'PXTP_LOI'],
  ['a code as title', codeFirst({ code: 'PXTP_OK', message: 'Đã duyệt' }), 'PXTP_OK', 'Đã duyệt'],
  ['a bare text', 'OK', 'Thành công', ''],
  ['nothing', null, 'Thành công', ''],
])('an answer of %s is told', (_, reply, title, text) => {
  const tell = jest.spyOn(dialogs, 'tell').mockResolvedValue(true);
  void showServerMessage(reply as ServerMessage);
  expect(tell).toHaveBeenLastCalledWith(title, text);
});
