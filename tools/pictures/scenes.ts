/*
 * Builds SVG pictures as strings when the module loads and gathers them by file name. The two tall
 * screens are layered in painting order: paper, then cloth, then the logo and any further shapes,
 * so moving a layer earlier can hide it. The smaller pictures are drawn in their own coordinates,
 * which a view box scales where given.
 */
import { logoAt } from './brand';
import { blue, place, svg, text } from './draw';
import { glyph } from './icons';

/** A wave from edge to edge, `y` high at its left end, filled down to the foot of the picture. */
const wave = (width: number, height: number, y: number, swing: number, fill: string) =>
  `<path fill="${fill}" d="M0 ${y}C${width * 0.3} ${y - swing} ${width * 0.6} ${y + swing} ${width} ${y - swing * 0.4}V${height}H0z"/>`;

/**
 * Follows the same curve as `wave` for equal `y` and `swing`, so stitches run parallel to a cloth
 * edge. Round caps add half of `size` to both ends of a dash: at size 6, a 27 dash shows as 33 and
 * the 18 gap as 12.
 */
const seam = (width: number, y: number, swing: number, size: number, colour = '#fff') =>
  `<path fill="none" stroke="${colour}" stroke-width="${size}" stroke-linecap="round" stroke-dasharray="${size * 4.5} ${size * 3}"
    d="M0 ${y}C${width * 0.3} ${y - swing} ${width * 0.6} ${y + swing} ${width} ${y - swing * 0.4}"/>`;

/** Layers of cloth along the foot of a picture. */
const cloth = (width: number, height: number, top: number, swing: number) =>
  wave(width, height, top, swing, '#d6e8ff') +
  wave(width, height, top + swing * 0.9, -swing * 0.8, '#8fc3ff') +
  wave(width, height, top + swing * 1.7, swing * 0.9, blue) +
  seam(width, top + swing * 1.7 + width * 0.03, swing * 0.9, width * 0.005);

/**
 * Must come first in a picture, since its rectangle covers the whole area.
 */
const paper = (width: number, height: number) =>
  `<linearGradient id="paper" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#eaf4ff"/></linearGradient>` +
  `<rect width="${width}" height="${height}" fill="url(#paper)"/>`;

/** The middle stays plain, as the update prompt covers it. */
const splash = svg(1242, 2208, `${paper(1242, 2208)}${cloth(1242, 2208, 1640, 170)}${logoAt(291, 400, 660)}`);

/**
 * Each icon shares its disc's centre: 330 + 420 / 2 = 540 across and 690 + 420 / 2 = 900 down.
 * Move both together.
 */
const maintenance = svg(
  1080,
  2340,
  `${paper(1080, 2340)}${cloth(1080, 2340, 1850, 150)}${logoAt(340, 220, 400)}
  <circle cx="540" cy="900" r="330" fill="#d6e8ff"/>${place(glyph('sewingMachine'), 330, 690, 420)}
  <circle cx="775" cy="1115" r="105" fill="#fff"/>${place(glyph('hammer-and-wrench'), 710, 1050, 130)}
  ${text('Hệ thống đang bảo trì', 540, 1430, { size: 80, weight: 700 })}
  ${text('Máy chủ đang được nâng cấp.', 540, 1530, { size: 46, fill: '#4a5568' })}
  ${text('Vui lòng quay lại sau ít phút.', 540, 1600, { size: 46, fill: '#4a5568' })}`,
);

const bust = (colour: string) =>
  `<circle cx="64" cy="49" r="23" fill="${colour}"/><path fill="${colour}" d="M20 128v-8c0-23 19-38 44-38s44 15 44 38v8z"/>`;

/**
 * The circular clip trims the shoulders, which reach the bottom edge.
 */
const person = svg(
  256,
  256,
  `<clipPath id="round"><circle cx="64" cy="64" r="64"/></clipPath>
  <g clip-path="url(#round)"><rect width="128" height="128" fill="#d6e8ff"/>${bust('#7fa9d8')}</g>`,
  '0 0 128 128',
);

/**
 * Coordinates belong to a 180 by 135 box, the same 4:3 shape as the 480 by 360 output.
 */
const landscape = `
  <circle cx="104" cy="50" r="10" fill="#c3cedb"/>
  <path fill="#c3cedb" d="M34 110 72 58a5 5 0 0 1 8 0l20 27 9-11a5 5 0 0 1 8 0l27 36z"/>`;

/** Placeholder for a missing picture, in cells of any shape. */
const noPicture = svg(480, 360, `<rect width="180" height="135" fill="#eef2f7"/>${landscape}`, '0 0 180 135');

/**
 * Text size is fixed, so longer words can overrun the inner frame.
 */
const stamp = (words: string, colour: string) =>
  svg(
    400,
    200,
    `<g transform="rotate(-8 200 100)"><rect x="20" y="42" width="360" height="116" rx="16" fill="none" stroke="${colour}" stroke-width="9"/>
    <rect x="34" y="56" width="332" height="88" rx="8" fill="none" stroke="${colour}" stroke-width="3"/>
    ${text(words, 200, 121, { size: 58, weight: 700, fill: colour })}</g>`,
  );

export const scenes = {
  'splash_screen.png': splash,
  'update_screen.png': maintenance,
  'user_icon.png': person,
  'empty_image.png': noPicture,
  'sign_approval.png': stamp('ĐÃ DUYỆT', '#0b8f5a'),
};
