const { mkdirSync, readFileSync, writeFileSync } = require('fs');
const path = require('path');

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (cause) {
    throw new Error(`${file} can't be read: ${cause.message}`, { cause });
  }
}
const demo = read(path.join(__dirname, 'demo.json'));

/** Tables by name: an entry that the demo lacks is misspelt; only what is yet to be agreed on may be missing. */
const tables = { ENDPOINTS: true, ENDPOINTS_TO_AGREE: false, RIGHTS: true, REFUSAL: true };

/** `{id}` and `:id`. Names in capitals are other settings, such as the bases; `{server}` is where the demo runs. */
const placeholders = address =>
  (address.match(/\{(?!server\})\w*[a-z]\w*\}|:[A-Za-z_]\w*/g) ?? []).sort().join(' ');

/** An address that is still to be agreed on may have less in it: the rest goes in the query or the body. */
const fits = (address, example, isWhole) =>
  isWhole
    ? placeholders(address) === placeholders(example)
    : placeholders(address)
        .split(' ')
        .every(name => placeholders(example).split(' ').includes(name) || name === '');

/** Another setting within an address. */
const BASE = /\{[A-Z_]+\}/g;
const ADDRESS = /^(\{([A-Z_]+|server)\}|\w+:\/\/.)/;

const isText = given => typeof given === 'string' && given.trim() !== '';
const isAddress = example => isText(example) && example.startsWith('{');

/** What an entry lacks, held against the demo's. What may be missing may be empty too. */
function needOf(given, example, isWhole) {
  if (!isAddress(example)) return given.length && [given].flat().every(isText) ? '' : 'a name';
  if (given === '' && !isWhole) return '';
  if (!isText(given) || !ADDRESS.test(given)) return 'a whole address, or one on a base';
  if (example.endsWith('/') && !given.endsWith('/')) return 'a "/" at its end';
  return fits(given, example, isWhole) ? '' : placeholders(example) || 'no placeholder';
}

/** What of an installation's settings doesn't fit the app, in words for whoever connects it. */
function faultsOf(settings) {
  const faults = [];
  const check = (name, given, example, isWhole) => {
    const need = needOf(given, example, isWhole);
    if (need) faults.push(`${name} needs ${need}, not ${JSON.stringify(given)}`);
  };
  for (const [name, example] of Object.entries(demo)) {
    if (settings[name] != null) {
      if (isAddress(example)) check(name, settings[name], example, example.endsWith('/'));
    } else if (tables[name] !== false) faults.push(`${name} is missing`);
  }
  for (const [table, isWhole] of Object.entries(tables)) {
    const given = settings[table] ?? {};
    for (const name of Object.keys(given))
      if (!(name in demo[table])) faults.push(`${table}: nothing is called ${name}`);
    for (const [name, example] of Object.entries(demo[table])) {
      if (given[name] != null) check(`${table}: ${name}`, given[name], example, isWhole);
      else if (isWhole && settings[table]) faults.push(`${table}: ${name} is missing`);
    }
  }
  const bases = JSON.stringify(settings).match(BASE) ?? [];
  const unknown = [...new Set(bases)].filter(base => !(base.slice(1, -1) in { ...demo, ...settings }));
  return [...faults, ...unknown.map(base => `No setting is called ${base}`)];
}

/**
 * The settings as they are built into the app, in a file of their own: held against the demo's, with the bases put into
 * the addresses, and without what nothing in the app reads, as anybody can read what an installed app holds.
 */
function installation(file = process.env.QEL_SETTINGS || path.join(__dirname, 'demo.json')) {
  const settings = read(file);
  const faults = faultsOf(settings);
  if (faults.length) throw new Error(`${file} doesn't fit the app:\n  ${faults.join('\n  ')}`);
  const yetToCome = Object.keys(demo.ENDPOINTS_TO_AGREE).map(key => [key, '']);
  const built = JSON.stringify({
    ...Object.fromEntries(Object.keys(demo).map(name => [name, settings[name]])),
    ENDPOINTS_TO_AGREE: { ...Object.fromEntries(yetToCome), ...settings.ENDPOINTS_TO_AGREE },
  });
  const filled = built.replace(BASE, base => settings[base.slice(1, -1)]);
  const target = path.resolve(__dirname, '../.cache', `settings-${path.basename(file)}`);
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, filled);
  return target;
}

module.exports = { demo, faultsOf, installation };
