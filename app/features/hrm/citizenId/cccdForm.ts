import { readCard } from '@/features/account/updateCccd/card';
import type { PickedFile } from '@/platform/filePicker';

export interface CccdForm {
  soCCCD: string;
  matTruoc?: PickedFile;
  matSau?: PickedFile;
}

const DIGITS = 12;

/** What is missing, in one text. Whether a shorter number is right the back end decides. */
export function validateCccd({ soCCCD, matTruoc, matSau }: CccdForm): string | undefined {
  const missing = [
    !soCCCD.trim() && 'số CCCD, ',
    !matTruoc && 'ảnh mặt trước, ',
    !matSau && 'ảnh mặt sau',
  ].filter(Boolean);
  if (missing.length) return `Thiếu ${missing.join('')}`;
  return soCCCD.length > DIGITS ? `Số CCCD chỉ có ${DIGITS} số` : undefined;
}

/** The number of a scanned card, and what is odd about it. */
export function readNumber(qr: string, soCMT: string | undefined): { soCCCD?: string; warning?: string } {
  const card = readCard(qr);
  if (!card) return { warning: 'Không thành công, xin hãy quét lại, hãy thử bật đèn flash khi quét' };
  return {
    soCCCD: card.cccd,
    warning:
      card.cmnd === soCMT ? undefined : 'Số CMT cũ của thẻ CCCD này khác với số CMT lưu trên hồ sơ QEL',
  };
}
