import type * as app from '@/features/warehouse/smartInventory/lookUp';

import type { Area, ReplyTo } from '../../area';
import { part } from '../../records';
import { lineTold, rollTold, stockOf } from './stock';

/** Look-up of scanned codes: labels of rolls, stickers of deliveries, and plates of locations. */
export const lookUp: Area = accounts => {
  const stock = stockOf(accounts);
  return {
    routes: {
      'GET /zund/api/smart-inventory/scan-qr-code': ({ query }): ReplyTo<typeof app.scanQRCode> => {
        const { rolls, lines, location } = stock.scan(query.qr_Code);
        if (location)
          return { type: 'location', result: part(location, 'id_ViTriKho', 'ma_ViTriKho', 'id_Kho') };
        // A delivered roll that is in stock has two records with the same label: the stock card counts.
        if (rolls.length || !lines.length)
          return { type: 'the_kho_cuon', result: rolls.map(roll => rollTold(roll)) };
        return { type: 'item_detail', result: lines.map(lineTold) };
      },
    },
  };
};
