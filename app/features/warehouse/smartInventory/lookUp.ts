import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { likeSample, toldBy } from '@/store/told';

import { bin, deliveredRoll, fabricRoll } from './types';

const cards = { type: 'the_kho_cuon' as const, result: [fabricRoll] };
const lines = { type: 'item_detail' as const, result: [deliveredRoll] };
const plate = { type: 'location' as const, result: { ...bin, id_Kho: 0 } };

/** Response to a scanned code. For an unknown one, `result` is an empty list of stock cards. */
export type CodeReply = typeof cards | typeof lines | typeof plate;

function codeReply(data: unknown): CodeReply {
  const { type } = likeSample({ type: '' }, data);
  if (type === plate.type) return { type, result: likeSample(plate, data).result };
  if (type === lines.type) return { type, result: likeSample(lines, data).result };
  return { type: cards.type, result: type === cards.type ? likeSample(cards, data).result : [] };
}

export const lookUpAt = (address: string) => (query: { qr_Code: string }) =>
  toldBy(codeReply, request(address, 'get', query));

export const scanQRCode = lookUpAt(`${Endpoints.SMART_INVENTORY}scan-qr-code`);
