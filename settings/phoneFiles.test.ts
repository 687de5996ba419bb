import { execFileSync } from 'child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'fs';
import { tmpdir } from 'os';
import { join } from 'path';

const { faultsOfFiles } = require('./phoneFiles');

const folder = mkdtempSync(join(tmpdir(), 'files-'));
const file = (name: string, text: string) => {
  writeFileSync(join(folder, name), text);
  return join(folder, name);
};

const android = 'tools/firebase/google-services.json';
const ios = 'tools/firebase/GoogleService-Info.plist';

/** A certificate as plain `openssl req -x509` makes it. */
const plain = file(
  'plain.pem',
  `-----BEGIN CERTIFICATE-----
MIIB9jCCAV+gAwIBAgIUYnUX3UsVoNGj/PD5wMqCtWsAiFcwDQYJKoZIhvcNAQEL
BQAwDDEKMAgGA1UEAwwBeDAgFw0yNjEyMjYwNDI1MjdaGA8yMTI2MTIwMjA0MjUy
N1owDDEKMAgGA1UEAwwBeDCBnzANBgkqhkiG9w0BAQEFAAOBjQAwgYkCgYEAx5+y
P0Z2Ncjq9uKX/rxOP1NsZe8XcuPDyOS4qf3wJCeYy0hBpES3xGu4XqjRcStl6ZCe
ju98INrLFEhNheA4Ki+nTLFSM03jLR2Du1ktDBxWfTUMTKKngG61ugj6F7uh0Bxh
zJHBcHmywP7Zzyo75lQeqzNcfdJe6jJNLxg5CkcCAwEAAaNTMFEwHQYDVR0OBBYE
FMieJjMJAEHcgSVleA2M2a34ju+TMB8GA1UdIwQYMBaAFMieJjMJAEHcgSVleA2M
2a34ju+TMA8GA1UdEwEB/wQFMAMBAf8wDQYJKoZIhvcNAQELBQADgYEAT2Msle94
eM1MRNdMlgUQHZb8PZNQa4RTCp9jvskUZJmNQDAfHU6PdiIJ/TfuKPF0R6MwIrR2
iR3TpFP4InYUn3bBE0ixe7QgT3IOmsBOb49pHdjj5VZE05q75L83k1K5AgypZO0C
K5Ia/2yPmH46W5qM0Jo8FJdbBITbO1KOf10=
-----END CERTIFICATE-----`,
);

/** Makes a certificate as `settings/README.md` describes it. */
function signing() {
  const made = join(folder, 'made');
  const options = { 'key-output-directory': made, 'certificate-output-directory': made };
  const named = { ...options, 'certificate-validity-duration-years': '10', 'certificate-common-name': 'QEL' };
  const words = Object.entries(named).flatMap(([name, value]) => [`--${name}`, value]);
  execFileSync(process.execPath, ['node_modules/expo-updates/bin/cli.js', 'codesigning:generate', ...words]);
  return join(made, 'certificate.pem');
}

const both = { GOOGLE_SERVICES_JSON: android, GOOGLE_SERVICES_PLIST: ios };
const [json, plist] = [android, ios].map(name => readFileSync(name, 'utf8'));
const otherJson = file('other.json', json.replace('vn.qel.office', 'vn.other'));
const otherPlist = file('other.plist', plist.replace('vn.qel.office', 'vn.other'));
const half = file('half.plist', plist.slice(0, -20));

test.each([
  ['none', {}, []],
  ['those of Firebase', both, []],
  [
    'the file of one system',
    { GOOGLE_SERVICES_JSON: android },
    ['GOOGLE_SERVICES_PLIST is missing: Firebase has a file for each system'],
  ],
  [
    'those of another app',
    { GOOGLE_SERVICES_JSON: otherJson, GOOGLE_SERVICES_PLIST: otherPlist },
    [
      `GOOGLE_SERVICES_JSON needs Firebase's file for vn.qel.office, not ${otherJson}`,
      `GOOGLE_SERVICES_PLIST needs Firebase's file for vn.qel.office, not ${otherPlist}`,
    ],
  ],
  [
    'broken ones',
    { GOOGLE_SERVICES_JSON: ios, GOOGLE_SERVICES_PLIST: half },
    [
      `GOOGLE_SERVICES_JSON needs Firebase's file for vn.qel.office, not ${ios}`,
      `GOOGLE_SERVICES_PLIST needs Firebase's file for vn.qel.office, not ${half}`,
    ],
  ],
  ['a certificate that signs code', { QEL_UPDATES_CERTIFICATE: signing() }, []],
  [
    'another certificate, and updates that phones refuse to ask for',
    { QEL_UPDATES_CERTIFICATE: plain, QEL_UPDATES_URL: 'http://updates.example' },
    [
      `QEL_UPDATES_CERTIFICATE needs a certificate that signs code, not ${plain}`,
      'QEL_UPDATES_URL needs an https:// address, not http://updates.example',
    ],
  ],
  [
    'a text for a certificate',
    { QEL_UPDATES_CERTIFICATE: ios },
    [`QEL_UPDATES_CERTIFICATE needs a certificate that signs code, not ${ios}`],
  ],
])('native projects with %s', (_, given, faults) => {
  expect(faultsOfFiles(given, 'vn.qel.office')).toEqual(faults);
});
