/** Writes the server's responses to phones that look for a newer bundle: see `settings/README.md`. */
import { createHash, createPrivateKey, randomUUID, sign, X509Certificate } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const [keyFile, address, folder = 'dist/phones'] = process.argv.slice(2);
const { QEL_UPDATES_CERTIFICATE: certificateFile } = process.env;

function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}
if (!certificateFile || !/^https:\/\/./.test(address ?? ''))
  fail(
    'QEL_UPDATES_CERTIFICATE=certificate.pem scripts/offer private-key.pem https://address/of/folder [folder]',
  );

const read = (name: string) => readFileSync(join(folder, name));
const readJson = (name: string) => JSON.parse(read(name).toString());

const key = createPrivateKey(readFileSync(keyFile));
if (!new X509Certificate(readFileSync(certificateFile)).checkPrivateKey(key))
  fail(`Phones would refuse the bundle: ${keyFile} isn't the key of ${certificateFile}`);

const base = address.replace(/\/*$/, '/');
const assetOf = (path: string) => ({
  // Contains a hash of the file, as a phone doesn't download again what it has under the same key.
  key: basename(path),
  // The signature covers this hash only, not the file: without it, a phone would run a changed bundle.
  hash: createHash('sha256').update(read(path)).digest('base64url'),
  url: new URL(path, base).href,
});

interface Exported {
  bundle: string;
  assets: { path: string; ext: string }[];
}
const exported: Record<string, Exported> = readJson('metadata.json').fileMetadata;

for (const [platform, { bundle, assets }] of Object.entries(exported)) {
  const answer = JSON.stringify({
    // New on every run: phones take the newest offer, even if it contains an earlier bundle.
    id: randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion: readJson(`${platform}.runtime.json`).runtimeVersion,
    launchAsset: { ...assetOf(bundle), contentType: 'application/javascript' },
    assets: assets.map(({ path, ext }) => ({
      ...assetOf(path),
      contentType: 'application/octet-stream',
      fileExtension: `.${ext}`,
    })),
    metadata: {},
    extra: { expoClient: readJson('config.json') },
  });
  const signature = sign('sha256', Buffer.from(answer), key).toString('base64');
  const headers = {
    'content-type': 'application/json; charset=utf-8',
    'cache-control': 'no-cache',
    'expo-protocol-version': '1',
    'expo-signature': `sig="${signature}", keyid="main", alg="rsa-v1_5-sha256"`,
  };
  writeFileSync(join(folder, `${platform}.json`), answer);
  writeFileSync(
    join(folder, `${platform}.headers`),
    Object.entries(headers)
      .map(([name, value]) => `${name}: ${value}\n`)
      .join(''),
  );
}
