/*
 * Serves the routes that put the cut parts of a lay into baskets, list, find and move these
 * baskets, and issue them to sewing lines. Both lists are built from partsOf, which joins each lay
 * and size with its baskets and works out how many pieces are left. Saving or deleting baskets
 * ends in settle, which derives the lay's state from the baskets it has by then. Saving, issuing
 * and deleting refuse a basket that was issued before, as its issue repeats its contents.
 */
import type { SavedLine } from '@/features/production/cutting/matching/match';
import type * as app from '@/features/production/cutting/matching/requests';
import type { PhoiKienItem } from '@/features/production/cutting/matching/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { colleagues, itemsOf } from '../../company';
import { Refusal } from '../../http';
import { matchesSearch, page } from '../../records';
import { lineOf, lines } from './lines';
import { type Basket, dayText, type Lay, roomOf } from './room';

const PAGE = 20;
const sumOf = (baskets: Basket[]) =>
  baskets.reduce((sum, { soSanPham_PhoiKien }) => sum + soSanPham_PhoiKien, 0);

export const matching: Area = accounts => {
  const room = roomOf(accounts);
  const { lays, baskets, sizesOf, layRow, issues } = room;

  const basketsOf = ({ idThuTuTrai }: Lay, size: string) =>
    baskets.all.filter(
      ({ id_ThuTuTrai, tenCo_SanPham }) => id_ThuTuTrai === idThuTuTrai && tenCo_SanPham === size,
    );
  /** Cut parts that inspectors have released, by lay and size. */
  const partsOf = (query: { maHang?: string; maChiNhanh?: string }) =>
    lays.all
      .filter(({ trangThai }) => trangThai >= 5)
      .map(lay => ({ lay, row: layRow(lay) }))
      .filter(
        ({ row }) =>
          (query.maHang === undefined || row.maHang === query.maHang) &&
          (query.maChiNhanh === undefined || row.maChiNhanh === query.maChiNhanh),
      )
      .flatMap(({ lay, row }) =>
        sizesOf(lay).map(({ tenCo_SanPham, soSP }) => {
          // What is left is derived and never stored: 40 pieces with baskets of 15 and 10 leave
          // 15.
          const held = basketsOf(lay, tenCo_SanPham);
          return { lay, row, tenCo_SanPham, soSP, held, left: soSP - sumOf(held) };
        }),
      );
  // A single issue is enough to lock the basket, even if it took only some of the pieces.
  const isIssued = ({ id_GioPhoiKien }: Basket) =>
    issues.some(issue => issue.id_GioPhoiKien === id_GioPhoiKien);

  // Replaces the person who filled the basket by the name alone and leaves out the time.
  const told = ({ nguoi, ngay: _, ...basket }: Basket) => ({ ...basket, ten_NhanSu_PhoiKien: nguoi.hoTen });

  // Moves a lay between states 5 and 6. It counts the baskets as they are, so it has to run after
  // they have changed. Sizes of 20 and 30 pieces with baskets of 20 and 25 give 5; another basket
  // of 5 gives 6, and removing it leads back to 5.
  const settle = (id: number) => {
    const lay = lays.find(id);
    const isMatched = sizesOf(lay).every(
      ({ tenCo_SanPham, soSP }) => sumOf(basketsOf(lay, tenCo_SanPham)) >= soSP,
    );
    lay.trangThai = isMatched ? 6 : 5;
  };

  return {
    routes: {
      'GET /zund/api/cutting/matching/items': ({ query }): ReplyTo<typeof app.getListBtp_TrangChinh> => {
        const rows = new Map<
          string,
          ReplyTo<typeof app.getListBtp_TrangChinh>['results'][number] & { shows: boolean }
        >();
        // Without a filter this covers all branches; sizes and lays of the same item at the same
        // branch are added up in one row.
        for (const { row, soSP, held, left } of partsOf({})) {
          const { maHang, maChiNhanh, tenChiNhanh } = row;
          const key = `${maChiNhanh} ${maHang}`;
          const sum = rows.get(key) ?? {
            maHang,
            maChiNhanh,
            tenChiNhanh,
            sl_SanPham: 0,
            soSanPham_PhoiKien: 0,
            shows: false,
          };
          sum.sl_SanPham += soSP;
          sum.soSanPham_PhoiKien += sumOf(held);
          // One fitting size is enough to show the row: pieces left for tab 1, a basket for the
          // other tab. The sums still include the sizes that don't fit, and a partly matched item
          // appears on both tabs.
          sum.shows ||= query.indexTab === '1' ? left > 0 : held.length > 0;
          rows.set(key, sum);
        }
        // Filters before paging, so that hidden rows don't take up places on a page, and drops the
        // helper field last.
        return {
          results: page(
            [...rows.values()].filter(
              ({ shows, maHang }) => shows && matchesSearch(query.textSearch, maHang),
            ),
            query,
            PAGE,
          ).map(({ shows: _, ...row }) => row),
        };
      },
      'GET /zund/api/cutting/matching/lines': ({
        query,
      }): Omit<ReplyTo<typeof app.onGetListDetail_CuttingBtp>, 'item'> => ({
        results: partsOf(query).flatMap(({ lay, row, tenCo_SanPham, soSP, held, left }): PhoiKienItem[] => {
          // The first colleague of the branch's QC team stands for both inspections; without one
          // the names stay empty.
          const inspector = colleagues.find(
            ({ maChiNhanh, maBoPhan }) => maChiNhanh === row.maChiNhanh && maBoPhan === 'QC',
          );
          const plan = room.planRow(room.planOf(lay));
          const line = {
            id_ThuTuTrai: lay.idThuTuTrai,
            thuTuTrai: row.thuTuTrai,
            ngayTrai: row.ngayTrai.slice(0, 10),
            dauBan: row.dauBan,
            tenCo_SanPham,
            ten_NhanSu_Cat: row.ten_NhanSu_Cat,
            ten_NhanSu_Trai: row.ten_NhanSu_Trai,
            ten_NhanSu_KiemCat: inspector?.hoTen ?? '',
            ten_NhanSu_KiemTrai: inspector?.hoTen ?? '',
            tenChungLoaiVatTu_Goc: row.tenChungLoaiVatTu_Goc,
            itemCode_VatTu: row.itemCode_VatTu,
            maHang: row.maHang,
            tenMau_SanPham: row.tenMau_SanPham,
            tenSoDo: plan.tenSoDo,
            tong_SoLa: row.soLa,
            tong_SoSP: soSP,
          };
          // Tab 2 has a line for each basket. With 40 pieces in baskets of 15 and 10, the first
          // line offers 15 + 15 = 30 pieces and the second 15 + 10 = 25.
          if (query.indexTab === '2') {
            return held.map(basket => ({
              ...line,
              ten_NhanSu_PhoiKien: basket.nguoi.hoTen,
              ngayPhoiKien: basket.ngay,
              // The pieces in this basket can be used when it is changed.
              soSP_ConLai: left + basket.soSanPham_PhoiKien,
              soSanPham_PhoiKien: basket.soSanPham_PhoiKien,
              gioPhoiKien: basket.gioPhoiKien,
              id_GioPhoiKien: basket.id_GioPhoiKien,
              viTriPhoiKien: basket.viTriPhoiKien,
              canEdit_PK: !isIssued(basket),
            }));
          }
          // Sizes that are fully in baskets have nothing to enter on this tab.
          if (!left) return [];
          // One line to fill in for the rest. Its id_GioPhoiKien of 0 makes the saving route add a
          // new basket.
          return [
            {
              ...line,
              ten_NhanSu_PhoiKien: '',
              ngayPhoiKien: undefined,
              soSP_ConLai: left,
              soSanPham_PhoiKien: 0,
              gioPhoiKien: 0,
              id_GioPhoiKien: 0,
              viTriPhoiKien: '',
              canEdit_PK: true,
            },
          ];
        }),
      }),
      'POST /zund/api/cutting/matching/baskets': withRight('cutBTPView', ({ body }, user) => {
        // Hides the imported sewing lines inside this handler; here these are the rows to save.
        const lines = body.dataPost as SavedLine[];
        // Checks all lines first, so that either all are saved or none.
        for (const { id_ThuTuTrai, tenCo_SanPham, soSanPham_PhoiKien: count, id_GioPhoiKien } of lines) {
          const lay = lays.find(id_ThuTuTrai);
          // A size that the lay doesn't have counts as 0 pieces, so every quantity for it is
          // refused below.
          const total = sizesOf(lay).find(size => size.tenCo_SanPham === tenCo_SanPham)?.soSP ?? 0;
          // Leaves out the basket that is being changed, or its old quantity would count against
          // the new one. Of 40 pieces in baskets of 15 and 10, the first may grow to 30.
          const others = basketsOf(lay, tenCo_SanPham).filter(
            basket => basket.id_GioPhoiKien !== id_GioPhoiKien,
          );
          // Written as a negation so that a missing quantity is refused like zero or a negative
          // one.
          if (!(count > 0) || count > total - sumOf(others)) {
            throw new Refusal(409, 'PK_409', `Cỡ ${tenCo_SanPham} chỉ còn ${total - sumOf(others)} sản phẩm`);
          }
          if (id_GioPhoiKien && isIssued(baskets.find(id_GioPhoiKien))) {
            throw new Refusal(409, 'PK_409', 'Giỏ này đã cấp cho chuyền may');
          }
        }
        // The id is split off so that it isn't part of the content: a 0 from the list would
        // otherwise replace the id just given to a new basket.
        for (const { id_GioPhoiKien, ...line } of lines) {
          // A change also puts the current user and time in place of those who filled the basket
          // before.
          const content = { ...line, nguoi: user, ngay: new Date().toISOString() };
          if (id_GioPhoiKien) Object.assign(baskets.find(id_GioPhoiKien), content);
          else baskets.all.push({ id_GioPhoiKien: baskets.newId(), ...content });
          // Comes after the basket is saved, because settle counts it.
          settle(line.id_ThuTuTrai);
        }
      }),
      'GET /zund/api/cutting/matching/teams': () => ({ results: lines.map(({ maBoPhan }) => maBoPhan) }),
      // The code on a basket is its id.
      'GET /zund/api/cutting/matching/baskets/scan': ({ query }) => ({
        results: told(baskets.find(query.qrcode)),
      }),
      'GET /zund/api/cutting/matching/baskets/detail': ({ query }) => ({
        results: told(baskets.find(query.id_GioPhoiKien)),
      }),
      'GET /zund/api/cutting/matching/baskets/day': ({ query }) => ({
        results: baskets.all.filter(({ ngay }) => dayText(ngay) === query.ngay).map(told),
      }),
      'GET /zund/api/cutting/matching/places/scan': ({ query }) => {
        // Places have no list of their own: a code is known only while some basket lies there.
        const isPlace = baskets.all.some(({ viTriPhoiKien }) => viTriPhoiKien === query.qrcode);
        if (!isPlace) throw new Refusal(404, 'PK_404', 'Mã này không phải của vị trí để bán thành phẩm');
        return { results: { viTriPhoiKien: query.qrcode } };
      },
      'POST /zund/api/cutting/matching/baskets/edit': withRight('cutBTPView', ({ body }) => {
        // Only the place changes here, so the quantities and the lay's state stay valid and settle
        // isn't needed.
        const basket = baskets.find(body.id_GioPhoiKien);
        basket.viTriPhoiKien = body.viTriPhoiKien;
        return { results: told(basket) };
      }),
      'POST /zund/api/cutting/matching/baskets/issue': withRight('cutBTPView', ({ body }) => {
        const basket = baskets.find(body.id_GioPhoiKien);
        if (isIssued(basket)) throw new Refusal(409, 'PK_409', 'Giỏ này đã cấp cho chuyền may');
        const line = lineOf(body.maBoPhan);
        const plan = room.planOf(lays.find(basket.id_ThuTuTrai));
        // The basket doesn't hold its item or material; both come from the marker of its lay's
        // plan.
        const { maHang, maQuyCach_VatTu } = room.markerOf(plan);
        // The whole basket goes out as one issue dated today. If the line has no product of this
        // item, id_DanChuyen is 0.
        issues.push({
          maBoPhan: line.maBoPhan,
          id_DanChuyen: itemsOf(line.phongBanID).find(item => item.maHang === maHang)?.id_danChuyen ?? 0,
          ngay: dayText(Date.now()),
          id_GioPhoiKien: basket.id_GioPhoiKien,
          id_ThuTuTrai: basket.id_ThuTuTrai,
          maQuyCach_VatTu,
          tenMau_SanPham: plan.tenMau_SanPham,
          tenCo_SanPham: basket.tenCo_SanPham,
          soLuong: basket.soSanPham_PhoiKien,
        });
        return { results: told(basket) };
      }),
      'DELETE /zund/api/cutting/matching/baskets/:id': withRight(
        'cutBTPView',
        ({ params }): ReplyTo<typeof app.onDelete_PhoiKien_CuttingBtp> => {
          const basket = baskets.find(params.id);
          // Keeps issues from pointing to a basket that is gone.
          if (isIssued(basket)) throw new Refusal(409, 'PK_409', 'Giỏ này đã cấp cho chuyền may');
          baskets.remove(basket.id_GioPhoiKien);
          // Follows the removal, so that the lay falls back to state 5 if pieces are now left
          // over.
          settle(basket.id_ThuTuTrai);
          return { message: 'Đã xóa phối kiện' };
        },
      ),
    },
  };
};
