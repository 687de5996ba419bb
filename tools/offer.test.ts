/*
 * Runs `tools/offer.ts` as a separate process on a small made-up export in a temporary folder,
 * then reads the files it wrote as a phone would. The tests share that folder: each successful
 * `offer()` overwrites the response and its headers, and `takenByPhone()` judges whatever is on
 * disk at that moment. The first test ends with a changed bundle and response, so a test added
 * after it needs a fresh export.
 */
import { execFileSync } from 'node:child_process';
import { createHash, verify, X509Certificate } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'offer-'));
const address = 'https://updates.example/v12';
const bundle = '_expo/static/js/android/index-3f2a.hbc';

/**
 * Creates a key pair and its certificate in a subfolder. The path of the command is relative, so
 * the tests have to run from the root of the project.
 */
const keyIn = (name: string) => {
  const options = [
    ['key-output-directory', join(folder, name)],
    ['certificate-output-directory', join(folder, name)],
    ['certificate-validity-duration-years', '10'],
    ['certificate-common-name', 'Made up'],
  ].flatMap(([option, value]) => [`--${option}`, value]);
  execFileSync(process.execPath, [
    'node_modules/expo-updates/bin/cli.js',
    'codesigning:generate',
    ...options,
  ]);
  return { key: join(folder, name, 'private-key.pem'), certificate: join(folder, name, 'certificate.pem') };
};
const own = keyIn('own');

/**
 * With piped output, what the script prints to stderr becomes part of the error that
 * `execFileSync` throws, which the last test matches.
 */
const offer = (key = own.key, at = address) =>
  execFileSync('npx', ['tsx', 'tools/offer.ts', key, at, folder], {
    env: { ...process.env, QEL_UPDATES_CERTIFICATE: own.certificate },
    stdio: 'pipe',
  });

/** Checks an update as `expo-updates` does: first the signature of the response, then the hash of each file. */
function takenByPhone() {
  const answer = readFileSync(join(folder, 'android.json'));
  const headers = readFileSync(join(folder, 'android.headers'), 'utf8');
  const signature = /^expo-signature: sig="([^"]+)", keyid="main"/m.exec(headers)![1];
  const { publicKey } = new X509Certificate(readFileSync(own.certificate));
  // Checks the bytes as they were read: parsing and writing the JSON again could change them and
  // break the signature.
  if (!verify('sha256', answer, publicKey, Buffer.from(signature, 'base64'))) return undefined;
  const offered = JSON.parse(answer.toString());
  const isSound = ({ url, hash }: { url: string; hash: string }) =>
    createHash('sha256')
      .update(readFileSync(url.replace(address, folder)))
      .digest('base64url') === hash;
  return [offered.launchAsset, ...offered.assets].every(isSound) ? offered : undefined;
}

beforeAll(() => {
  mkdirSync(join(folder, bundle, '..'), { recursive: true });
  mkdirSync(join(folder, 'assets'));
  const files = {
    'metadata.json': JSON.stringify({
      fileMetadata: { android: { bundle, assets: [{ path: 'assets/6ad4', ext: 'ttf' }] } },
    }),
    'android.runtime.json': '{"runtimeVersion":"1.0.0(102)"}',
    'config.json': '{"name":"Chữ Việt"}',
    'assets/6ad4': 'a font',
    [bundle]: 'the bundle',
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
});

test('phones take what was offered, again under a new id, and refuse what was changed afterwards', () => {
  offer();
  const first = takenByPhone();
  expect(first).toMatchObject({
    runtimeVersion: '1.0.0(102)',
    launchAsset: { key: 'index-3f2a.hbc' },
    assets: [{ key: '6ad4', fileExtension: '.ttf' }],
  });
  // Servers don't find a file whose address has two slashes in a row.
  offer(own.key, `${address}/`);
  const again = takenByPhone();
  // Compares the addresses themselves, since reading the file from disk would succeed even with a
  // doubled slash.
  expect(again.launchAsset.url).toBe(first.launchAsset.url);
  expect(again.id).not.toBe(first.id);
  expect(Date.parse(again.createdAt)).toBeGreaterThan(Date.parse(first.createdAt));

  // The response and its signature still match here; only the hash of the bundle differs.
  writeFileSync(join(folder, bundle), 'another bundle');
  expect(takenByPhone()).toBeUndefined();
  const answer = readFileSync(join(folder, 'android.json'), 'utf8');
  const hash = createHash('sha256').update('another bundle').digest('base64url');
  // Now the hash fits the changed bundle, but the signature no longer fits the response.
  writeFileSync(join(folder, 'android.json'), answer.replace(first.launchAsset.hash, hash));
  expect(takenByPhone()).toBeUndefined();
});

test("nothing is offered with a key that phones don't know", () => {
  // `offer` still passes the certificate of `own`, so the script stops before it writes a
  // response.
  expect(() => offer(keyIn('other').key)).toThrow(/isn't the key/);
});
