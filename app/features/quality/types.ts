export const PREFIX = 'app/features/quality/';

/** How a line's garments are checked: while they are sewn, or when they come off the line. */
export const IN_LINE = 0;
export const END_LINE = 1;
