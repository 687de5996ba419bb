/*
 * Serves the storage locations of a warehouse with what lies on them and how full they are, plus
 * the detail of one location and of one roll's stock card. The routes work on one shared stock
 * object: rollsOn picks the rolls of a location, and cell and shareOf turn them into the figures
 * shown. The PUT route gives a card a new QR code once a scan shows that nothing else uses it.
 */
import type * as app from '@/features/warehouse/smartInventory/diagram/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal } from '../../http';
import { matchesSearch, part } from '../../records';
import { cardTold, type Location, type Roll, rollTold, stockOf, warehouses } from './stock';

const texts = (rolls: Roll[], textOf: (roll: Roll) => string) => [...new Set(rolls.map(textOf))].join(', ');

/**
 * A percentage with one decimal: 7 rolls where sucChua is 40 give 0.175, then 175, then 17.5. It
 * isn't capped, so more rolls than sucChua give over 100.
 */
const shareOf = ({ sucChua }: Location, rolls: Roll[]) => Math.round((rolls.length / sucChua) * 1000) / 10;

/** The locations of a warehouse, what lies on each, and the stock cards of rolls. */
export const diagram: Area = accounts => {
  const stock = stockOf(accounts);

  const rollsOn = (bin: Location) =>
    stock.inStock().filter(({ id_ViTriKho }) => id_ViTriKho === bin.id_ViTriKho);

  // Joins the distinct texts of the rolls, so two rolls of one customer show the name once. An
  // empty location gets empty texts, zeros and no ngay_NhapKho.
  const cell = (bin: Location, rolls = rollsOn(bin)) => ({
    id_ViTriKho: bin.id_ViTriKho,
    day: bin.day,
    ngan: bin.ngan,
    tenKhachHang: texts(rolls, roll => roll.tenKhachHang),
    maHang: texts(rolls, roll => roll.maHang),
    tenChungLoaiVatTu: texts(rolls, roll => roll.tenChungLoaiVatTu),
    tenMau_VatTu: texts(rolls, roll => roll.tenMau_VatTu),
    soCuon: rolls.length,
    soLuong: rolls.reduce((sum, roll) => sum + roll.soLuong_Ton, 0),
    phanTram: shareOf(bin, rolls),
    ngay_NhapKho: rolls.map(roll => roll.ngay_NhapKho!).sort()[0],
  });

  return {
    routes: {
      'GET /zund/api/smart-inventory/truc-quan': ({ query }): ReplyTo<typeof app.getInventoryDiagram> => {
        // The arrow around cell is needed: map would otherwise pass the index as the rolls. The
        // search runs on finished cells, so it also finds texts joined from several rolls.
        return {
          listKho: warehouses,
          result: stock.locations.all
            .filter(bin => String(bin.id_Kho) === query.id_Kho)
            .map(bin => cell(bin))
            .filter(({ ngan, tenKhachHang, maHang, tenChungLoaiVatTu, tenMau_VatTu }) =>
              matchesSearch(query.search, ngan, tenKhachHang, maHang, tenChungLoaiVatTu, tenMau_VatTu),
            ),
        };
      },
      'GET /zund/api/smart-inventory/truc-quan/:id': ({
        params,
      }): ReplyTo<typeof app.getInventoryDiagramDetail> => {
        const bin = stock.locations.find(params.id);
        const rolls = rollsOn(bin);
        return {
          result: { ...part(bin, 'id_ViTriKho', 'ma_ViTriKho'), phanTram: shareOf(bin, rolls) },
          listTheKhoCuon: rolls.map(roll => rollTold(roll)),
        };
      },
      'GET /zund/api/smart-inventory/the-kho-cuon/:id': ({
        params,
      }): ReplyTo<typeof app.getTheKhoCuonDetail> => {
        const card = stock.rolls.find(params.id);
        return {
          result: cardTold(card),
          // Other rolls of the same material and lot.
          listTheKhoCuon_TruyVet: stock.rolls.all
            .filter(other => other !== card && other.id_NPL === card.id_NPL && other.lot_No === card.lot_No)
            .map(other => rollTold(other)),
        };
      },
      'PUT /zund/api/smart-inventory/the-kho-cuon/:id': withRight('smartInventory', ({ params, body }) => {
        const card = stock.rolls.find(params.id);
        const { rolls, lines, location } = stock.scan(body.qr_Code);
        if (!body.qr_Code) throw new Refusal(400, 'QR_400', 'Mã QR trống');
        // The card itself may match, so saving its present code again is accepted.
        if (location || [...rolls, ...lines].some(other => other !== card)) {
          throw new Refusal(409, 'QR_409', 'Mã QR đã được sử dụng');
        }
        card.qr_Code = body.qr_Code;
      }),
    },
  };
};
