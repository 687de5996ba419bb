export const PREFIX = 'app/features/quality/';

/** Date format in requests for reports. */
export const DAY = 'DD/MM/YYYY';

/** How a line's garments are checked: while they are sewn, or when they come off the line. */
export const IN_LINE = 0;
export const END_LINE = 1;

export const kinds = [
  { id: IN_LINE, name: 'Inline' },
  { id: END_LINE, name: 'Endline' },
];
