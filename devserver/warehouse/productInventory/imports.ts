import type * as app from '@/features/warehouse/productInventory/imports/requests';
import type {
  ImportRequest,
  ImportUpdate,
  NhapKhoTPItem,
} from '@/features/warehouse/productInventory/imports/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branches } from '../../company';
import { day, moment } from '../../demo';
import { Refusal } from '../../http';
import { matchesSearch, page } from '../../records';
import { colourAndSize, type Goods, goodsOf } from './goods';
import { branchOf, type Import, type Moved, offeredLocations, piecesOf, placesOf, stockOf } from './stock';

const PAGE = 50;

const item = ({ order, lines, ...held }: Import): NhapKhoTPItem => ({
  id_NhapKho: held.id_NhapKho,
  ngay_NhapKho: held.ngay_NhapKho,
  maHang: order.maHang,
  po_No: order.po_No,
  ma_ViTriKho: placesOf(lines),
  hangTreo: order.hangTreo,
  soLuong_SanPham: piecesOf(lines),
  soLuong_Thung: order.hangTreo ? 0 : lines.reduce((sum, { soLuong }) => sum + soLuong, 0),
  ten_LoaiNhapKho: held.ten_LoaiNhapKho,
  trangThai: held.trangThai,
});

/** Converts "DD/MM/YYYY" to the ISO date of 08:00 on that day. */
const morningOf = (text: string) => {
  const midnight = moment(text);
  if (Number.isNaN(midnight)) throw new Refusal(400, 'NK_400', 'Ngày nhập kho không đúng');
  return new Date(midnight + 8 * 3_600_000).toISOString();
};

/** Imports of finished goods from production. They are in stock once the import is confirmed. */
export const imports: Area = accounts => {
  const stock = stockOf(accounts);

  const withinPlan = (lines: Omit<Moved, 'id'>[], besides?: Import) => {
    for (const { goods, soLuong } of lines) {
      const open = goods.keHoach - stock.imported(goods, besides);
      if (!(soLuong >= 0) || soLuong > open) {
        throw new Refusal(409, 'NK_409', `Vượt kế hoạch: chỉ còn ${Math.max(0, open)} chưa nhập`);
      }
    }
  };

  const update = (id: string, { listMauCo, listCarton, trangThai, ngay_NhapKho }: ImportUpdate) => {
    const held = stock.imports.find(id);
    const lines = held.lines.map(line => {
      const pieces = listMauCo.find(sent => sent.id === line.id);
      const cartons = listCarton.find(sent => sent.id === line.id);
      return {
        ...line,
        soLuong: Number(pieces?.soLuong_SanPham ?? cartons?.soLuong ?? 0),
        location: cartons ? stock.locations.find(cartons.id_ViTriKho) : line.location,
      };
    });
    const morning = morningOf(ngay_NhapKho);
    withinPlan(lines, held);
    const lay = held.trangThai === 4;
    const lies = trangThai === 4;
    const same = lines.every(
      ({ soLuong, location }, index) =>
        soLuong === held.lines[index].soLuong && location === held.lines[index].location,
    );
    if (lay && !(lies && same)) stock.takeBack(held.lines);
    if (lies && !(lay && same)) stock.put(lines);
    Object.assign(held, { lines, trangThai, ngay_NhapKho: morning });
    stock.imports.all.sort((a, b) => b.ngay_NhapKho.localeCompare(a.ngay_NhapKho));
    return { code: 200, message: trangThai === 3 ? 'Đã xóa phiếu nhập kho' : 'Cập nhật thành công' };
  };

  const create = (maCN: string, sent: ImportRequest) => {
    const order = stock.orders.find(sent.id_thongTinPO);
    const location = stock.locations.find(sent.id_ViTriKho);
    const isOneOf = (goods: Goods, line: { tenMau_SanPham: string; tenCo_SanPham: string }) => {
      const { tenMau_SanPham, tenCo_SanPham } = colourAndSize(goods);
      return tenMau_SanPham === line.tenMau_SanPham && tenCo_SanPham === line.tenCo_SanPham;
    };
    const id_NhapKho = stock.imports.newId();
    const lines = goodsOf(order).flatMap((goods, index): Moved[] => {
      const pieces = sent.listMauCo.find(line => order.hangTreo && isOneOf(goods, line));
      const cartons = sent.listCarton.find(({ mauCo }) => !order.hangTreo && mauCo === goods.mauCo);
      const soLuong = Number(pieces?.soLuong_SanPham ?? cartons?.soLuong_Nhap ?? 0);
      if (!soLuong) return [];
      // The imported number has changed since the app loaded it, maybe by this very request if its response was
      // lost.
      if ((pieces?.daNhap ?? cartons?.soLuong_DaNhap) !== stock.imported(goods)) {
        throw new Refusal(409, 'NK_409', `Đã nhập ${stock.imported(goods)}, hãy kiểm tra lại`);
      }
      return [{ id: id_NhapKho * 10 + index, goods, location, soLuong }];
    });
    if (!lines.length) throw new Refusal(400, 'NK_400', 'Chưa nhập số lượng');
    withinPlan(lines);
    stock.imports.all.unshift({
      id_NhapKho,
      maCN,
      order,
      lines,
      ngay_NhapKho: day(0),
      trangThai: 0,
      ten_LoaiNhapKho: 'Nhập sản xuất',
    });
    return { message: 'Nhập kho thành công' };
  };

  return {
    routes: {
      'GET /zund/api/product-inventory/nhap_kho': ({ query }, user): ReplyTo<typeof app.getListMaHang> => {
        const maCN = branchOf(query.maCN, user);
        const asked = stock.imports.all.filter(held => {
          const date = held.ngay_NhapKho.slice(0, 10);
          return (
            held.maCN === maCN &&
            String(held.trangThai) === query.status &&
            date >= query.tuNgay &&
            date <= query.denNgay &&
            matchesSearch(query.search, held.order.maHang, held.order.po_No)
          );
        });
        return { chiNhanh: branches, result: page(asked, query, PAGE).map(item) };
      },
      'GET /zund/api/product-inventory/nhap_kho/:id': ({ params }): ReplyTo<typeof app.getMaHangDetail> => {
        const held = stock.imports.find(params.id);
        const rows = held.lines.map(({ id, goods, location }) => ({
          id,
          ma_ViTriKho: location.maViTri,
          soLuong_KeHoach: goods.keHoach,
          soLuong_DaNhap: stock.imported(goods, held),
        }));
        const { hangTreo } = held.order;
        return {
          result: item(held),
          listViTri: offeredLocations(held.maCN),
          listMauCo: hangTreo
            ? held.lines.map(({ goods, soLuong }, index) => ({
                ...rows[index],
                ...colourAndSize(goods),
                soLuong_SanPham: soLuong,
              }))
            : [],
          listCarton: hangTreo
            ? []
            : held.lines.map(({ goods: { mauCo }, location, soLuong }, index) => ({
                ...rows[index],
                id_ViTriKho: location.id,
                mauCo,
                soLuong,
              })),
        };
      },
      'PUT /zund/api/product-inventory/nhap_kho/:id': withRight(
        ['approvalProduct', 'importProduct'],
        ({ params, body }) => update(params.id, body),
      ),
      'GET /zund/api/product-inventory/product_create': (
        { query },
        user,
      ): ReplyTo<typeof app.getDataCreateProduct> => {
        const maCN = branchOf(query.maCN, user);
        const { all } = stock.orders;
        const ofItem = all.filter(({ maHang }) => maHang === query.maHang);
        const order = ofItem.find(({ id }) => String(id) === query.id_thongTinPO);
        const goods = order ? goodsOf(order) : [];
        return {
          listChiNhanh: branches,
          listMaHang: all
            .filter(({ maHang }, index) => all.findIndex(other => other.maHang === maHang) === index)
            .map(({ maHang, id_KeHoachXuatHang }) => ({ maHang, id_KeHoachXuatHang })),
          listPO: ofItem.map(({ id, po_No, hangTreo }) => ({ id, po_No, hangTreo })),
          listViTri: offeredLocations(maCN),
          kichThuoc: order
            ? { chieuDai: '60', chieuRong: '40', chieuCao: '50' }
            : { chieuDai: '', chieuRong: '', chieuCao: '' },
          listMauCo: goods.flatMap(one =>
            one.contents.map(({ TenMau_SanPham, TenCo_SanPham, SoLuong_SanPham }) => ({
              tenMau_SanPham: TenMau_SanPham,
              tenCo_SanPham: TenCo_SanPham,
              keHoach: one.keHoach * SoLuong_SanPham,
              daNhap: stock.imported(one) * SoLuong_SanPham,
              soLuong_SanPham: 0,
            })),
          ),
          listCarton: order?.hangTreo
            ? []
            : goods.map(one => ({
                mauCo: one.mauCo,
                soLuong_Carton_KH: one.keHoach,
                soLuong_DaNhap: stock.imported(one),
                huyOrXoa: false,
                soLuong_Nhap: 0,
              })),
        };
      },
      'POST /zund/api/product-inventory/product_create': withRight('importProduct', ({ body }, user) =>
        create(branchOf(body.maCN, user), body),
      ),
    },
  };
};
