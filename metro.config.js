const { buildSync } = require('esbuild');
const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const { installation } = require('./settings/installation');

const config = getDefaultConfig(__dirname);

/**
 * The phones follow one document of the cloud. Metro takes a library whole, which would be a tenth of their bundles:
 * here it is cut down to what `app/platform/maintenance` asks of it.
 */
const cloud = path.resolve(__dirname, '.cache/cloud.js');
buildSync({
  stdin: {
    contents: `
      export { getApps, initializeApp } from 'firebase/app';
      export { getAuth, signInWithEmailAndPassword } from 'firebase/auth';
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
  // The chart library finds none of its helpers in the form that Metro would choose.
  tslib: 'node_modules/tslib/tslib.es6.js',
  // In pieces it needs a helper that isn't found in the bundle; here it is all in one.
  'pdf-lib': 'node_modules/pdf-lib/dist/pdf-lib.min.js',
};

// A release has these written into the modules that read them: one with others takes none that were kept from it.
const { EXPO_PUBLIC_SERVER, EXPO_PUBLIC_LETTERS, NODE_ENV } = process.env;
if (NODE_ENV === 'production' && (EXPO_PUBLIC_SERVER || EXPO_PUBLIC_LETTERS))
  config.cacheVersion = JSON.stringify([EXPO_PUBLIC_SERVER, EXPO_PUBLIC_LETTERS]);

// The browser's texts as on a phone with large letters, for pictures.
if (EXPO_PUBLIC_LETTERS)
  for (const text of ['Text', 'TextInput'])
    chosen[`react-native-web/dist/exports/${text}`] = `tools/letters/${text}.ts`;

/** Large helpers of libraries for what the app never asks of them: searches in the cloud, charts from drawings. */
const unneeded = ['re2js', '@xmldom/xmldom'];

// The code reader of the browser.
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
