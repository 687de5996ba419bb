const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The packages are the app's own.
config.watchFolders = [path.join(__dirname, '../../../node_modules')];

module.exports = config;
