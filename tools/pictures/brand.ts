import { blue, ink, orange, svg } from './draw';

interface MarkLook {
  ring?: string;
  stitches?: string;
  needle?: string;
  thread?: string;
  /** Colour of the gap between needle and ring. */
  gap?: string;
}

/** The app's mark, a Q: a ring of stitches with a threaded needle for its tail. Drawn in a square of 100. */
export const mark = ({
  ring = blue,
  stitches = '#fff',
  needle = ink,
  thread = orange,
  gap = '#fff',
}: MarkLook = {}) => `
  <circle cx="45" cy="45" r="34" fill="none" stroke="${ring}" stroke-width="17"/>
  <circle cx="45" cy="45" r="34" fill="none" stroke="${stitches}" stroke-width="3.2" stroke-linecap="round"
    stroke-dasharray="8.2 6.04" transform="rotate(8 45 45)"/>
  <path fill="${needle}" stroke="${gap}" stroke-width="4" paint-order="stroke" fill-rule="evenodd"
    transform="translate(52 52) rotate(45)"
    d="M0-5.2 65 0 0 5.2A5.2 5.2 0 0 1 0-5.2zM.5-2a2 2 0 0 0 0 4l9-1a1 1 0 0 0 0-2z"/>
  <path fill="none" stroke="${thread}" stroke-width="3.4" stroke-linecap="round"
    d="M55 55C44 64 27 55 29 42s19-15 22-5-9 13-11 6"/>`;

export const markAt = (x: number, y: number, size: number, look?: MarkLook) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">${mark(look)}</g>`;

const wordmark = (x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-family="Be Vietnam Pro" font-size="${size}" text-anchor="middle" letter-spacing="-1">` +
  `<tspan font-weight="700" fill="${ink}">QEL</tspan><tspan font-weight="500" fill="${blue}">Office</tspan></text>`;

const logo = `${markAt(209, 2, 178)}${wordmark(300, 276, 94)}`;

export const logoAt = (x: number, y: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${width / 600})">${logo}</g>`;

const onBlue: MarkLook = { ring: '#fff', stitches: blue, needle: ink, thread: '#ffd27a', gap: blue };
const white: MarkLook = { ring: '#fff', stitches: '#fff', needle: '#fff', thread: 'none', gap: 'none' };

export const brand = {
  'app_logo.png': svg(600, 300, logo),
  'app_icon.png': svg(
    1024,
    1024,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="#3c9bff"/><stop offset="1" stop-color="#1873d8"/></linearGradient>
    <rect width="1024" height="1024" fill="url(#g)"/>${markAt(192, 192, 660, onBlue)}`,
  ),
  // Android crops its icon to a shape of its own: only the middle two thirds are always visible.
  'adaptive_icon.png': svg(1024, 1024, markAt(262, 262, 520)),
  // Android uses only the shape and draws it in white.
  'notification_icon.png': svg(96, 96, markAt(4, 4, 92, white)),
};
