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
  // Some phones send typed names with the accents as separate characters.
  '\u0300\u0301\u0302\u0303\u0306\u0309\u031b\u0323',
  '–—‘’“”•…‰‹›₫€™←↑→↓−≈≠≤≥',
].join('');

/** Space above and below the baseline, in thousandths of the font size. */
const ASCENT = 1150;
const DESCENT = 300;

/**
 * Makes the lines high enough for capitals with two accents. iPhones and browsers cut off what exceeds the
 * line, and the font's own lines are too low: "LỖI" became "LÔI".
 */
function widenLines(font: Buffer) {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + 16 * index);
  const table = (name: string) => {
    const entry = tables.find(at => font.toString('latin1', at, at + 4) === name)!;
    return { entry, start: font.readUInt32BE(entry + 8), length: font.readUInt32BE(entry + 12) };
  };
  const sum = (start: number, length: number) => {
    let total = 0;
    for (let at = start; at < start + length; at += 4) total = (total + font.readUInt32BE(at)) >>> 0;
    return total;
  };
  for (const [name, at] of [
    ['hhea', 4],
    ['OS/2', 68],
  ] as const) {
    const { entry, start, length } = table(name);
    font.writeInt16BE(ASCENT, start + at);
    font.writeInt16BE(-DESCENT, start + at + 2);
    font.writeUInt32BE(sum(start, length), entry + 4);
  }
  const adjustment = table('head').start + 8;
  font.writeUInt32BE(0, adjustment);
  font.writeUInt32BE((0xb1b0afba - sum(0, font.length)) >>> 0, adjustment);
}

async function main() {
  mkdirSync(target, { recursive: true });
  for (const [face, name] of Object.entries(faces)) {
    const font = readFileSync(join(source, name, `BeVietnamPro_${name}.ttf`));
    const small = await subsetFont(font, characters, {
      targetFormat: 'sfnt',
      noHinting: true,
      // Font names that group the faces into one family.
      preserveNameIds: [16, 17],
    });
    widenLines(small);
    writeFileSync(join(target, `BeVietnamPro-${face}.ttf`), small);
  }
  copyFileSync(join(source, 'LICENSE_FONT'), join(target, 'OFL.txt'));
}

void main();
