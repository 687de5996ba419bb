import { dialogs } from '@/notices/dialogs';

export type Code =
  | { kind: 'carton' | 'item'; qrcode: string }
  /** As the plate has it: whether there is such a location, only the back end knows. */
  | { kind: 'location'; id_ViTriKho: string };

/** What a label of the accessory warehouse is stuck on, by the mark in its text; the first that fits decides. */
export function readCode(qrcode: string): Code | undefined {
  if (qrcode.includes('carton')) return { kind: 'carton', qrcode };
  if (qrcode.includes('VT-')) return { kind: 'location', id_ViTriKho: qrcode.replace('VT-', '') };
  if (/attachment-/i.test(qrcode)) return { kind: 'item', qrcode };
  return undefined;
}

/** Labels that are being stuck on an item, or issued by, bear the mark as it is printed. */
export const isItemLabel = (qrcode: string) => qrcode.includes('attachment');

export const WRONG_CODE = 'QRCode không hợp lệ';

export const refuseCode = () => dialogs.tell('Lỗi', WRONG_CODE, 'error');
