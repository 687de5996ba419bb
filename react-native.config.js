const { existsSync } = require('node:fs');

/**
 * Firebase's libraries need the files of a Firebase project. They are only linked on systems for which
 * `scripts/prebuild` has added these files.
 */
const files = { android: 'android/app/google-services.json', ios: 'ios/QELOffice/GoogleService-Info.plist' };
const unlinked = Object.keys(files).filter(system => !existsSync(`${__dirname}/${files[system]}`));
const firebase = { platforms: Object.fromEntries(unlinked.map(system => [system, null])) };

module.exports = {
  dependencies: { '@react-native-firebase/app': firebase, '@react-native-firebase/messaging': firebase },
};
