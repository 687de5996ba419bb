/*
 * Lists the warehouses with the locations of a chosen one, and puts rolls at a location. Rolls
 * come either from stock, by their cards, or from a packing list, by their lines. Both routes look
 * up everything first and then call `place` of the shared stock for one roll after the other.
 */
import type * as app from '@/features/warehouse/smartInventory/updateLocation/requests';
import type { CardsMove, ItemsMove } from '@/features/warehouse/smartInventory/updateLocation/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal } from '../../http';
import { part } from '../../records';
import { stockOf, warehouses } from './stock';

export const updateLocation: Area = accounts => {
  const stock = stockOf(accounts);
  return {
    routes: {
      'GET /zund/api/smart-inventory/kho': ({ query }): ReplyTo<typeof app.getListInventory> => ({
        listKho: warehouses,
        listViTri: stock.locations.all
          .filter(({ id_Kho }) => String(id_Kho) === query.id_Kho)
          .map(bin => part(bin, 'id_ViTriKho', 'ma_ViTriKho')),
      }),
      'POST /zund/api/smart-inventory/cap-nhat-vi-tri/the-kho-cuon': withRight(
        'smartInventory',
        ({ body }) => {
          const { id_ViTriKho, listTheKhoCuon } = body as CardsMove;
          // All rolls are looked up before the first one is moved, so an unknown ID in the middle
          // of the list doesn't leave half of them moved.
          const rolls = listTheKhoCuon.map(({ id_TheKhoCuon }) => stock.rolls.find(id_TheKhoCuon));
          // `place` looks up the location before it writes, so an unknown location fails at the
          // first roll with nothing changed.
          for (const roll of rolls) stock.place(roll, id_ViTriKho);
        },
      ),
      'POST /zund/api/smart-inventory/cap-nhat-vi-tri/packing-list': withRight(
        'smartInventory',
        ({ body }) => {
          const { id_ViTriKho, listItemDetail } = body as ItemsMove;
          const lines = listItemDetail.map(({ id_ItemDetail }) => stock.lines.find(id_ItemDetail));
          // A single roll without an inspection report refuses the whole request, again before any
          // roll is placed.
          if (lines.some(({ id_GiamDinhNPL }) => id_GiamDinhNPL === null)) {
            throw new Refusal(409, 'GD_409', 'Cây vải chưa được giám định');
          }
          // The first placement gives a delivered roll its stock card. Placing it again finds that
          // card by `id_ItemDetail` and moves it, so the stock doesn't gain a second one.
          for (const line of lines) stock.place(line, id_ViTriKho);
        },
      ),
    },
  };
};
