import { readCard } from '@/features/account/updateCccd/card';
import { parseDate } from '@/utils/dates';

import type { NewAttendance } from './types';

const FIELDS = 7;

/**
 * Reads a member from the code of an identity card; `undefined` if it is another code or the birthday can't be
 * read.
 */
export function memberOn(text: string): NewAttendance | undefined {
  const card = text.split('|').length === FIELDS ? readCard(text) : undefined;
  const birthday = parseDate(card?.ngaySinh, 'DDMMYYYY');
  return card && birthday && { hoTen: card.hoTen, cccd: card.cccd, ngaySinh: birthday.valueOf() };
}
