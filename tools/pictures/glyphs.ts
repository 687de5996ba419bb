/** Glyphs the icon set doesn't have, drawn for its square of 32 units and in its colours. */

export const sewingMachine = `
  <path fill="#f3ad61" d="M18 2.5h6v1h-6zm0 4h6v1h-6z"/>
  <path fill="#ff822d" d="M18.7 3.5h4.6v3h-4.6z"/>
  <path fill="none" stroke="#ff822d" stroke-width=".6" d="M18.7 5C14 3 11 4 7.3 7.5"/>
  <path fill="#5092ff" d="M2 10.5A3.5 3.5 0 0 1 5.5 7H25a3.5 3.5 0 0 1 3.5 3.5V25H20V15.5h-8.5V17a1.5 1.5 0 0 1-1.5 1.5H4.5A2.5 2.5 0 0 1 2 16z"/>
  <path fill="#83b4ff" d="M5 9h14v1.5H5z"/>
  <circle cx="24.2" cy="11.7" r="2" fill="#fff"/>
  <path fill="#3f5fff" d="M28.5 9.5h1a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-1z"/>
  <path fill="#9b9b9b" d="M6.7 18.5h1.3V25H6.7z"/>
  <path fill="#636363" d="M4.7 22.7h5.3V24H4.7z"/>
  <path fill="#f8669d" d="M1.5 24H15l2 2H1.5z"/>
  <path fill="#3f5fff" d="M1.5 25.2h27.5a1.5 1.5 0 0 1 1.5 1.5v1.3a1.5 1.5 0 0 1-1.5 1.5H3A1.5 1.5 0 0 1 1.5 28z"/>`;

/**
 * Later shapes cover earlier ones: the hanging sheet starts at 14 and the roll reaches down to 15,
 * which hides the seam. The end of the roll is an ellipse around 9.5 with a radius of 5.5, exactly
 * as high as the roll, from 4 to 15.
 */
export const fabricRoll = `
  <path fill="#0084ce" d="M8 14h20v12.5c-2.5 2-4 2-6.5.5s-4.5-1.5-7 0-4 1.5-6.5-.5z"/>
  <path fill="none" stroke="#c5eaff" stroke-width=".9" stroke-dasharray="2 1.3" d="M8.5 24c2.5 2 3.7 1.8 6 .5s4.6-1.5 7 0 4 1.5 6-.5"/>
  <path fill="#00a6ed" d="M8 4h19a3 5.5 0 0 1 3 5.5A3 5.5 0 0 1 27 15H8z"/>
  <path fill="#5ccbff" d="M9 5.8h18v1.3H9z"/>
  <ellipse cx="8" cy="9.5" rx="4.5" ry="5.5" fill="#c5eaff"/>
  <ellipse cx="8" cy="9.5" rx="3.2" ry="4" fill="none" stroke="#00a6ed" stroke-width=".8"/>
  <ellipse cx="8" cy="9.5" rx="1.7" ry="2.2" fill="#f3ad61"/>`;

/**
 * The brown husk comes last, as it has to cover both the top of the stem and the lower edge of the
 * white circles.
 */
export const cottonBoll = `
  <path fill="#7d4533" d="M15 22h2v8h-2z"/>
  <path fill="#44911b" d="M16 28c1-4 5-5.5 9-4.5-1 4-5 6-9 4.5"/>
  <g fill="#fff" stroke="#c9d6e6" stroke-width=".7">
    <circle cx="9.5" cy="15" r="6"/><circle cx="22.5" cy="15" r="6"/><circle cx="16" cy="9" r="6.5"/>
    <circle cx="16" cy="17.5" r="6"/>
  </g>
  <path fill="#a56953" d="M5 17.5c3 .5 6 2 7.5 4.5 1-1.5 2-2.5 3.5-4 1.5 1.5 2.5 2.5 3.5 4 1.5-2.5 4.5-4 7.5-4.5-1 5-5 8-11 8s-10-3-11-8"/>`;

/**
 * The dark band repeats the curve of the cloth's lower edge, 1.5 units high, so both paths have to
 * change together.
 */
export const flag = `
  <path fill="#f9c23c" d="M6 3h2v27H6z"/><circle cx="7" cy="3" r="1.7" fill="#ffb02e"/>
  <path fill="#f8312f" d="M8 5c4-2 7-1 10 .5s6 1.5 10-.5v13c-4 2-7 2-10 .5S12 16.5 8 18.5z"/>
  <path fill="#ca0b4a" d="M8 16.5c4-2 7-1 10 .5s6 1.5 10-.5V18c-4 2-7 2-10 .5S12 16.5 8 18.5z"/>`;

/**
 * The person in front is painted over the one behind. The outline that separates them has the
 * colour of the `lilac` ground in `icons.ts`, on which this glyph is used, so it looks like a gap;
 * on another ground it would show as a line.
 */
export const people = `
  <circle cx="22" cy="9.5" r="4.5" fill="#a56953"/>
  <path fill="#8d65c5" d="M14 26.5v-4a8 8 0 0 1 16 0v2.5a1.5 1.5 0 0 1-1.5 1.5z"/>
  <circle cx="11.5" cy="11" r="5.5" fill="#ffc83d"/>
  <path fill="#5092ff" stroke="#e3dcff" d="M1.5 27v-1a10 10 0 0 1 20 0v1a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2z"/>`;
