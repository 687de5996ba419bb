import type * as app from '@/features/warehouse/productInventory/diagram/requests';
import type { LocationMoveRequest, TrucQuanItem } from '@/features/warehouse/productInventory/diagram/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branches } from '../../company';
import { Refusal } from '../../http';
import { matchesSearch, part } from '../../records';
import { colourAndSize, goodsIn, type Location } from './goods';
import { branchOf, left, locationsOf, piecesLeft, type Shelved, stockOf } from './stock';

const distinct = (texts: string[]) => [...new Set(texts)];

const cell = (location: Location, held: Shelved[]): TrucQuanItem => {
  const here = held.filter(shelved => shelved.location === location);
  const soLuong_SanPham = piecesLeft(here);
  return {
    id_ViTriKho: location.id,
    ma_ViTriKho: location.maViTri,
    day: location.day,
    maHang: distinct(here.map(({ goods }) => goods.order.maHang)).join(),
    po_No: distinct(here.map(({ goods }) => goods.order.po_No)).join(', '),
    soLuong_SanPham,
    phanTram: Math.round((soLuong_SanPham / location.sucChua) * 100),
  };
};

export const diagram: Area = accounts => {
  const stock = stockOf(accounts);

  const move = (id: string, { listMauCo, listCarton, id_ViTriKho_New }: LocationMoveRequest) => {
    const location = stock.locations.find(id);
    const lines = [...listMauCo, ...listCarton].map(line => ({
      goods: goodsIn(stock.orders.find(line.id_ThongTinPO), line),
      location,
      soLuong: Number(line.soLuong_Chuyen),
    }));
    if (!lines.length) throw new Refusal(400, 'VT_400', 'Chưa nhập số lượng chuyển');
    stock.move(lines, stock.locations.find(id_ViTriKho_New));
    return { code: 200, message: 'Chuyển vị trí thành công' };
  };

  return {
    routes: {
      'GET /zund/api/product-inventory/diagram': (
        { query },
        user,
      ): ReplyTo<typeof app.getListProductDiagram> => {
        const maCN = branchOf(query.maCN, user);
        const held = stock.shelved(maCN);
        return {
          listChiNhanh: branches,
          result: locationsOf(maCN)
            .map(location => cell(location, held))
            .filter(({ ma_ViTriKho, maHang, po_No }) =>
              matchesSearch(query.search, ma_ViTriKho, maHang, po_No),
            ),
        };
      },
      'GET /zund/api/product-inventory/diagram/:id': ({
        params,
      }): ReplyTo<typeof app.getProductDiagramDetail> => {
        const location = stock.locations.find(params.id);
        const here = stock
          .shelved(location.maChiNhanh)
          .filter(held => held.location === location)
          .sort((a, b) => a.goods.id - b.goods.id);
        const rows = here.map(held => ({
          id_ThongTinPO: held.goods.order.id,
          po_No: held.goods.order.po_No,
          held,
        }));
        return {
          result: cell(location, here),
          listViTri: locationsOf(location.maChiNhanh).map(held => part(held, 'id', 'maViTri', 'maChiNhanh')),
          listTrucQuan_MauCo: rows
            .filter(({ held }) => held.goods.order.hangTreo)
            .map(({ held, ...row }) => ({
              ...row,
              ...colourAndSize(held.goods),
              soLuong_SanPham: left(held),
            })),
          listTrucQuan_Carton: rows
            .filter(({ held }) => !held.goods.order.hangTreo)
            .map(({ held, ...row }) => ({ ...row, mauCo: held.goods.mauCo, soLuong_ConLai: left(held) })),
        };
      },
      'PUT /zund/api/product-inventory/diagram/:id': withRight('importProduct', ({ params, body }) =>
        move(params.id, body),
      ),
    },
  };
};
