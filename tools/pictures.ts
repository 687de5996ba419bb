/**
 * Draws the pictures that ship with the app.
 *
 *   npx tsx tools/pictures.ts
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { brand } from './pictures/brand';
import { jpeg, png } from './pictures/draw';
import { icons } from './pictures/icons';
import { loader } from './pictures/loader';
import { reactions } from './pictures/reactions';
import { scenes } from './pictures/scenes';
import { shades } from './pictures/shades';

function save(name: string, content: Uint8Array, folder = 'assets/images') {
  const file = join(__dirname, '../app', folder, name);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

for (const [name, picture] of Object.entries({ ...brand, ...icons, ...scenes, ...shades })) {
  save(name, name.endsWith('.jpg') ? jpeg(picture) : png(picture));
}
save('loader.gif', loader());
for (const [name, picture] of Object.entries(reactions)) {
  save(name, png(picture), 'components/reactions/images');
}
