const { withGradleProperties } = require('expo/config-plugins');

const LIMITS = {
  // Shortening the names of a release takes more memory than Expo's projects allow.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
  // In megabytes. Drafts and copies of lists can exceed the usual six, and then nothing more would be stored.
  AsyncStorage_db_size_in_MB: '50',
};

module.exports = config =>
  withGradleProperties(config, changed => {
    const isOther = ({ key }) => !(key in LIMITS);
    const own = Object.entries(LIMITS).map(([key, value]) => ({ type: 'property', key, value }));
    changed.modResults = [...changed.modResults.filter(isOther), ...own];
    return changed;
  });
