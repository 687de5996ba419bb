/*
 * Moves stock from one PO to another by booking it out of the first and into the second. The GET
 * route gives the form its choices and what is left of the goods in a branch; the PUT route hands
 * the filled-in form to transfer. That pairs each row with its target goods, splits the quantity
 * over the locations holding the goods, and then records a shipment and an import under one import
 * ID. The refusals for single rows come before the first change to stock.
 */
import type * as app from '@/features/warehouse/productInventory/convert/requests';
import type { POTransferRequest } from '@/features/warehouse/productInventory/convert/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branches } from '../../company';
import { day } from '../../demo';
import { Refusal } from '../../http';
import { colourAndSize, type Goods, goodsIn, goodsOf, type Order } from './goods';
import { branchOf, left, LoaiXuatKho, type Moved, offeredLocations, stockOf } from './stock';

/** Returns the goods with the same colour and size in another PO. */
const twinOf = (goods: Goods, order: Order | undefined) =>
  order && goodsOf(order).find(({ mauCo }) => mauCo === goods.mauCo);

/**
 * Starting values of a form row: nothing to move yet, and no new location chosen.
 */
const noLocation = { soLuong_Xuat: 0, id_ViTriKho_Nhap: null, ma_ViTriKho_Nhap: null };

/** Moves goods from one PO to another. */
export const convert: Area = accounts => {
  const stock = stockOf(accounts);

  // Adds up what is left at all locations of the branch. Goods are compared by identity, so the
  // caller must pass the stock's own object; a copy with equal fields would give 0.
  const leftIn = (maCN: string, goods: Goods) =>
    stock
      .shelved(maCN)
      .filter(held => held.goods === goods)
      .reduce((sum, held) => sum + left(held), 0);

  /** Takes goods from as many locations as needed. */
  const taken = (maCN: string, goods: Goods, wanted: number): Omit<Moved, 'id'>[] => {
    let open = wanted;
    const lines = stock
      .shelved(maCN)
      .filter(held => held.goods === goods)
      .map(held => {
        // Each location gives what it can until nothing is open. For 50 wanted from locations with
        // 30 and 40, the lines are 30 and 20; later locations give 0 and are filtered out below.
        const soLuong = Math.min(open, left(held));
        open -= soLuong;
        return { goods, location: held.location, soLuong };
      });
    // Something is still open if the locations together hold too little: 80 wanted from 30 and 40
    // leaves 10 open, and the message reports 80 - 10 = 70. So far lines have just been worked
    // out, so stock is unchanged.
    if (open > 0) throw new Refusal(409, 'PO_409', `Chỉ còn ${wanted - open}, vui lòng tải lại`);
    return lines.filter(({ soLuong }) => soLuong > 0);
  };

  const transfer = (maCN: string, { id_ThongTinPO_Nhap, listMauCo, listCarton }: POTransferRequest) => {
    const order = stock.orders.find(id_ThongTinPO_Nhap);
    // The app doesn't send the PO that hanging goods come from: it is the item's other one.
    const other = stock.orders.all.find(held => held !== order && held.maHang === order.maHang);
    // The two lists find their target differently: hanging goods by the same colour and size in
    // the receiving PO, cartons by the target carton chosen in the form.
    const rows = [
      ...listMauCo.map(row => {
        const goods = goodsIn(other, row);
        return { row, goods, into: twinOf(goods, order) };
      }),
      ...listCarton.map(row => ({
        row,
        goods: goodsIn(
          stock.orders.all.find(({ id_ListXuat }) => id_ListXuat === row.id_ListXuat),
          row,
        ),
        into: stock.goods.find(row.id_Carton_Nhap),
      })),
    ];
    if (!rows.length) throw new Refusal(400, 'PO_400', 'Chưa nhập số lượng chuyển');
    const moves = rows.map(({ row, goods, into }) => {
      // The target is missing when the receiving PO has no goods of this colour and size, or the
      // chosen carton isn't found.
      if (!into) throw new Refusal(400, 'PO_400', `${order.po_No} không có màu, cỡ này`);
      const lines = taken(maCN, goods, Number(row.soLuong_Xuat));
      // Without a new location the goods stay where they are.
      const to = row.id_ViTriKho_Nhap == null ? undefined : stock.locations.find(row.id_ViTriKho_Nhap);
      // One received line is made for each line taken, so goods from two locations stay two lines,
      // even if both go to the same new location.
      return {
        lines,
        received: lines.map(line => ({ ...line, goods: into, location: to ?? line.location })),
      };
    });
    const given = moves.flatMap(({ lines }) => lines);
    const id_NhapKho = stock.imports.newId();
    const received = moves
      .flatMap(move => move.received)
      .map((line, index) => ({ ...line, id: id_NhapKho * 10 + index }));
    // The shipment carries the ID of the import recorded next, which ties the two halves of the
    // move together.
    stock.ship({ maCN, order: given[0].goods.order, lines: given, id_NhapKho }, LoaiXuatKho.converted);
    stock.imports.all.unshift({
      id_NhapKho,
      maCN,
      order,
      lines: received,
      ngay_NhapKho: day(0),
      trangThai: 4,
      ten_LoaiNhapKho: 'Nhập chuyển PO',
    });
    stock.put(received);
    return { code: 200, message: 'Chuyển PO thành công' };
  };

  return {
    routes: {
      'GET /zund/api/product-inventory/diagram/chuyenpo': (
        { query },
        user,
      ): ReplyTo<typeof app.getDataCreateConvertProduct> => {
        const maCN = branchOf(query.maCN, user);
        // Both POs are looked up among those of the chosen item. While one isn't chosen yet it is
        // undefined, and the lists that depend on it come back empty or without a target.
        const ofItem = stock.orders.all.filter(({ maHang }) => maHang === query.maHang);
        const from = ofItem.find(({ id }) => String(id) === query.id_ThongTinPO);
        const to = ofItem.find(({ id }) => String(id) === query.id_ThongTinPO_Nhap);
        const given = from
          ? goodsOf(from)
              .map(goods => ({ goods, soLuong_ConLai: leftIn(maCN, goods) }))
              .filter(({ soLuong_ConLai }) => soLuong_ConLai > 0)
          : [];
        // Whether the giving PO has hanging goods decides which of the two lists of goods is
        // filled; the other stays empty.
        return {
          listChiNhanh: branches,
          listMaHang: stock.orders.all
            .filter(({ maHang }, index, all) => all.findIndex(other => other.maHang === maHang) === index)
            .map(({ maHang }) => ({ maHang })),
          listThongTinPO: ofItem.map(({ id, po_No }) => ({ id, po_No })),
          listThongTinPO_Chuyen: ofItem.map(({ id, id_ListXuat, po_No }) => ({
            id_ThongTinPO: id,
            id_ListXuat,
            po_No,
          })),
          listMauCoChuyenPO: from?.hangTreo
            ? given.map(({ goods, soLuong_ConLai }) => {
                // Without a twin the target's colour and size are null; transfer would refuse such
                // a row.
                const into = twinOf(goods, to);
                const { tenMau_SanPham = null, tenCo_SanPham = null } = into ? colourAndSize(into) : {};
                return {
                  ...colourAndSize(goods),
                  tenMau_SanPham_Nhap: tenMau_SanPham,
                  tenCo_SanPham_Nhap: tenCo_SanPham,
                  soLuong_ConLai,
                  ...noLocation,
                };
              })
            : [],
          listCartonChuyenPO: from?.hangTreo
            ? []
            : given.map(({ goods, soLuong_ConLai }) => ({
                mauCo: goods.mauCo,
                id_ListXuat: goods.order.id_ListXuat,
                soLuong_ConLai,
                mauCo_Nhap: null,
                id_Carton_Nhap: null,
                id_ListXuatNhap: null,
                ...noLocation,
              })),
          listViTri: offeredLocations(maCN),
          listCarton_Nhap:
            to && !to.hangTreo
              ? goodsOf(to).map(({ id, mauCo }) => ({
                  mauCo_Nhap: mauCo,
                  id_Carton_Nhap: id,
                  id_ListXuatNhap: to.id_ListXuat,
                }))
              : [],
        };
      },
      'PUT /zund/api/product-inventory/diagram/chuyenpo': withRight('approvalProduct', ({ body }, user) =>
        transfer(branchOf(body.maChiNhanh, user), body),
      ),
    },
  };
};
