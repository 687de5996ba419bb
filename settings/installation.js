const { mkdirSync, readFileSync, writeFileSync } = require('fs');
const path = require('path');

const read = file => JSON.parse(readFileSync(file, 'utf8'));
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

/** What of an installation's settings doesn't fit the app, in words for whoever connects it. */
function faultsOf(settings) {
  const missing = Object.keys(demo).filter(name => settings[name] == null && tables[name] !== false);
  const faults = missing.map(name => `${name} is missing`);
  for (const [table, isWhole] of Object.entries(tables)) {
    const given = settings[table] ?? {};
    for (const name of Object.keys(given))
      if (!(name in demo[table])) faults.push(`${table}: nothing is called ${name}`);
    for (const [name, example] of Object.entries(demo[table])) {
      if (given[name] == null) {
        if (isWhole && settings[table]) faults.push(`${table}: ${name} is missing`);
      } else if (table.startsWith('ENDPOINTS') && !fits(given[name], example, isWhole))
        faults.push(
          `${table}: ${name} needs ${placeholders(example) || 'no placeholder'}, not "${given[name]}"`,
        );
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
