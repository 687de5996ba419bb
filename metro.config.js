const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Modules chosen when the app is built. */
const chosen = {
  // The settings of the installation the app is built for.
  '@installation': process.env.QEL_SETTINGS || 'settings/demo.json',
  // Features that only tools need, such as the gallery of the screen kit.
  '@extra-features': process.env.QEL_EXTRA_FEATURES || 'app/features/extra.ts',
  // The chart library finds none of its helpers in the form that Metro would choose.
  tslib: 'node_modules/tslib/tslib.es6.js',
  // In pieces it needs a helper that isn't found in the bundle; here it is all in one.
  'pdf-lib': 'node_modules/pdf-lib/dist/pdf-lib.min.js',
};

// The code reader of the browser.
config.resolver.assetExts.push('wasm');

config.resolver.resolveRequest = (context, name, platform) =>
  chosen[name]
    ? { type: 'sourceFile', filePath: path.resolve(__dirname, chosen[name]) }
    : context.resolveRequest(context, name, platform);

// Imports are left to Babel, which can delay them; see `babel.config.js`.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: false } });

config.transformer.asyncRequireModulePath = './app/platform/entry/import.js';

module.exports = config;
