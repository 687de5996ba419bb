const { withGradleProperties } = require('expo/config-plugins');

/** Shortening the names of a release takes more memory than Expo's projects allow. */
const MEMORY = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';

module.exports = config =>
  withGradleProperties(config, changed => {
    const property = changed.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    if (!property) throw new Error('gradle.properties has no org.gradle.jvmargs any more');
    property.value = MEMORY;
    return changed;
  });
