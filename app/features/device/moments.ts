import { type DateLike, formatDate } from '@/utils/dates';

/** Formats the time at which something was done; undefined if it isn't done yet. */
const written = (format: string) => (time: DateLike) => (time ? formatDate(time, format) : undefined);

export const dayOf = written('DD/MM/YYYY');
export const momentOf = written('HH:mm DD/MM/YYYY');
