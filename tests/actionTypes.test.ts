import { readdirSync, readFileSync } from 'node:fs';

/** Returns the action creators that a file exports. */
const creatorsIn = (file: string) =>
  Object.values<object>(require(`../app/features/${file}`)).filter(
    (exported): exported is { type: string } => typeof exported === 'function' && 'type' in exported,
  );

test('no two actions have the same type, as one would run the worker of the other', () => {
  const files = readdirSync('app/features', { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .filter(file => /\b(actions|pages|requests)Of\(/.test(readFileSync(`app/features/${file}`, 'utf8')));
  const types = [...new Set(files.flatMap(creatorsIn))].map(({ type }) => type);
  expect(types.length).toBeGreaterThan(0);
  expect(types.filter((type, at) => types.indexOf(type) < at)).toEqual([]);
  // The first run after a change of the build has to compile all these files.
}, 300_000);
