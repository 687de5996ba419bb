const { withMainApplication } = require('expo/config-plugins');
const { copyFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const inserted = require('../native/inserted');

const START = 'super.onCreate()';
const NETWORK = 'com.facebook.react.modules.network';
const USES = [
  `${NETWORK}.NetworkingModule.setCustomClientBuilder(SentOnce())`,
  // React Native's own client writes all responses to the phone's disk, unencrypted: payslips, chats, identity
  // cards.
  `${NETWORK}.OkHttpClientProvider.setOkHttpClientFactory(${NETWORK}.OkHttpClientFactory { ${NETWORK}.OkHttpClientProvider.createClientBuilder().build() })`,
];

/** Has Android send by `SentOnce.java`, and keep no responses on the disk. */
module.exports = config =>
  withMainApplication(config, changed => {
    const { modResults } = changed;
    copyFileSync(join(__dirname, 'SentOnce.java'), join(dirname(modResults.path), 'SentOnce.java'));
    modResults.contents = inserted(
      modResults.contents,
      START,
      [START, ...USES].join('\n    '),
      'MainApplication.kt',
    );
    return changed;
  });
