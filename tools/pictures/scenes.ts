import { logoAt, markAt } from './brand';
import { blue, place, svg, text } from './draw';
import { glyph } from './icons';

/** A wave from edge to edge, `y` high at its left end, filled down to the foot of the picture. */
const wave = (width: number, height: number, y: number, swing: number, fill: string) =>
  `<path fill="${fill}" d="M0 ${y}C${width * 0.3} ${y - swing} ${width * 0.6} ${y + swing} ${width} ${y - swing * 0.4}V${height}H0z"/>`;

const seam = (width: number, y: number, swing: number, size: number, colour = '#fff') =>
  `<path fill="none" stroke="${colour}" stroke-width="${size}" stroke-linecap="round" stroke-dasharray="${size * 4.5} ${size * 3}"
    d="M0 ${y}C${width * 0.3} ${y - swing} ${width * 0.6} ${y + swing} ${width} ${y - swing * 0.4}"/>`;

/** Layers of cloth along the foot of a picture. */
const cloth = (width: number, height: number, top: number, swing: number) =>
  wave(width, height, top, swing, '#d6e8ff') +
  wave(width, height, top + swing * 0.9, -swing * 0.8, '#8fc3ff') +
  wave(width, height, top + swing * 1.7, swing * 0.9, blue) +
  seam(width, top + swing * 1.7 + width * 0.03, swing * 0.9, width * 0.005);

const paper = (width: number, height: number) =>
  `<linearGradient id="paper" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#eaf4ff"/></linearGradient>` +
  `<rect width="${width}" height="${height}" fill="url(#paper)"/>`;

/** The middle stays calm: the update prompt is written over it. */
const splash = svg(1242, 2208, `${paper(1242, 2208)}${cloth(1242, 2208, 1640, 170)}${logoAt(291, 400, 660)}`);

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

const banner = (width: number, height: number, from: string, to: string, things: string) =>
  svg(
    width,
    height,
    `<linearGradient id="sky" x2="1" y2="0"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    ${wave(width, height, height * 0.72, height * 0.2, 'rgba(255,255,255,.16)')}
    ${wave(width, height, height * 0.86, -height * 0.16, 'rgba(255,255,255,.2)')}
    ${seam(width, height * 0.9, -height * 0.16, height * 0.008)}${things}`,
  );

const bust = (colour: string) =>
  `<circle cx="64" cy="49" r="23" fill="${colour}"/><path fill="${colour}" d="M20 128v-8c0-23 19-38 44-38s44 15 44 38v8z"/>`;

const person = svg(
  256,
  256,
  `<clipPath id="round"><circle cx="64" cy="64" r="64"/></clipPath>
  <g clip-path="url(#round)"><rect width="128" height="128" fill="#d6e8ff"/>${bust('#7fa9d8')}</g>`,
  '0 0 128 128',
);

const landscape = `
  <circle cx="104" cy="50" r="10" fill="#c3cedb"/>
  <path fill="#c3cedb" d="M34 110 72 58a5 5 0 0 1 8 0l20 27 9-11a5 5 0 0 1 8 0l27 36z"/>`;

/** Stands where a picture should be, in cells of any shape. */
const noPicture = svg(480, 360, `<rect width="180" height="135" fill="#eef2f7"/>${landscape}`, '0 0 180 135');

const nothingHere = svg(
  480,
  360,
  `<ellipse cx="90" cy="120" rx="62" ry="7" fill="#e4eaf1"/>
  <rect x="52" y="18" width="78" height="94" rx="7" fill="#dbe4ee" transform="rotate(7 90 65)"/>
  <rect x="50" y="18" width="78" height="94" rx="7" fill="#fff" stroke="#c3cedb" stroke-width="2.5"/>
  <path stroke="#dbe4ee" stroke-width="5" stroke-linecap="round" d="M63 36h34M63 51h52M63 66h52M63 81h22"/>
  <circle cx="121" cy="88" r="18" fill="#eaf4ff" stroke="#8fb4dd" stroke-width="5"/>
  <path stroke="#8fb4dd" stroke-width="8" stroke-linecap="round" d="m136 103 13 13"/>`,
  '0 0 180 135',
);

const stamp = (words: string, colour: string) =>
  svg(
    400,
    200,
    `<g transform="rotate(-8 200 100)"><rect x="20" y="42" width="360" height="116" rx="16" fill="none" stroke="${colour}" stroke-width="9"/>
    <rect x="34" y="56" width="332" height="88" rx="8" fill="none" stroke="${colour}" stroke-width="3"/>
    ${text(words, 200, 121, { size: 58, weight: 700, fill: colour })}</g>`,
  );

const lum = svg(
  600,
  300,
  `<rect x="60" y="50" width="480" height="200" rx="40" fill="${blue}"/>
  <rect x="78" y="68" width="444" height="164" rx="26" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="20 13" opacity=".7"/>
  ${text('LUM', 300, 195, { size: 130, weight: 700, fill: '#fff', spacing: 6 })}`,
);

const pale = { ring: 'rgba(255,255,255,.25)', gap: 'none', needle: '#fff', thread: '#ffd27a' };

/** A shirt button, shining through. */
const button = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" fill="#fff"><circle r="100" opacity=".14"/>
  <circle r="76" fill="none" stroke="#fff" stroke-width="5" opacity=".5"/>
  ${[45, 135, 225, 315].map(turn => `<circle cx="30" r="11" opacity=".6" transform="rotate(${turn})"/>`).join('')}</g>`;

export const scenes = {
  'splash_screen.png': splash,
  'update_screen.png': maintenance,
  'home_screen.png': svg(750, 1334, `${paper(750, 1334)}${cloth(750, 1334, 1130, 70)}`),
  'header_home_1.png': banner(1125, 420, '#1873d8', '#4aa5ff', markAt(850, 70, 240, pale)),
  'cover_image_hrm.jpg': banner(
    1200,
    480,
    '#5b5bd6',
    '#2085ef',
    button(820, 190, 130) + button(990, 120, 80) + button(1040, 280, 100),
  ),
  'logo_lum.png': lum,
  'user_icon.png': person,
  'empty_image.png': noPicture,
  'image_nocontent.png': nothingHere,
  'sign_approval.png': stamp('ĐÃ DUYỆT', '#0b8f5a'),
  'sign_rejected.png': stamp('TỪ CHỐI', '#E50000'),
};
