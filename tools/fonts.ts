/**
 * Writes the app's fonts: Be Vietnam Pro, cut down to what Vietnamese needs.
 *
 *   npx tsx tools/fonts.ts
 */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import subsetFont from 'subset-font';

const source = join(__dirname, '../node_modules/@expo-google-fonts/be-vietnam-pro');
const target = join(__dirname, '../app/assets/fonts');

const faces = {
  Light: '300Light',
  Regular: '400Regular',
  Italic: '400Regular_Italic',
  Medium: '500Medium',
  SemiBold: '600SemiBold',
  Bold: '700Bold',
};

const range = (from: number, to: number) =>
  String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, at) => from + at));

const characters = [
  range(0x20, 0x7e),
  range(0xa0, 0xff),
  'ĂăĐđĨĩŨũƠơƯư',
  range(0x1ea0, 0x1ef9),
  // Names typed on some phones arrive as letter and separate accents.
  '\u0300\u0301\u0302\u0303\u0306\u0309\u031b\u0323',
  '–—‘’“”•…‰‹›₫€™←↑→↓−≈≠≤≥',
].join('');

async function main() {
  mkdirSync(target, { recursive: true });
  for (const [face, name] of Object.entries(faces)) {
    const font = readFileSync(join(source, name, `BeVietnamPro_${name}.ttf`));
    const small = await subsetFont(font, characters, {
      targetFormat: 'sfnt',
      noHinting: true,
      // The names that make the faces one family.
      preserveNameIds: [16, 17],
    });
    writeFileSync(join(target, `BeVietnamPro-${face}.ttf`), small);
  }
  copyFileSync(join(source, 'LICENSE_FONT'), join(target, 'OFL.txt'));
}

void main();
