import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';

const readJson = (path: string) => JSON.parse(readFileSync(path, 'utf8'));

/** An app with push messages uses the most plugins. */
process.env.GOOGLE_SERVICES_JSON = 'tools/firebase/google-services.json';
process.env.GOOGLE_SERVICES_PLIST = 'tools/firebase/GoogleService-Info.plist';
const { android, ios, plugins } = require('../app.config').default;

const autolinking = (command: string, platform: string) =>
  JSON.parse(
    execFileSync('npx', ['expo-modules-autolinking', command, '-p', platform, '--json'], {
      encoding: 'utf8',
      maxBuffer: 1e8,
    }),
  );

/**
 * Firebase's packages are only linked once `scripts/prebuild` has added the Firebase files to the native
 * projects.
 */
const ALWAYS = ['react-native', '@react-native-firebase/app', '@react-native-firebase/messaging'];

/** All packages with native code, with their versions. */
function nativePackages() {
  const names = ['android', 'ios'].flatMap(platform => [
    ...Object.keys(autolinking('react-native-config', platform).dependencies),
    ...autolinking('resolve', platform).modules.map((found: { packageName: string }) => found.packageName),
  ]);
  const sorted = [...new Set([...ALWAYS, ...names])].sort();
  return sorted.map(name => `${name} ${readJson(`node_modules/${name}/package.json`).version}`);
}

const hashOf = (path: string) => createHash('sha256').update(readFileSync(path)).digest('hex').slice(0, 12);
const patches = () => readdirSync('patches').map(name => `${name} ${hashOf(`patches/${name}`)}`);

/** The app's own plugins, and the native code beside them. */
function ownCode() {
  const paths = plugins.filter((plugin: unknown) => typeof plugin === 'string' && plugin.startsWith('./'));
  const folders = [...new Set<string>(paths.map((path: string) => dirname(path)))].sort();
  return folders.flatMap(folder =>
    readdirSync(folder)
      .filter(name => /\.(js|java|kt|swift|xml)$/.test(name))
      .map(name => `${folder}/${name} ${hashOf(`${folder}/${name}`)}`),
  );
}

const { permissions, blockedPermissions, allowBackup } = android;
const rules = { permissions, blockedPermissions, allowBackup, infoPlist: ios.infoPlist };

// Without a new build number, phones would get bundles over the air that don't fit their native code.
test(`a changed native half has a new build number.
    If this fails: raise BUILD_NUMBER in app.config.ts, unless no phone has that build yet, and run
    npx jest tests/buildNumber -u`, () => {
  expect({
    packages: nativePackages(),
    patches: patches(),
    plugins,
    ownCode: ownCode(),
    rules,
  }).toMatchSnapshot(`build ${android.versionCode}`);
});
