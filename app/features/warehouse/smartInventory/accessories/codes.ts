import { dialogs } from '@/notices/dialogs';

export type Code =
  | { kind: 'carton' | 'item'; qrcode: string }
  /** ID as the plate has it. Only the back end knows whether the location exists. */
  | { kind: 'location'; id_ViTriKho: string };

/** Tells from the text of a label what it is stuck on; the first match counts. */
export function readCode(qrcode: string): Code | undefined {
  if (qrcode.includes('carton')) return { kind: 'carton', qrcode };
  if (qrcode.includes('VT-')) return { kind: 'location', id_ViTriKho: qrcode.replace('VT-', '') };
  if (/attachment-/i.test(qrcode)) return { kind: 'item', qrcode };
  return undefined;
}

/** Whether this is the label of an item. Stricter than `readCode`: upper case isn't accepted. */
export const isItemLabel = (qrcode: string) => qrcode.includes('attachment');

export const WRONG_CODE = 'QRCode không hợp lệ';

export const showWrongCode = () => dialogs.tell('Lỗi', WRONG_CODE, 'error');
