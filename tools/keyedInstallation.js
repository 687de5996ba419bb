/**
 * Writes a copy of the demo's settings in which each address starts with its key, such as
 * `…/ot_detail/overtime/{id}`, and prints the file's path. The mock back end then rejects any request that
 * doesn't use the address of its key.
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

/** The digital office's base address stays without a key, as the app loads documents from it directly. */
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
