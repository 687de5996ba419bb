const { X509Certificate } = require('crypto');
const { readFileSync } = require('fs');

/** Functions that read from a Firebase file which apps it is for. */
const appsOf = {
  GOOGLE_SERVICES_JSON: text =>
    JSON.parse(text).client.map(({ client_info }) => client_info.android_client_info?.package_name),
  GOOGLE_SERVICES_PLIST: text =>
    /<key>GOOGLE_APP_ID<[^]*<\/plist>\s*$/.test(text)
      ? [/<key>BUNDLE_ID<\/key>\s*<string>([^<]*)</.exec(text)?.[1]]
      : [],
};

/**
 * Checks a certificate as phones do: it needs an RSA key, and must be self-signed, still valid and meant for
 * code signing.
 */
function signsCode(text) {
  const certificate = new X509Certificate(text);
  return (
    certificate.publicKey.asymmetricKeyType === 'rsa' &&
    certificate.verify(certificate.publicKey) &&
    Date.parse(certificate.validTo) > Date.now() &&
    /0603551d0f(0101ff)?04..03..0.[89a-f]/.test(certificate.raw.toString('hex')) &&
    certificate.keyUsage?.includes('1.3.6.1.5.5.7.3.3')
  );
}

/** Lists what is wrong with the files for the app's native projects, as messages for the person who builds them. */
function faultsOfFiles(given, app) {
  const faults = [];
  const check = (name, need, fits) => {
    let isRight = false;
    try {
      isRight = fits(readFileSync(given[name], 'utf8'));
    } catch {
      // The file is missing or broken.
    }
    if (!isRight) faults.push(`${name} needs ${need}, not ${given[name]}`);
  };
  const isConnected = Object.keys(appsOf).some(name => given[name]);
  for (const [name, find] of Object.entries(appsOf))
    if (given[name]) check(name, `Firebase's file for ${app}`, text => find(text).includes(app));
    else if (isConnected) faults.push(`${name} is missing: Firebase has a file for each system`);
  if (given.QEL_UPDATES_CERTIFICATE)
    check('QEL_UPDATES_CERTIFICATE', 'a certificate that signs code', signsCode);
  if (given.QEL_UPDATES_URL && !/^https:\/\/./.test(given.QEL_UPDATES_URL))
    faults.push(`QEL_UPDATES_URL needs an https:// address, not ${given.QEL_UPDATES_URL}`);
  return faults;
}

/** Stops the build if its phones would get no push messages or no updates. */
function refuseUnfitFiles(app) {
  const faults = faultsOfFiles(process.env, app);
  if (faults.length) throw new Error(faults.join('\n'));
}

module.exports = { faultsOfFiles, refuseUnfitFiles };
