/** Phones need no other cell than the platform's. */
export const SectionCell = undefined;
