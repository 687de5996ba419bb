import { forgetAllSent, sentCache } from '@/services/sentCache';
import { keepSent, sentOf } from '@/services/sentFiles';

test('remembers sent data by kind and record until the user signs out', () => {
  const notes = sentCache<string>('note');
  notes.keep([7, '2026-03-05', 8], 'Cửa hở');
  keepSent('photo', [7], [{ uri: 'file:///1.jpg' }]);
  keepSent('photo', [7], [{ uri: 'file:///2.jpg' }]);
  expect(notes.of([7, '2026-03-05', 8])).toBe('Cửa hở');
  expect([notes.of([7, '2026-03-05', 10]), sentCache('report').of([7, '2026-03-05', 8])]).toEqual([
    undefined,
    undefined,
  ]);
  expect(sentOf('photo', 7).map(({ uri }) => uri)).toEqual(['file:///1.jpg', 'file:///2.jpg']);
  forgetAllSent();
  expect([notes.of([7, '2026-03-05', 8]), sentOf('photo', 7)]).toEqual([undefined, []]);
});
