import type * as app from '@/features/warehouse/productInventory/exports/requests';
import type { ExportRequest } from '@/features/warehouse/productInventory/exports/types';
import type * as historyOf from '@/features/warehouse/productInventory/history/requests';
import type { XuatKhoTPItem } from '@/features/warehouse/productInventory/history/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branches, leavesIn, storekeeper } from '../../company';
import { day } from '../../demo';
import { Refusal } from '../../http';
import { shipmentsOf } from '../../quality/shipments';
import { matchesSearch, page } from '../../records';
import { colourAndSize, type Goods, goodsOf, type Order } from './goods';
import { branchOf, type Export, left, LoaiXuatKho, type Moved, piecesOf, placesOf, stockOf } from './stock';

const item = ({ order, lines, ...held }: Export): XuatKhoTPItem => ({
  id_XuatKho: held.id_XuatKho,
  ngayXuat: held.ngayXuat,
  maHang: order.maHang,
  po_No: order.po_No,
  ten_LoaiXuatKho: held.ten_LoaiXuatKho,
  id_LoaiXuatKho: held.id_LoaiXuatKho,
  ma_ViTriKho: placesOf(lines),
  soLuong_Carton: order.hangTreo ? undefined : lines.reduce((sum, { soLuong }) => sum + soLuong, 0),
  soLuong_SanPham: piecesOf(lines),
  id_NhapKho: held.id_NhapKho,
});

/** Shipments from the warehouse, each by the packing list of its PO. */
export const exports: Area = accounts => {
  const stock = stockOf(accounts);
  const { released } = shipmentsOf(accounts);

  const shipped = (goods: Goods) =>
    stock.exports.all
      .filter(({ id_LoaiXuatKho }) => id_LoaiXuatKho === LoaiXuatKho.shipped)
      .flatMap(({ lines }) => lines)
      .reduce((sum, line) => sum + (line.goods === goods ? line.soLuong : 0), 0);

  const lineOf = (goods: Goods) => {
    const { keHoach } = goods;
    const done = shipped(goods);
    return { goods, keHoach, done, open: keHoach - done };
  };
  type Line = ReturnType<typeof lineOf>;
  const linesOf = (order: Order) => goodsOf(order).map(lineOf);
  const pieces = (lines: Line[], field: 'keHoach' | 'done') =>
    lines.reduce((sum, line) => sum + line[field] * line.goods.pieces, 0);

  /** New delivery days of POs whose day was changed. */
  const dueDays = new Map<Order, string>();

  const packingList = (order: Order) => {
    const lines = linesOf(order);
    const [soLuongList, soLuongXuat] = [pieces(lines, 'keHoach'), pieces(lines, 'done')];
    const complete = soLuongXuat >= soLuongList;
    return {
      id_ListXuat: order.id_ListXuat,
      maListXuat: `PL-${order.id_ListXuat}`,
      maHang: order.maHang,
      po: order.po_No,
      tenKhachHang: order.tenKhachHang,
      ngayGiaoHang: dueDays.get(order) ?? day(leavesIn(order.po_No)),
      ngayGiaoThucTe: complete ? day(0) : undefined,
      soLuongList,
      soLuongXuat,
      tenTrangThai: complete ? 'Đã xuất đủ' : soLuongXuat ? 'Đang xuất' : 'Chưa xuất',
      tinhTrang: order.hangTreo ? 'Hàng treo' : 'Đóng thùng',
      tenDayDuLap: storekeeper(order.id).hoTen,
      hangTreo: order.hangTreo,
    };
  };

  const orderOf = (id_ListXuat: unknown) => {
    const order = stock.orders.all.find(held => String(held.id_ListXuat) === String(id_ListXuat));
    if (!order) throw new Refusal(404, 'PL_404', 'Không tìm thấy packing list');
    return order;
  };

  /** Goods in stock for a packing list, by location. */
  const shelvedFor = (order: Order, maCN: string) =>
    stock
      .shelved(maCN)
      .filter(({ goods }) => goods.order === order)
      .sort((a, b) => a.goods.id - b.goods.id || a.location.id - b.location.id);

  const ship = (maCN: string, { id_ListXuat, listMauCo, listCarton }: ExportRequest) => {
    const order = orderOf(id_ListXuat);
    const sent = order.hangTreo ? listMauCo : listCarton;
    const lines = shelvedFor(order, maCN).flatMap((held): Omit<Moved, 'id'>[] => {
      const { goods, location } = held;
      const line = sent.find(
        row =>
          row.ma_ViTriKho === location.maViTri &&
          ('id_Carton' in row
            ? row.id_Carton === goods.id
            : row.tenMau_SanPham === colourAndSize(goods).tenMau_SanPham &&
              row.tenCo_SanPham === colourAndSize(goods).tenCo_SanPham),
      );
      const soLuong = Number(line?.soLuong_Xuat ?? 0);
      if (!line || !soLuong) return [];
      // The stock has changed since the app loaded it, maybe by this very request if its response was lost.
      const seen = 'id_Carton' in line ? line.soLuong_Carton_ConLai : line.soLuong_ConLai;
      if (seen !== left(held)) {
        const text = `Vị trí ${location.maViTri} hiện còn ${left(held)}, hãy kiểm tra lại`;
        throw new Refusal(409, 'XK_409', text);
      }
      return [{ goods, location, soLuong }];
    });
    if (!lines.length) throw new Refusal(400, 'XK_400', 'Chưa nhập số lượng xuất');
    const open = released(order.po_No) - pieces(linesOf(order), 'done');
    if (piecesOf(lines) > open) {
      const text = `${order.po_No}: còn ${open} sản phẩm đã đạt kiểm Final để xuất`;
      throw new Refusal(409, 'XK_409', text);
    }
    stock.ship({ maCN, order, lines });
    return { code: 200, message: 'Xuất kho thành công' };
  };

  /** If the goods were moved to another PO, they are removed from that one first. */
  const cancel = (id: string) => {
    const { id_NhapKho } = stock.exports.find(id);
    if (id_NhapKho !== undefined) {
      const received = stock.imports.find(id_NhapKho);
      stock.takeBack(received.lines);
      received.trangThai = 3;
    }
    stock.giveBack(id);
    return { code: 200, message: 'Đã hủy lệnh xuất' };
  };

  return {
    holders: { QEL000203: ['deleteHistoryExport'] },
    routes: {
      'GET /zund/api/product-inventory/list_xuat': ({
        query,
      }): ReplyTo<typeof app.getListPackingListXuat> => {
        const lists = stock.orders.all
          .map(packingList)
          .filter(
            ({ ngayGiaoHang, maListXuat, maHang, po }) =>
              ngayGiaoHang.slice(0, 10) >= query.ngay && matchesSearch(query.search, maListXuat, maHang, po),
          )
          .sort((a, b) => a.ngayGiaoHang.localeCompare(b.ngayGiaoHang));
        return { listChiNhanh: branches, result: page(lists, query, 20) };
      },
      'GET /zund/api/product-inventory/list_xuat/:id': ({
        params,
      }): ReplyTo<typeof app.getPackingListXuatDetail> => {
        const order = orderOf(params.id);
        const { po_No, maHang, hangTreo } = order;
        const lines = linesOf(order);
        return {
          listMauCo: hangTreo
            ? lines.map(({ goods, keHoach, done, open }) => ({
                po_No,
                maHang,
                ...colourAndSize(goods),
                soLuong_KeHoach: keHoach,
                soLuong_DaNhap: done,
                soLuong_ChenhLech: done - keHoach,
                soLuong_ConLai: open,
              }))
            : [],
          listCarton: hangTreo
            ? []
            : lines.map(({ goods: { mauCo, pieces: each }, keHoach, done, open }) => ({
                po_No,
                maHang,
                mauCo,
                soLuong_Carton_KeHoach: keHoach,
                soLuong_SanPham_KeHoach: keHoach * each,
                soLuong_Carton_DaNhap: done,
                soLuong_SanPham_DaNhap: done * each,
                carton_ConLai: open,
                sanPham_ConLai: open * each,
              })),
        };
      },
      'PUT /zund/api/product-inventory/list_xuat/:id': withRight(
        'approvalProduct',
        ({ params, body: { ngayGiaoHang } }) => {
          if (Number.isNaN(Date.parse(ngayGiaoHang)))
            throw new Refusal(400, 'PL_400', 'Ngày giao hàng không đúng');
          dueDays.set(orderOf(params.id), ngayGiaoHang);
          return {};
        },
      ),
      'GET /zund/api/product-inventory/export_create': (
        { query },
        user,
      ): ReplyTo<typeof app.getDataCreateExportProduct> => {
        const order = orderOf(query.id_ListXuat);
        const shelved = shelvedFor(order, branchOf(query.maCN, user));
        return {
          listMauCoXuat: order.hangTreo
            ? shelved.map(held => ({
                ...colourAndSize(held.goods),
                ma_ViTriKho: held.location.maViTri,
                soLuong_DaNhap: held.daNhap,
                soLuong_DaXuat: held.daXuat,
                soLuong_ConLai: left(held),
                soLuong_Xuat: 0,
              }))
            : [],
          listCartonXuat: order.hangTreo
            ? []
            : shelved.map(held => ({
                id_Carton: held.goods.id,
                mauCo: held.goods.mauCo,
                ma_ViTriKho: held.location.maViTri,
                soLuong_Carton_DaNhap: held.daNhap,
                soLuong_SanPham_DaNhap: held.daNhap * held.goods.pieces,
                soLuong_Carton_ConLai: left(held),
                soLuong_Xuat: 0,
              })),
        };
      },
      'POST /zund/api/product-inventory/export_create': withRight('importProduct', ({ body }, user) =>
        ship(branchOf(body.maCN, user), body),
      ),
      'GET /zund/api/product-inventory/xuat_kho': (
        { query },
        user,
      ): ReplyTo<typeof historyOf.getListHistoryExport> => {
        const maCN = branchOf(query.maCN, user);
        const result = stock.exports.page(query, 50, held => [
          held.maCN === maCN,
          matchesSearch(query.search, held.order.maHang, held.order.po_No),
        ]);
        return { listChiNhanh: branches, result: result.map(item) };
      },
      'GET /zund/api/product-inventory/xuat_kho/:id': ({
        params,
      }): ReplyTo<typeof historyOf.getHistoryExportDetail> => {
        const held = stock.exports.find(params.id);
        const { hangTreo } = held.order;
        const rows = held.lines.map(({ id, goods, location, soLuong }) => ({
          id,
          goods,
          soLuong_Xuat: soLuong,
          soLuong_KeHoach: undefined,
          location,
          ma_ViTriKho: location.maViTri,
        }));
        return {
          result: item(held),
          listXuatKho_MauCo: hangTreo
            ? rows.map(({ goods, location: _location, ...row }) => ({ ...row, ...colourAndSize(goods) }))
            : [],
          listXuatKho_Carton: hangTreo
            ? []
            : rows.map(({ goods, location, ...row }) => ({
                ...row,
                id_ViTriKho: location.id,
                mauCo: goods.mauCo,
              })),
        };
      },
      'DELETE /zund/api/product-inventory/xuat_kho/:id': withRight('deleteHistoryExport', ({ params }) =>
        cancel(params.id),
      ),
    },
  };
};
