const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');

const NAME = 'data_extraction_rules';

/** From Android 12 on, `allowBackup` stops only backups: a new phone would still get the old one's data. */
module.exports = config =>
  withAndroidManifest(config, changed => {
    const { modRequest, modResults } = changed;
    const folder = join(modRequest.platformProjectRoot, 'app/src/main/res/xml');
    mkdirSync(folder, { recursive: true });
    copyFileSync(join(__dirname, `${NAME}.xml`), join(folder, `${NAME}.xml`));
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults);
    application.$['android:dataExtractionRules'] = `@xml/${NAME}`;
    return changed;
  });
