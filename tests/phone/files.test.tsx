import AsyncStorage from '@react-native-async-storage/async-storage';
import { File, type FileHandle, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { fetchFile } from '@/platform/fetchFile';
import { copyFile, emptyForm, filePart, openFile, shareFile, writeFile } from '@/platform/files';
import { keepFile, keptFileUri, lastingUri, takeFromCache } from '@/platform/keptFiles';
import { clearPrivateFiles, privateFile } from '@/platform/privateFiles';
import { ServerUnreachableError } from '@/services/normalizeError';
import { TIMEOUT } from '@/services/timeouts';
import { dropOldFiles } from '@/store/dropOldFiles';

import { bodyOf } from '../bodyOf';

const anyFile = () => writeFile(new ArrayBuffer(1), '');

jest.mock('@/platform/fetchFile', () => ({ fetchFile: jest.fn() }));
const mockShare = jest.fn(async (_uri: string, _how: object) => {});
jest.mock('expo-sharing', () => ({ shareAsync: mockShare }));

const answer = (status: number) =>
  jest.mocked(fetchFile).mockResolvedValue({
    status,
    headers: new Headers(),
    text: async () => '',
    body: bodyOf(1),
  });

test('downloads a file from the server to send it again, but never sends an error page', async () => {
  const uri = writeFile(new ArrayBuffer(1), '');
  expect(await filePart(uri, 'a.jpg', 'image/jpeg')).toMatchObject({ uri });
  new File(uri).delete();
  await expect(filePart(uri, 'a.jpg', 'image/jpeg')).rejects.toThrow('"a.jpg" không còn trên máy');

  answer(200);
  const stored = await filePart('https://files/a', 'phiếu.pdf', 'image/jpg');
  expect(stored).toMatchObject({ name: 'phiếu.pdf', type: 'image/jpg' });
  expect(stored).toHaveProperty('uri', expect.stringMatching(/^file:.*\.pdf$/));

  answer(500);
  await expect(filePart('https://files/a', 'a.pdf', 'image/jpg')).rejects.toThrow('Không đọc được tệp (500)');
});

test('reports a full phone, and not a network error, if a download can’t be written', async () => {
  answer(200);
  const writeBytesSync = () => {
    throw new Error('No space left on device');
  };
  const full = { writeBytesSync, close: () => {} } as unknown as FileHandle;
  jest.spyOn(File.prototype, 'open').mockReturnValueOnce(full);
  await expect(filePart('https://files/a', 'a.pdf', 'image/jpg')).rejects.toThrow('Điện thoại đã hết bộ nhớ');
});

test('gives up on a download that never ends', async () => {
  jest.useFakeTimers();
  jest.mocked(fetchFile).mockReturnValue(new Promise(() => {}));
  const part = filePart('https://files/a', 'a.pdf', 'image/jpg').catch(failure => failure);
  await jest.advanceTimersByTimeAsync(TIMEOUT);
  expect(await part).toBeInstanceOf(ServerUnreachableError);
  jest.useRealTimers();
});

test('uploads a file under its exact name', async () => {
  const ofTests = globalThis.FormData;
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  const body = emptyForm();
  globalThis.FormData = ofTests;
  const uri = writeFile(new ArrayBuffer(1), '');
  body.append('files', await filePart(uri, '7@2@ERROR@áo "M".jpg', 'image/jpeg'));
  expect((body as unknown as { getParts(): object[] }).getParts()).toMatchObject([
    {
      uri,
      headers: {
        'content-disposition': 'form-data; name="files"; filename="7@2@ERROR@áo %22M%22.jpg"',
        'content-type': 'image/jpeg',
      },
    },
  ]);
});

test('shares a file that no app on the phone can open, under its own name', async () => {
  const uri = await privateFile('Phiếu.jpg', async () => writeFile(new ArrayBuffer(1), ''));
  const file = { uri, name: 'Phiếu.jpg', type: 'image/jpeg' };
  await openFile(file);
  expect(mockShare).not.toHaveBeenCalled();
  jest.spyOn(File.prototype, 'preview').mockRejectedValueOnce(new Error('No app for it'));
  await openFile(file);
  // If an iPhone gets the type, it appends a file extension.
  const mimeType = Platform.OS === 'ios' ? undefined : 'image/jpeg';
  expect(mockShare).toHaveBeenLastCalledWith(uri, expect.objectContaining({ mimeType }));
  const bare = writeFile(new ArrayBuffer(1), '');
  await shareFile({ ...file, uri: bare });
  expect(mockShare).toHaveBeenLastCalledWith(bare, expect.objectContaining({ mimeType: 'image/jpeg' }));
});

test('deletes sent and opened files after a week, but no photos of drafts', async () => {
  // The mock file system's clock starts at 1, so its files are old.
  const [sent, entered] = [await copyFile(anyFile()), await copyFile(anyFile())].map(takeFromCache);
  const opened = await privateFile('Phiếu lương.pdf', async () => anyFile());
  await AsyncStorage.setItem('draft', JSON.stringify({ photo: lastingUri(entered) }));
  const areThere = () => [sent, opened, entered].map(uri => new File(uri).exists);
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  await dropOldFiles();
  expect(areThere()).toEqual([true, true, true]);
  now.mockRestore();
  jest.useFakeTimers();
  const dropped = dropOldFiles();
  await jest.runAllTimersAsync();
  await dropped;
  jest.useRealTimers();
  expect(areThere()).toEqual([false, false, true]);
});

test('keeps opened files out of an iPhone’s backup, and deletes them when the user signs out', async () => {
  const payslip = await privateFile('Phiếu lương.pdf', async () => writeFile(new ArrayBuffer(1), ''));
  expect(payslip).toContain(Platform.OS === 'ios' ? Paths.cache.uri : Paths.document.uri);
  const photo = keptFileUri(await keepFile(payslip));
  // Folders in which the library that redraws photos leaves them, and Android the pictures shown.
  const [sent, shown] = ['ImageManipulator', 'image_cache'].map(name => new File(Paths.cache, name, 'card'));
  for (const file of [sent, shown]) file.create({ intermediates: true });
  const copy = await copyFile(payslip);
  const areThere = () => [payslip, photo, sent.uri, shown.uri, copy].map(uri => new File(uri).exists);
  expect(areThere()).toEqual([true, true, true, true, true]);
  await clearPrivateFiles();
  expect(areThere()).toEqual([false, false, false, false, false]);
});
