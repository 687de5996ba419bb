const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Uses the app's own packages.
config.watchFolders = [path.join(__dirname, '../../../node_modules')];

module.exports = config;
