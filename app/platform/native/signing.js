const { withAppBuildGradle } = require('expo/config-plugins');

/**
 * Expo's projects sign releases with a debug key that everybody has. Anybody could then build an "update", and
 * with a key of its own later on, each phone would get a new id, which the back end refuses.
 */
const REFUSAL = `
if (gradle.startParameter.taskNames.any { it.toLowerCase().contains('release') } && !project.hasProperty('android.injected.signing.store.file')) {
    throw new GradleException("A company's release needs the company's own key: add -Pandroid.injected.signing.store.file=... as README.md says")
}
`;

/** Only the demo may be signed with the debug key. */
module.exports = config =>
  process.env.QEL_SETTINGS
    ? withAppBuildGradle(config, changed => {
        changed.modResults.contents += REFUSAL;
        return changed;
      })
    : config;
