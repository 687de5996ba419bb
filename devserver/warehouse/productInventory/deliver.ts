import type * as app from '@/features/warehouse/productInventory/deliver/requests';
import type { DeliverRequest, GiaoNhanItem } from '@/features/warehouse/productInventory/deliver/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branches, items, itemsOf, orderLines, sewingTeams } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { outputOf } from '../../production/output';
import { matchesSearch, page, passes, records } from '../../records';
import { branchOf } from './stock';

interface HandOver extends GiaoNhanItem {
  id: number;
  maCN: string;
  maBoPhan: string;
}

/** Compares by day, item, colour and size, for requests without the ID of the handover. */
const isSame = (one: GiaoNhanItem, other: GiaoNhanItem) =>
  one.ngayNhap === other.ngayNhap &&
  one.maHang === other.maHang &&
  one.tenMau_SanPham === other.tenMau_SanPham &&
  one.tenCo_SanPham === other.tenCo_SanPham;

/** Returns the branch's team that sews an item, or any of its teams if none does at the moment. */
function teamOf(maHang_ID: number, maCN: string) {
  const teams = sewingTeams.filter(({ maDonVi }) => maDonVi === maCN);
  const team = teams.find(({ phongBanID }) => itemsOf(phongBanID).some(item => item.maHang_ID === maHang_ID));
  return (team ?? pick(teams, maHang_ID)).maBoPhan;
}

const sample = (number: number): HandOver => {
  const { maCN } = pick(branches, Math.max(0, (number % 5) - 2));
  const line = pick(orderLines, number * 7);
  return {
    id: number,
    maCN,
    maHang: line.maHang,
    maBoPhan: teamOf(line.maHang_ID, maCN),
    tenMau_SanPham: line.tenMau,
    tenCo_SanPham: line.tenCo,
    soLuong_SanPham: 10 + 5 * (number % 4),
    ngayNhap: day(-Math.floor((number - 1) / 24)),
  };
};

const rights = ['importProduct', 'approvalProduct'] as const;

/** Hand-overs of finished pieces from the sewing teams to the warehouse. */
export const deliver: Area = accounts => {
  const { ofKind } = outputOf(accounts);
  const handOvers = records(times(240, sample), 'id', 'GN_404', 'Không tìm thấy lần giao nhận');

  const departmentsOf = (maCN: string) =>
    sewingTeams
      .filter(({ maDonVi }) => maDonVi === maCN)
      .map(({ maBoPhan, tenPhongBan }) => ({ maBoPhan, tenBoPhan: tenPhongBan, maNghiepVu: 'MAY' }));

  const listed = (maHang: string, tenMau: string, tenCo: string) =>
    handOvers.all.filter(
      held => held.maHang === maHang && held.tenMau_SanPham === tenMau && held.tenCo_SanPham === tenCo,
    );
  const total = (rows: HandOver[]) => rows.reduce((sum, row) => sum + row.soLuong_SanPham, 0);
  /** Pieces in the warehouse that no listed hand-over covers must have been handed over earlier. */
  const before = new Map(
    orderLines.map(({ maHang, tenMau, tenCo }) => {
      const older = ofKind(maHang, tenMau, tenCo).inStock - total(listed(maHang, tenMau, tenCo));
      return [`${maHang} ${tenMau} ${tenCo}`, Math.max(0, older)];
    }),
  );

  /** Colours and sizes of an item, with the planned number and how many were handed over. */
  const openPieces = (asked: string | undefined) => {
    const item = items.find(({ maHang }) => maHang === asked);
    if (!item) return [];
    const { maHang, maHang_ID, colours, sizes } = item;
    return colours.flatMap(tenMau =>
      sizes.map(tenCo => {
        const same = listed(maHang, tenMau, tenCo);
        const { ordered, sewn } = ofKind(maHang, tenMau, tenCo);
        return {
          tenMau_SanPham: tenMau,
          tenCo_SanPham: tenCo,
          soLuong_KeHoach: ordered,
          soLuong_DaNhap: total(same) + before.get(`${maHang} ${tenMau} ${tenCo}`)!,
          soLuong_TrongNgay: total(same.filter(({ ngayNhap }) => ngayNhap === day(0))),
          luyKeEndLine: sewn,
          isBatTheoLuyKe: maHang_ID % 2 === 0,
          soLuong_Nhap: 0,
        };
      }),
    );
  };

  const add = (maCN: string, { maHang, maBoPhan, listMauCo }: DeliverRequest) => {
    const sent = listMauCo.filter(({ soLuong_Nhap }) => Number(soLuong_Nhap) > 0);
    if (!sent.length) throw new Refusal(400, 'GN_400', 'Chưa nhập số lượng');
    const open = openPieces(maHang);
    const added = sent.map(({ tenMau_SanPham, tenCo_SanPham, soLuong_Nhap, soLuong_DaNhap }) => {
      const line = open.find(
        held => held.tenMau_SanPham === tenMau_SanPham && held.tenCo_SanPham === tenCo_SanPham,
      );
      // The number has changed since the app loaded it, maybe by this very request if its response was lost.
      if (line && line.soLuong_DaNhap !== soLuong_DaNhap) {
        throw new Refusal(409, 'GN_409', `Đã nhập ${line.soLuong_DaNhap}, hãy kiểm tra lại`);
      }
      const most = line && (line.isBatTheoLuyKe ? line.luyKeEndLine : line.soLuong_KeHoach);
      if (!line || line.soLuong_DaNhap + Number(soLuong_Nhap) > most!) {
        throw new Refusal(409, 'GN_409', 'Vượt số lượng có thể giao');
      }
      return { tenMau_SanPham, tenCo_SanPham, soLuong_SanPham: Number(soLuong_Nhap) };
    });
    for (const pieces of added) {
      handOvers.all.unshift({
        id: handOvers.newId(),
        maCN,
        maBoPhan,
        maHang,
        ...pieces,
        ngayNhap: day(0),
      });
    }
    return {};
  };

  return {
    routes: {
      'GET /zund/api/product-inventory/giao_nhan': (
        { query },
        user,
      ): ReplyTo<typeof app.getListDeliverAndReciveProduct> => {
        const maCN = branchOf(query.maCN, user);
        const asked = handOvers.all.filter(
          ({ ngayNhap, maHang, maBoPhan, ...held }) =>
            held.maCN === maCN &&
            passes(query.maBoPhan, maBoPhan, '00') &&
            ngayNhap.slice(0, 10) >= query.batDau &&
            ngayNhap.slice(0, 10) <= query.ketThuc &&
            matchesSearch(query.search, maHang),
        );
        return {
          listChiNhanh: branches,
          listBoPhan: departmentsOf(maCN),
          result: page(asked, query, 100).map(({ maCN: _branch, maBoPhan: _team, ...handOver }) => handOver),
        };
      },
      'PUT /zund/api/product-inventory/giao_nhan': withRight(rights, ({ body }, { permissions }) => {
        const held = handOvers.find(body.id ?? handOvers.all.find(other => isSame(other, body))?.id);
        if (held.ngayNhap !== day(0) && !permissions.includes('adminDeliverAndReceive')) {
          throw new Refusal(403, 'GN_403', 'Chỉ có thể chỉnh sửa dữ liệu trong ngày');
        }
        if (body.tonTai === false) handOvers.remove(held.id);
        else held.soLuong_SanPham = Number(body.soLuong_SanPham);
        return { code: 200, message: body.tonTai === false ? 'Đã xóa' : 'Đã lưu thay đổi' };
      }),
      'GET /zund/api/product-inventory/giao_nhan_create': (
        { query },
        user,
      ): ReplyTo<typeof app.getDataCreateDeliverAndReceive> => ({
        listChiNhanh: branches,
        listBoPhan: departmentsOf(branchOf(query.maCN, user)),
        listMaHang: items.map(({ maHang }) => ({ maHang })),
        listMauCo: openPieces(query.maHang),
      }),
      'POST /zund/api/product-inventory/giao_nhan_create': withRight(rights, ({ body }, user) =>
        add(branchOf(body.maCN, user), body),
      ),
    },
  };
};
