const { mkdirSync, readFileSync, writeFileSync } = require('fs');
const path = require('path');

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (cause) {
    throw new Error(`${file} can't be read: ${cause.message}`, { cause });
  }
}
const demoFile = path.join(__dirname, 'demo.json');
const demo = read(demoFile);
/** The demo's settings with a different address for each key, written by `tools/keyedInstallation.js`. */
const keyedFile = path.resolve(__dirname, '../.cache/keyed.json');

/** True for the two settings files that point to the mock back end: its address replaces their `{server}`. */
const isOnStandIn = file => [demoFile, keyedFile].includes(path.resolve(file));
const withServer = settings =>
  JSON.parse(JSON.stringify(settings).replaceAll('{server}', 'https://stand-in.example'));
const examples = withServer(demo);

/** How the entries of these tables may differ from the demo's. An entry that the demo lacks counts as misspelt. */
const tables = {
  ENDPOINTS: {},
  // Endpoints that aren't agreed on yet. If an address has fewer placeholders than the demo's, the app sends
  // those values in the query or the body.
  ENDPOINTS_TO_AGREE: { missing: true, empty: true, shorter: true },
  RIGHTS: { several: true },
  REFUSAL: {},
};

/**
 * These links open in the phone's browser, so they may be `http://`. The app's own requests have to use
 * `https://`: phones refuse anything else.
 */
const links = ['APP_DOWNLOAD_URL', 'SUPPORT_PAGE_URL', 'SUPPORT_CHAT_URL'];

/** References to other settings within an address. */
const BASE = /\{([A-Z_]+)\}/g;
const ADDRESS = /^(\{[A-Z_]+\}|https:\/\/[^/{:?#\s])/;
const isText = given => typeof given === 'string' && given.trim() !== '';
const isRecord = given => typeof given === 'object' && given !== null && !Array.isArray(given);

/** Placeholders such as `{id}` and `:id`. Names in capitals refer to other settings. */
const placeholders = address => (address.match(/\{\w*[a-z]\w*\}|:[A-Za-z_]\w*/g) ?? []).sort();

function needOfAddress(given, example, may) {
  if (!isText(given) || !ADDRESS.test(may.plain ? given.replace(/^http:/, 'https:') : given))
    return 'an https:// address, or one on a base';
  if (example.endsWith('/') && !/[/}]$/.test(given)) return 'a "/" at its end';
  const [names, known] = [placeholders(given), placeholders(example)];
  const fits = may.shorter ? names.every(name => known.includes(name)) : `${names}` === `${known}`;
  return fits ? '' : known.join(' ') || 'no placeholder';
}

/**
 * Replaces references to other settings, which may contain references themselves. `most` limits the depth, as a
 * setting that refers to itself would never end.
 */
function filled(text, settings, most = 9) {
  const put = (base, name) => (isText(settings[name]) ? filled(settings[name], settings, most - 1) : base);
  return most ? text.replace(BASE, put) : text;
}

/** Returns what the entry should be instead, such as "a number"; '' if it matches the demo's. */
function needOf(given, example, may) {
  if (isRecord(example)) return isRecord(given) ? '' : `fields such as ${Object.keys(example)[0]}`;
  if (Array.isArray(example)) {
    // Lists of plain values need the demo's length, as the app reads them by position. Lists of records can
    // have any length.
    const isFixed = !isRecord(example[0]);
    if (Array.isArray(given) && (!isFixed || given.length === example.length)) return '';
    return isFixed ? `a list of ${example.length}` : 'a list';
  }
  if (typeof example === 'number') return Number.isFinite(given) ? '' : 'a number';
  if (ADDRESS.test(example)) return needOfAddress(given, example, may);
  const texts = may.several ? [given].flat() : [given];
  return texts.length && texts.every(isText) ? '' : 'a text';
}

/** Lists what is wrong with an installation's settings, as messages for the person who sets it up. */
function faultsOf(settings) {
  const faults = [];
  const bases = new Set();
  const check = (name, given, example, may = {}) => {
    if (given == null && !may.missing) faults.push(`${name} is missing`);
    if (given == null || (given === '' && may.empty)) return;
    const need = needOf(given, example, may);
    if (need) faults.push(`${name} needs ${need}, not ${JSON.stringify(given)}`);
    else if (Array.isArray(example)) given.forEach((row, at) => check(`${name} ${at + 1}`, row, example[0]));
    else if (isRecord(example)) {
      for (const [field, value] of Object.entries(example))
        check(`${name}: ${field}`, given[field], value, tables[name]);
      for (const field of Object.keys(given))
        if (tables[name] && !(field in example)) faults.push(`${name}: nothing is called ${field}`);
    } else if (ADDRESS.test(example)) for (const [, base] of given.matchAll(BASE)) bases.add(base);
  };
  for (const [name, example] of Object.entries(examples))
    check(name, settings[name], example, {
      missing: name === 'ENDPOINTS_TO_AGREE',
      // May be empty if the company doesn't have it, except for base addresses, which other addresses are built
      // on.
      empty: typeof example === 'string' && !example.endsWith('/'),
      plain: links.includes(name),
    });
  // Unknown settings are ignored, unless one looks like a misnamed `ENDPOINTS_TO_AGREE`.
  for (const [name, given] of Object.entries(settings))
    if (!(name in demo) && isRecord(given) && Object.keys(given).some(key => key in demo.ENDPOINTS_TO_AGREE))
      faults.push(`${name} has to be called ENDPOINTS_TO_AGREE`);
  for (const name of bases) {
    const end = filled(`{${name}}`, settings);
    if (!(name in { ...demo, ...settings })) faults.push(`No setting is called {${name}}`);
    else if (!faults.length && (!ADDRESS.test(end) || end.match(BASE)))
      faults.push(`{${name}} leads to no https:// address, but to ${JSON.stringify(end)}`);
  }
  return faults;
}

/**
 * Checks the settings against the demo's and writes those that are built into the app to a file, whose path it
 * returns. References to other settings are resolved. Settings that the app doesn't use are left out, as
 * anybody can read the contents of an installed app.
 */
function installation(file = process.env.QEL_SETTINGS || demoFile) {
  // Xcode and Gradle use this command to bundle a release.
  if (isOnStandIn(file) && process.argv.includes('export:embed') && !process.env.EXPO_PUBLIC_SERVER)
    throw new Error("Phones find no back end by the demo's settings: give scripts/prebuild QEL_SETTINGS");
  const settings = read(file);
  const faults = faultsOf(isOnStandIn(file) ? withServer(settings) : settings);
  if (faults.length) throw new Error(`${file} doesn't fit the app:\n  ${faults.join('\n  ')}`);
  const yetToCome = Object.keys(demo.ENDPOINTS_TO_AGREE).map(key => [key, '']);
  const built = JSON.stringify({
    ...Object.fromEntries(Object.keys(demo).map(name => [name, settings[name]])),
    ENDPOINTS_TO_AGREE: { ...Object.fromEntries(yetToCome), ...settings.ENDPOINTS_TO_AGREE },
  });
  const target = path.resolve(__dirname, '../.cache', `settings-${path.basename(file)}`);
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, filled(built, settings));
  return target;
}

module.exports = { demo, faultsOf, installation, keyedFile };
