import { Resvg } from '@resvg/resvg-js';
import { join } from 'node:path';

import type { TextBlock } from '@/features/quality/labels/types';

const font = join(__dirname, '../../app/assets/fonts/BeVietnamPro-Bold.ttf');

const sample = [
  'LUMO OUTDOOR',
  'SIZE M',
  '100% POLYESTER',
  'MACHINE WASH COLD, DO NOT BLEACH',
  'MADE IN VIETNAM',
  'RN 118204',
];
const replaced = (text: string, other: string) => sample.map(line => line.replace(text, other));

/** Texts on the demo's faulty labels, by a part of the photo's file name. */
const labels: Record<string, string[]> = {
  'sai-mot-chu': replaced('BLEACH', 'BLEECH'),
  'sai-co': replaced('SIZE M', 'SIZE L'),
  'thieu-dong': sample.filter(line => !line.startsWith('RN')),
};

/** Returns the texts on a photo. Camera photos have no meaningful names, so the file size decides. */
export const linesOn = ({ name, size }: File): string[] => {
  const known = Object.keys(labels).find(part => name.includes(part));
  if (known) return labels[known];
  return /^(mau|mac)/.test(name)
    ? sample
    : [sample, labels['sai-mot-chu'], sample, labels['sai-co']][size % 4];
};

/** Positions of the lines on a label of this size. */
const blocksOf = (lines: string[], width: number, height: number): TextBlock[] =>
  lines.map((text, index) => ({
    text,
    rect: {
      left: Math.round(width * 0.08),
      top: Math.round(height * (0.08 + 0.15 * index)),
      width: Math.round(width * Math.min(0.84, 0.042 * text.length + 0.04)),
      height: Math.round(height * 0.09),
    },
  }));

export const recognized = (lines: string[], width: number, height: number) => ({
  blocks: [
    { text: lines.join('\n'), rect: { left: 0, top: 0, width, height } },
    ...blocksOf(lines, width, height),
  ],
});

/** Draws a photo of a label, for testing without a real one. */
export function labelPicture(name: string): Buffer {
  const [width, height] = [900, 700];
  const lines = linesOn({ name, size: 0 } as File);
  const texts = blocksOf(lines, width, height).map(
    ({ text, rect }) =>
      `<text x="${rect.left}" y="${rect.top + rect.height * 0.7}" textLength="${rect.width}"
        lengthAdjust="spacingAndGlyphs" font-size="${rect.height * 0.6}">${text}</text>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect width="100%" height="100%" fill="#f4efe4"/>${texts.join('')}</svg>`;
  return new Resvg(svg, { font: { fontFiles: [font], defaultFontFamily: 'Be Vietnam Pro' } })
    .render()
    .asPng();
}

/** Reads width and height from the frame header of a JPEG. */
export function sizeOf(jpeg: Buffer): [width: number, height: number] {
  let offset = 2;
  while (offset + 9 < jpeg.length) {
    const marker = jpeg[offset + 1];
    if (marker >= 0xc0 && marker <= 0xc3)
      return [jpeg.readUInt16BE(offset + 7), jpeg.readUInt16BE(offset + 5)];
    offset += 2 + jpeg.readUInt16BE(offset + 2);
  }
  return [900, 700];
}
