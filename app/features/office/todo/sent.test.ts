import { dialogs } from '@/notices/dialogs';
import dayjs from '@/utils/dates';

import { DONE, inState, newTodo, PAUSED, type TodoForm } from './rules';
import { onNewest, written } from './sent';

const noon = dayjs('2026-03-02T12:00:00+07:00');
const todo = newTodo({ userID: 7, maNS: 'QEL000007', hoDem: 'Lê Thị', ten: 'Hoa' }, noon);
const ask = jest.spyOn(dialogs, 'ask');
const merged = (own: Partial<TodoForm>, newest: Partial<TodoForm>, tried: Partial<TodoForm>[] = []) =>
  onNewest(written, { ...todo, ...own }, [todo, ...tried.map(version => ({ ...todo, ...version }))], {
    ...todo,
    ...newest,
  });

test('keeps colleagues’ changes to a to-do, or replaces conflicting ones as a whole if the user agrees', async () => {
  const theirs = { ...inState(DONE, noon), thoiGianKetThuc: noon.add(5, 'day') };
  expect(await merged({ tenViec: 'Cắt lại' }, theirs)).toEqual({ ...todo, ...theirs, tenViec: 'Cắt lại' });
  expect(ask).not.toHaveBeenCalled();

  const own = { ...inState(PAUSED), thoiGianBatDau: noon.add(1, 'hour') };
  ask.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await merged(own, theirs)).toEqual({ ...todo, ...own });
  expect(await merged(own, theirs)).toEqual({ ...todo, ...theirs });
  expect(ask.mock.lastCall?.[1].split('\n').slice(1)).toEqual([
    'Bắt đầu: 02/03/2026 12:00',
    'Kết thúc: 07/03/2026 12:00',
    'Tình trạng: Hoàn thành',
    'Hoàn thành: 02/03/2026 12:00',
  ]);
});

test('doesn’t ask about the user’s own unconfirmed change, even if the server returns it differently', async () => {
  ask.mockReset();
  const colleague = { userID: 8, maNS: 'QEL000008', hoTen: 'Trần An' };
  const sent = {
    ...inState(DONE, noon.second(20)),
    nguoiThucHien: [{ ...colleague, tenChucVu: 'Tổ trưởng' }],
  };
  const stored = { ...inState(DONE, noon), nguoiThucHien: [colleague] };
  expect(await merged({ ...sent, ...inState(PAUSED) }, stored, [sent])).toMatchObject({ tinhTrang: PAUSED });
  expect(ask).not.toHaveBeenCalled();
});
