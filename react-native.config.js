const { existsSync } = require('node:fs');

/** Firebase's libraries want its project's files: `scripts/prebuild` has put them into the native projects, or hasn't. */
const files = { android: 'android/app/google-services.json', ios: 'ios/QELOffice/GoogleService-Info.plist' };
const unlinked = Object.keys(files).filter(system => !existsSync(`${__dirname}/${files[system]}`));
const firebase = { platforms: Object.fromEntries(unlinked.map(system => [system, null])) };

module.exports = {
  dependencies: { '@react-native-firebase/app': firebase, '@react-native-firebase/messaging': firebase },
};
