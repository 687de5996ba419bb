import { Resvg } from '@resvg/resvg-js';
import { encode } from 'jpeg-js';
import { join } from 'node:path';

const fonts = join(__dirname, '../../app/assets/fonts');

/** Colours that the pictures share with the app's theme, and soft ones for their background. */
export const ink = '#0D0631';
export const blue = '#2085ef';
export const orange = '#f58d34';
export const mist = '#e6f2ff';

export const svg = (width: number, height: number, body: string, box = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}">${body}</svg>`;

/** Puts a drawing made for a square of `from` units into a square of `size` at x, y. */
export const place = (drawing: string, x: number, y: number, size: number, from = 32) =>
  `<g transform="translate(${x} ${y}) scale(${size / from})">${drawing}</g>`;

interface TextLook {
  size: number;
  weight?: number;
  fill?: string;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

export const text = (
  words: string,
  x: number,
  y: number,
  { size, weight = 400, fill = ink, anchor = 'middle', spacing = 0 }: TextLook,
) =>
  `<text x="${x}" y="${y}" font-family="Be Vietnam Pro" font-size="${size}" font-weight="${weight}" ` +
  `letter-spacing="${spacing}" text-anchor="${anchor}" fill="${fill}">${words}</text>`;

export const render = (picture: string, background?: string) =>
  new Resvg(picture, {
    background,
    font: {
      fontFiles: ['Regular', 'Medium', 'Bold'].map(face => join(fonts, `BeVietnamPro-${face}.ttf`)),
      loadSystemFonts: false,
      defaultFontFamily: 'Be Vietnam Pro',
    },
  }).render();

export const png = (picture: string) => render(picture).asPng();

/** JPEG has no transparency: transparent areas become white. */
export function jpeg(picture: string) {
  const { width, height, pixels } = render(picture, '#fff');
  return encode({ width, height, data: pixels }, 88).data;
}
