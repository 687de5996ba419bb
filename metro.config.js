const { buildSync } = require('esbuild');
const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const { installation } = require('./settings/installation');

const config = getDefaultConfig(__dirname);

/**
 * Phones read a single document from the cloud, but Metro would include the whole library, a tenth of the
 * bundle. This reduces it to what `app/platform/maintenance` uses.
 */
const cloud = path.resolve(__dirname, '.cache/cloud.js');
buildSync({
  stdin: {
    contents: `
      export { getApps, initializeApp } from 'firebase/app';
      export { getAuth, getReactNativePersistence, initializeAuth, signInWithEmailAndPassword } from 'firebase/auth';
      export { doc, getFirestore, onSnapshot } from 'firebase/firestore';`,
    resolveDir: __dirname,
  },
  outfile: cloud,
  bundle: true,
  format: 'cjs',
  conditions: ['react-native'],
  mainFields: ['react-native', 'module', 'main'],
  external: ['react-native', '@react-native-async-storage/async-storage', 're2js'],
  logLevel: 'error',
});

/** Modules chosen when the app is built. */
const chosen = {
  // The settings of the installation the app is built for.
  '@installation': installation(),
  // Features that only tools need, such as the gallery of the screen kit.
  '@extra-features': process.env.QEL_EXTRA_FEATURES || 'app/features/extra.ts',
  // Metro would choose a version of this package in which the chart library doesn't find its helpers.
  tslib: 'node_modules/tslib/tslib.es6.js',
  // The default version needs a helper that isn't found in the bundle; this one is a single file.
  'pdf-lib': 'node_modules/pdf-lib/dist/pdf-lib.min.js',
};

// Release builds compile these variables into the modules: modules cached with other values must not be reused.
const { EXPO_PUBLIC_SERVER, EXPO_PUBLIC_LETTERS, NODE_ENV } = process.env;
if (NODE_ENV === 'production' && (EXPO_PUBLIC_SERVER || EXPO_PUBLIC_LETTERS))
  config.cacheVersion = JSON.stringify([EXPO_PUBLIC_SERVER, EXPO_PUBLIC_LETTERS]);

// Gives texts in the browser a phone's large font size, for screenshots.
if (EXPO_PUBLIC_LETTERS)
  for (const text of ['Text', 'TextInput'])
    chosen[`react-native-web/dist/exports/${text}`] = `tools/letters/${text}.ts`;

/**
 * Large helpers of libraries, for functions that the app doesn't use: searches in the cloud, and charts from
 * drawings.
 */
const unneeded = ['re2js', '@xmldom/xmldom'];

// The browser's QR code reader.
config.resolver.assetExts.push('wasm');

config.resolver.resolveRequest = (context, name, platform) => {
  if (chosen[name]) return { type: 'sourceFile', filePath: path.resolve(__dirname, chosen[name]) };
  if (platform !== 'web' && name.startsWith('firebase/')) return { type: 'sourceFile', filePath: cloud };
  return unneeded.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

// A module runs when something of it is first used, not when another one imports it: the start stays short.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

config.transformer.asyncRequireModulePath = './app/platform/entry/import.js';

module.exports = config;
