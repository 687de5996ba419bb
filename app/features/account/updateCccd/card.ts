import type { UserRecord } from '@/features/account/auth/types';
import { asText } from '@/utils/common';
import { parseDate } from '@/utils/dates';

import type { CardSide, CccdCheckRequest, CccdScanRecord } from './types';

/** "01021990" as "01/02/1990"; what isn't a day stays as it is. */
export const formatCardDate = (date: string): string =>
  parseDate(date, 'DDMMYYYY')?.format('DD/MM/YYYY') ?? date;

/** The text of a card's QR code; nothing for any other code. */
export function readCard(text: string): CccdScanRecord | undefined {
  const fields = text.split('|');
  if (fields.length < 3) return undefined;
  const [cccd, cmnd, hoTen, ngaySinh = '', gioiTinh = '', diaChi = '', ngayCap = ''] = fields;
  return { cccd, cmnd, hoTen, ngaySinh, gioiTinh, diaChi, ngayCap };
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** What the personnel records are searched by. A card with the user's own name and birthday is the user's. */
export function checkOf(card: CccdScanRecord, { hoDem, ten, ngaySinh, maNS }: UserRecord): CccdCheckRequest {
  const birthday = formatCardDate(card.ngaySinh);
  const hoTen = withoutBlanks(card.hoTen);
  const isOwn = hoTen === withoutBlanks(asText(hoDem) + asText(ten)) && birthday === ngaySinh;
  return {
    cccd: card.cccd,
    cmnd: card.cmnd,
    hoTen,
    ngaySinh: birthday,
    maNS: isOwn ? asText(maNS) : '',
  };
}

const HINT = 'CHÚ Ý CHỈNH LẠI ĐÚNG HƯỚNG ẢNH, VÀ CẮT ẢNH SÁT VIỀN VỚI CCCD để có kết quả tốt nhất';

const frontMarks = ['CĂN CƯỚC CÔNG DÂN', 'Citizen Identity Card', 'Citizen ldentity Card', 'Quốc tịch'];

/** Why a photo isn't that side of the scanned card, by what is written on it. */
export function validateCardPhoto(side: CardSide, recognized: string, cccd: string): string | undefined {
  const text = recognized.normalize('NFC');
  const holdsNumber = text.replace(/\D/g, '').includes(cccd);
  if (side === 'mat_sau')
    return holdsNumber && isBack(text) ? undefined : `Không phải là mặt sau của CCCD vừa scan\n ${HINT}`;
  if (!frontMarks.some(mark => text.includes(mark))) return `KHÔNG PHẢI MẶT TRƯỚC CCCD \n ${HINT}`;
  return holdsNumber ? undefined : 'SỐ CCCD VỪA SCAN KHÔNG KHỚP VỚI SỐ TRONG ẢNH';
}

const isBack = (text: string) =>
  text.includes('IDVNM') || text.includes('Left index') || /personal identification|right index/i.test(text);
