import { clearPrivateFiles, privateFile } from '.';

const gone: string[] = [];
URL.revokeObjectURL = uri => void gone.push(uri);

/** A file that takes its time. */
function slow(name: string) {
  let finish = (_uri: string) => {};
  const made = new Promise<string>(resolve => (finish = resolve));
  return { file: privateFile(name, () => made), finish };
}

test('deletes the old copy of a file that is requested again or whose owner has signed out', async () => {
  const first = slow('payslip');
  expect(await privateFile('payslip', async () => 'second')).toBe('second');
  first.finish('first');
  await expect(first.file).rejects.toThrow();
  expect(gone).toEqual(['first']);

  const third = slow('payslip');
  await clearPrivateFiles();
  expect(gone).toEqual(['first', 'second']);
  third.finish('third');
  await expect(third.file).rejects.toThrow();
  expect(gone).toEqual(['first', 'second', 'third']);
});
