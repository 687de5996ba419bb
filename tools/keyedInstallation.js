/**
 * An installation with addresses of its own, made from the demo's: each has its key in front, `…/ot_detail/overtime/{id}`.
 * Whatever the app asks at another address than that of its key, the stand-in back end then refuses. Prints the file.
 */
const { mkdirSync, writeFileSync } = require('fs');
const path = require('path');

const { demo, keyedFile } = require('../settings/installation');

const onKeyedBase = base => demo[base].replace('{server}/', '{server}/keyed/');

const withKeys = table =>
  Object.fromEntries(
    Object.entries(table).map(([key, address]) => [
      key,
      address.replace(/^\{([A-Z_]+)\}/, (_, base) => `${onKeyedBase(base)}${key.toLowerCase()}/`),
    ]),
  );

/** Documents lie behind the digital office's base without a key; behind the others nothing does. */
function keyedInstallation() {
  const settings = {
    ...demo,
    API_ENDPOINT: onKeyedBase('API_ENDPOINT'),
    API_CBC: onKeyedBase('API_CBC'),
    API_REPORT: onKeyedBase('API_REPORT'),
    ENDPOINTS: withKeys(demo.ENDPOINTS),
    ENDPOINTS_TO_AGREE: withKeys(demo.ENDPOINTS_TO_AGREE),
  };
  mkdirSync(path.dirname(keyedFile), { recursive: true });
  writeFileSync(keyedFile, JSON.stringify(settings, null, 2));
  return keyedFile;
}

module.exports = { keyedInstallation };
if (require.main === module) console.log(keyedInstallation());
