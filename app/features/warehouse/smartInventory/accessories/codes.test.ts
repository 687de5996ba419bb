/*
 * Pins down the order in which `readCode` tests a label, and its treatment of upper and lower
 * case.
 */
import { readCode } from './codes';

// The second label contains all three marks and counts as a carton; `VT-VT-1` loses only its first
// `VT-`.
test.each([
  ['QEL-carton-12', { kind: 'carton', qrcode: 'QEL-carton-12' }],
  ['carton VT-3 attachment-4', { kind: 'carton', qrcode: 'carton VT-3 attachment-4' }],
  ['ABVT-15', { kind: 'location', id_ViTriKho: 'AB15' }],
  ['VT-VT-1', { kind: 'location', id_ViTriKho: 'VT-1' }],
  ['VT-7 attachment-4', { kind: 'location', id_ViTriKho: '7 attachment-4' }],
  ['ATTACHMENT-9', { kind: 'item', qrcode: 'ATTACHMENT-9' }],
  ['CARTON-1', undefined],
  ['vt-1', undefined],
  ['', undefined],
])('the label "%s"', (text, code) => {
  expect(readCode(text)).toEqual(code);
});
