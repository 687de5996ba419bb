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
/** The demo with addresses of its own, which `tools/keyedInstallation.js` writes. */
const keyedFile = path.resolve(__dirname, '../.cache/keyed.json');

/** Only these two lie where the stand-in back end runs: its address takes the place of their `{server}`. */
const isOnStandIn = file => [demoFile, keyedFile].includes(path.resolve(file));
const withServer = settings =>
  JSON.parse(JSON.stringify(settings).replaceAll('{server}', 'https://stand-in.example'));
const examples = withServer(demo);

/** What their entries may be, other than the demo's. One that the demo lacks is misspelt. */
const tables = {
  ENDPOINTS: {},
  // Yet to be agreed on. Where it has less in it than the demo's, the rest goes in the query or the body.
  ENDPOINTS_TO_AGREE: { missing: true, empty: true, shorter: true },
  RIGHTS: { several: true },
  REFUSAL: {},
};

/** The phone's browser opens these. What the app itself asks has to be encrypted: phones refuse anything else. */
const links = ['APP_DOWNLOAD_URL', 'SUPPORT_PAGE_URL', 'SUPPORT_CHAT_URL'];

/** Another setting within an address. */
const BASE = /\{([A-Z_]+)\}/g;
const ADDRESS = /^(\{[A-Z_]+\}|https:\/\/[^/{:?#\s])/;
const isText = given => typeof given === 'string' && given.trim() !== '';
const isRecord = given => typeof given === 'object' && given !== null && !Array.isArray(given);

/** `{id}` and `:id`. Names in capitals are other settings. */
const placeholders = address => (address.match(/\{\w*[a-z]\w*\}|:[A-Za-z_]\w*/g) ?? []).sort();

function needOfAddress(given, example, may) {
  if (!isText(given) || !ADDRESS.test(may.plain ? given.replace(/^http:/, 'https:') : given))
    return 'an https:// address, or one on a base';
  if (example.endsWith('/') && !/[/}]$/.test(given)) return 'a "/" at its end';
  const [names, known] = [placeholders(given), placeholders(example)];
  const fits = may.shorter ? names.every(name => known.includes(name)) : `${names}` === `${known}`;
  return fits ? '' : known.join(' ') || 'no placeholder';
}

/** With the bases put in, which may lie on others; one on itself never ends. */
function filled(text, settings, most = 9) {
  const put = (base, name) => (isText(settings[name]) ? filled(settings[name], settings, most - 1) : base);
  return most ? text.replace(BASE, put) : text;
}

/** What an entry needs to be like the demo's, in words. */
function needOf(given, example, may) {
  if (isRecord(example)) return isRecord(given) ? '' : `fields such as ${Object.keys(example)[0]}`;
  if (Array.isArray(example)) {
    // The app knows each name by its place; of records there are as many as the company has.
    const isFixed = !isRecord(example[0]);
    if (Array.isArray(given) && (!isFixed || given.length === example.length)) return '';
    return isFixed ? `a list of ${example.length}` : 'a list';
  }
  if (typeof example === 'number') return Number.isFinite(given) ? '' : 'a number';
  if (ADDRESS.test(example)) return needOfAddress(given, example, may);
  const texts = may.several ? [given].flat() : [given];
  return texts.length && texts.every(isText) ? '' : 'a text';
}

/** What of an installation's settings doesn't fit the app, in words for whoever connects it. */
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
      // What the company hasn't got, unless others are built on it.
      empty: typeof example === 'string' && !example.endsWith('/'),
      plain: links.includes(name),
    });
  // Whatever else is in the file the app doesn't read.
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
 * The settings as they are built into the app, in a file of their own: held against the demo's, with the bases put into
 * the addresses, and without what nothing in the app reads, as anybody can read what an installed app holds.
 */
function installation(file = process.env.QEL_SETTINGS || demoFile) {
  // By this command Xcode and Gradle bundle a release.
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
