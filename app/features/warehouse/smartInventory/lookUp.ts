/*
 * Looks up a scanned code and turns the reply into one of three typed results: stock cards,
 * delivered rolls or a location.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { coerceTo, mapResponse } from '@/services/response/responseAs';

import { bin, deliveredRoll, fabricRoll } from './types';

/**
 * These samples serve twice: as shapes for `coerceTo` and as the source of the `CodeReply` type.
 */
const cards = { type: 'the_kho_cuon' as const, result: [fabricRoll] };
const lines = { type: 'item_detail' as const, result: [deliveredRoll] };
const plate = { type: 'location' as const, result: { ...bin, id_Kho: 0 } };

/** Response to a scanned code. For an unknown one, `result` is an empty list of stock cards. */
export type CodeReply = typeof cards | typeof lines | typeof plate;

/**
 * Reads `type` first, as it decides which shape fits `result`. A reply of another type becomes
 * stock cards with an empty list, whatever its data holds.
 */
function codeReply(data: unknown): CodeReply {
  const { type } = coerceTo({ type: '' }, data);
  if (type === plate.type) return { type, result: coerceTo(plate, data).result };
  if (type === lines.type) return { type, result: coerceTo(lines, data).result };
  return { type: cards.type, result: type === cards.type ? coerceTo(cards, data).result : [] };
}

export const lookUpAt = (address: string) => (query: { qr_Code: string }) =>
  mapResponse(codeReply, request(address, 'get', query));

export const scanQRCode = lookUpAt(`${Endpoints.SMART_INVENTORY}scan-qr-code`);
