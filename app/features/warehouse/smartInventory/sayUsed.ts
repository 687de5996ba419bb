import { AppGlobals } from '@/notices/AppGlobals';

/** Tells the user that a scanned label is stuck on something already. */
export const sayUsed = (on = 'rồi') =>
  AppGlobals.showToast({ type: 'info', text1: `Nhãn này đã dán ${on}, hãy quét nhãn khác` });
