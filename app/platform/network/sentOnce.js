const { withMainApplication } = require('expo/config-plugins');
const { copyFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const inserted = require('../native/inserted');

const START = 'super.onCreate()';
const USE = 'com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(SentOnce())';

/** Has Android send by `SentOnce.java`. */
module.exports = config =>
  withMainApplication(config, changed => {
    const { modResults } = changed;
    copyFileSync(join(__dirname, 'SentOnce.java'), join(dirname(modResults.path), 'SentOnce.java'));
    modResults.contents = inserted(modResults.contents, START, `${START}\n    ${USE}`, 'MainApplication.kt');
    return changed;
  });
