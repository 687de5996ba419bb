/*
 * Composes the icons as SVG text, by the path of the file that each is saved to. `icon` and
 * `lettered` draw on a full circle, `glyph` supplies the drawings and `place` scales them from
 * their square of 32 units. `tools/pictures.ts` turns the result into image files and picks JPEG
 * or PNG by the ending of the name. All of this text is built on import, so a misspelt glyph name
 * stops the program before it writes a picture.
 */
import { ink, place, svg, text } from './draw';
import * as own from './glyphs';

/**
 * Describes just the part of the icon set that is read here: `body` is the markup inside the `svg`
 * element, without the element itself, so it can be nested in another drawing.
 */
const set: {
  icons: Record<string, { body: string }>;
} = require('@iconify-json/fluent-emoji-flat/icons.json');

/** Returns a glyph by its name, from `glyphs.ts` or from the icon set. */
export function glyph(name: string) {
  // A glyph of our own wins over one of the same name in the set. Names are those of the exports,
  // such as `fabricRoll`, while the set writes its names with hyphens, such as `test-tube`.
  const body = name in own ? own[name as keyof typeof own] : set.icons[name]?.body;
  if (!body) throw new Error(`Neither glyphs.ts nor @iconify-json/fluent-emoji-flat has "${name}"`);
  return body;
}

/**
 * The badge's circle is filled with the same colour as the ground, so it cuts a gap into the main
 * glyph and keeps the two apart.
 */
const grounds = {
  sky: '#d6e8ff',
  mint: '#cdf1e4',
  sun: '#ffecb8',
  rose: '#ffdbe2',
  lilac: '#e3dcff',
  leaf: '#dcf2c8',
  steel: '#dbe4ee',
};
/**
 * Taken from the keys, so a wrong ground fails to compile, whereas a wrong glyph name only shows
 * when the code runs.
 */
type Ground = keyof typeof grounds;

/**
 * The positions below are worked out for 192 and don't follow a change of this number. The circle
 * is centred at 96, the glyph of 120 leaves 36 on each side, and the badge of 50 placed at 109 is
 * centred at 134, like the circle behind it.
 */
const side = 192;

/** A function's icon: its glyph on a soft circle, since the home tiles cut their pictures round. */
const icon = (ground: Ground, name: string, badge?: string) =>
  svg(
    side,
    side,
    `<circle cx="96" cy="96" r="96" fill="${grounds[ground]}"/>${place(glyph(name), 36, 36, 120)}` +
      (badge
        ? `<circle cx="134" cy="134" r="31" fill="${grounds[ground]}"/>${place(glyph(badge), 109, 109, 50)}`
        : ''),
  );

/**
 * The dashes close evenly: a circle with a radius of 82 is about 515.2 long, and 24 dashes of 13
 * with gaps of 8.47 take 515.3. Another radius needs other dashes, or the last one is cut. The 118
 * is the baseline of the letters, not their middle, so it lies below the centre at 96. The letters
 * go into the markup as they are, so a character such as `&` would have to be escaped.
 */
const lettered = (colour: string, letters: string) =>
  svg(
    side,
    side,
    `<circle cx="96" cy="96" r="96" fill="${colour}"/>` +
      `<circle cx="96" cy="96" r="82" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="13 8.47" opacity=".7"/>` +
      text(letters, 96, 118, { size: 60, weight: 700, fill: '#fff' }),
  );

/** Icon of the button that shows or hides a password. */
const eye = (pupilAndMore: string) =>
  svg(
    100,
    80,
    `<g fill="none" stroke="${ink}" stroke-width="1.5" stroke-linecap="round">` +
      '<path d="M2 10 C6 4 9.5 2.5 12.5 2.5 S19 4 23 10 C19 16 15.5 17.5 12.5 17.5 S6 16 2 10 Z"/>' +
      `<path d="M12.5 6.5 a3.5 3.5 0 1 0 0.01 0 Z${pupilAndMore}"/></g>`,
    '0 0 25 20',
  );

/** The function icons, by file name. */
export const icons: Record<string, string> = {
  'icon/eye.png': eye(''),
  'icon/eye_slash.png': eye(' M4 18.5 L21 1.5'),
  'icon/icon_document.png': icon('sky', 'page-facing-up'),
  'icon/icon_news.png': icon('steel', 'newspaper'),
  'icon/icon_calendar.png': icon('rose', 'tear-off-calendar'),
  'icon/icon_chat.png': icon('mint', 'speech-balloon'),
  'icon/icon_report.png': icon('mint', 'bar-chart'),
  'icon/icon_quality.png': icon('lilac', 't-shirt', 'check-mark-button'),
  'icon/icon_lab.png': icon('sky', 'test-tube'),
  'icon/icon_device.png': icon('sky', 'sewingMachine'),
  'icon/icon_truck.png': icon('leaf', 'delivery-truck'),
  'icon/icon_idea.png': icon('sky', 'light-bulb'),
  'icon/icon_golden_idea.png': icon('sun', '1st-place-medal'),
  'icon/icon_salary.png': icon('leaf', 'money-bag'),
  'icon/icon_dictionary.png': icon('sun', 'books'),
  'icon/icon_approval.png': icon('mint', 'clipboard', 'check-mark-button'),
  'icon/icon_cutting.png': icon('sun', 'scissors'),
  'icon/icon_hrm.png': icon('lilac', 'people'),
  'icon/icon_referral.png': icon('sun', 'handshake'),
  'icon/icon_cccd.png': icon('sky', 'identification-card'),
  'icon/icon_survey.png': icon('sky', 'ballot-box-with-ballot'),
  'icon/icon_emp_grading.png': icon('lilac', 'trophy'),
  'icon/icon_kpi.png': icon('rose', 'hundred-points'),
  'icon/icon_taskManager.jpg': icon('mint', 'spiral-notepad', 'check-mark-button'),
  'icon/icon_labor_protection.png': icon('sky', 'rescue-workers-helmet'),
  'icon/icon_smart_guard.png': icon('sun', 'police-officer'),
  'icon/icon_evaluate.png': icon('lilac', 'star'),
  'icon/icon_traffic_light.png': icon('leaf', 'vertical-traffic-light'),
  'icon/icon_meal.png': icon('rose', 'steaming-bowl'),
  'icon/icon_product.png': icon('sun', 'dress'),
  'icon/icon_epay.png': icon('mint', 'credit-card'),
  'icon/icon_timekeeping.png': icon('sun', 'alarm-clock'),
  'icon/icon_gate.png': icon('steel', 'door'),
  'icon/icon_gate_report.png': icon('steel', 'door', 'bar-chart'),
  'icon/checkin.png': icon('leaf', 'round-pushpin'),
  'icon/icon_inventory.png': icon('mint', 'package'),
  'icon/customer_follow.png': icon('sky', 'waving-hand'),
  'icon/icon_gemba.png': icon('leaf', 'footprints'),
  'icon/money-box.png': icon('sky', 'pig', 'coin'),
  'icon/icon_hi_tech.png': icon('lilac', 'robot'),
  'icon/icon_lum.png': lettered('#2085ef', 'LUM'),
  'icon/icon_vex.png': lettered('#00AC7B', 'VEX'),
  'icon/icon_co_dang.jpg': icon('sun', 'flag'),
  'icon/y_kien_nguoi_lao_dong.png': icon('rose', 'megaphone'),
  'inventory/kho_phu_lieu.png': icon('sun', 'thread'),
  'inventory/kho_nguyen_lieu.png': icon('rose', 'fabricRoll'),
  'inventory/kho_thanh_pham.png': icon('mint', 't-shirt'),
  'inventory/truc_quan_phong_say.png': icon('sky', 'thermometer'),
  'inventory/cottonwool.png': icon('leaf', 'cottonBoll'),
  'inventory/cai_dat.png': icon('steel', 'gear'),
  'icon_reward.png': icon('rose', 'wrapped-gift'),
  'openCamera.png': icon('sun', 'camera'),
  'icon_warning.png': svg(side, side, place(glyph('warning'), 0, 0, side)),
};
