const { existsSync } = require('node:fs');

/** Firebase's libraries want its project's files: `scripts/prebuild` has put them into the native projects, or hasn't. */
const isConnected = existsSync(`${__dirname}/android/app/google-services.json`);
const unlinked = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: isConnected
    ? {}
    : { '@react-native-firebase/app': unlinked, '@react-native-firebase/messaging': unlinked },
};
