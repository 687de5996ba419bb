/**
 * Draws the pictures that ship with the app.
 *
 *   npx tsx tools/pictures.ts
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { brand } from './pictures/brand';
import { jpeg, png } from './pictures/draw';
import { icons } from './pictures/icons';
import { loader } from './pictures/loader';
import { reactions } from './pictures/reactions';
import { scenes } from './pictures/scenes';
import { shades } from './pictures/shades';

/** Pictures by their folder in `app/`. The folders aren't created here: if one is missing, it has moved. */
const folders: Record<string, Record<string, string>> = {
  'assets/images': { ...brand, ...icons, ...scenes },
  'components/reactions/images': reactions,
  'components/video': shades,
};

const save = (folder: string, name: string, content: Uint8Array) =>
  writeFileSync(join(__dirname, '../app', folder, name), content);

for (const [folder, pictures] of Object.entries(folders))
  for (const [name, picture] of Object.entries(pictures))
    save(folder, name, name.endsWith('.jpg') ? jpeg(picture) : png(picture));
save('assets/images', 'loader.gif', loader());
