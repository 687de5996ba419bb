/*
 * Checks the two halves of sending: how `formBody` turns fields and files into a form, and how
 * `sendAll` goes on after a failure. `fetch` is replaced for the files, while `sendAll` gets a
 * function that fails for chosen items.
 */
import { EnvConfig } from '@/config/EnvConfig';

import { formBody } from './formBody';
import { ServerUnreachableError } from './normalizeError';
import { sendAll } from './sendAll';

test('a form keeps the order and the repeated names of its fields, and leaves out those without a value', async () => {
  const body = await formBody([
    ['b', 0],
    ['a', 'x'],
    ['b', false],
    ['c', undefined],
    ['d', null],
    ['e', ''],
  ]);
  // Only undefined and null are left out; 0, false and the empty text are values and go as text.
  expect([...body.entries()]).toEqual([
    ['b', '0'],
    ['a', 'x'],
    ['b', 'false'],
    ['e', ''],
  ]);
});

test('a file goes with its name and type, a stored one is fetched from its address, a missing one never goes', async () => {
  const asked: string[] = [];
  const answers = jest.spyOn(globalThis, 'fetch').mockImplementation(async uri => {
    asked.push(String(uri));
    const found = !String(uri).endsWith('gone.jpg');
    // The blob has no type, so the types expected below can't come from the download.
    return { ok: found, status: found ? 200 : 404, blob: async () => new Blob(['photo']) } as Response;
  });
  const long = `12345@12@4821@REPAIR@${'a'.repeat(60)}.jpg`;
  const body = await formBody([
    ['f', { uri: 'blob:1', name: '7@2@ERROR@a.png' }],
    ['f', { uri: 'blob:1', name: long }],
    ['f', { uri: 'blob:2', name: '15', type: 'image/jpeg' }],
    ['f', { uri: '/loi_may/b.jpg?v=2' }],
  ]);
  // The type follows the file's extension unless one is given, as for "15". A stored file is named
  // after the last part of its address, without the query.
  expect(body.getAll('f').map(file => [(file as File).name, (file as File).type])).toEqual([
    ['7@2@ERROR@a.png', 'image/png'],
    [long, 'image/jpeg'],
    ['15', 'image/jpeg'],
    ['b.jpg', 'image/jpeg'],
  ]);
  expect(asked.at(-1)).toBe(`${EnvConfig.IP_SERVER}office_files/loi_may/b.jpg?v=2`);
  const [gone, here] = [{ uri: '/gone.jpg' }, { uri: '/b.jpg' }];
  // One missing file rejects the whole form unless it is marked `mayBeLost`.
  await expect(formBody([['f', gone]])).rejects.toThrow('404');
  // Otherwise a record that has lost one of its photos could never be saved again.
  const rest = await formBody([gone, here].map(file => ['f', { ...file, mayBeLost: true }]));
  expect(rest.getAll('f').map(file => (file as File).name)).toEqual(['b.jpg']);
  answers.mockRestore();
});

test('continues with the next item if one fails, and stops when the phone is offline', async () => {
  const tried: number[] = [];
  const send = async (item: number) => {
    tried.push(item);
    if (item === 2) throw new Error('unconfirmed');
    if (item === 4) throw new ServerUnreachableError();
  };
  // Item 4 finds the server unreachable, so `sendAll` adds it and all items after it to `failed`.
  expect(await sendAll([1, 2, 3, 4, 5, 6], send)).toMatchObject({
    sent: [1, 3],
    failed: [2, 4, 5, 6],
    // The error of item 2, which may have been saved, whatever failed later.
    failure: new Error('unconfirmed'),
  });
  // Items 5 and 6 were never tried, which `failed` alone doesn't tell.
  expect(tried).toEqual([1, 2, 3, 4]);
});
