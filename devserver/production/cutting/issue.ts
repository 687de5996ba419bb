/*
 * Serves the routes that issue cut parts to sewing lines, from the choice of line, product, colour
 * and size to the saved issue. No total is stored: what a line got, or what left a basket, is
 * summed from the issues of the room each time it is asked for. Saving therefore checks its
 * entries against these sums and adds them to the issues only at the end, and deleting issues is
 * enough to lower every total.
 */
import type { CapBTPItem } from '@/features/production/cutting/issue/quantities';
import type * as app from '@/features/production/cutting/issue/requests';

import type { Area, ReplyTo } from '../../area';
import { items, itemsOf } from '../../company';
import { Refusal } from '../../http';
import { materials } from '../../warehouse/smartInventory/stock';
import { lineOf, lines } from './lines';
import { type Basket, branchItems, type PartIssue, roomOf } from './room';

/**
 * Refuses with 404 if the line is unknown or doesn't sew the product, so callers can use the
 * result unchecked. Ids are compared as texts because queries bring texts and bodies may bring
 * numbers.
 */
const productOf = (maBoPhan: unknown, id: unknown) => {
  const product = itemsOf(lineOf(maBoPhan).phongBanID).find(
    ({ id_danChuyen }) => String(id_danChuyen) === String(id),
  );
  if (!product) throw new Refusal(404, 'CAP_404', 'Chuyền không may mã hàng này');
  return product;
};

/** Shared code of materials that are cut together. */
const codeOf = (id_NPL: number) => 5000 + id_NPL;

/**
 * Gives 0 for an empty list, so parts and baskets without issues need no special case.
 */
const sumOf = (issues: PartIssue[]) => issues.reduce((sum, { soLuong }) => sum + soLuong, 0);

export const issue: Area = accounts => {
  const { issues, baskets, lays, planOf, markerOf } = roomOf(accounts);

  // How many products have left the basket, over all lines and days.
  const ofBasket = ({ id_GioPhoiKien }: Basket) =>
    sumOf(issues.filter(issue => issue.id_GioPhoiKien === id_GioPhoiKien));

  /** Parts that a line needs for a colour and size of its product, and how many of them were issued to it. */
  const partsFor = (
    maBoPhan: string,
    id_DanChuyen: number,
    tenMau_SanPham: string,
    tenCo_SanPham: string,
    ngay: string,
  ) => {
    const { maHang } = productOf(maBoPhan, id_DanChuyen);
    // Item and colour choose the materials. The size doesn't narrow them; it only decides which
    // issues are counted below.
    return materials
      .filter(material => material.maHang === maHang && material.tenMau_VatTu === tenMau_SanPham)
      .map(({ id_NPL, tenChungLoaiVatTu }) => {
        // These comparisons are strict: id_DanChuyen has to come in as a number, and the material
        // code is kept as text in the issues.
        const got = issues.filter(
          issue =>
            issue.maBoPhan === maBoPhan &&
            issue.id_DanChuyen === id_DanChuyen &&
            issue.maQuyCach_VatTu === String(codeOf(id_NPL)) &&
            issue.tenCo_SanPham === tenCo_SanPham,
        );
        // The planned quantity follows from the product's id and is 60, 80 or 100: id 7 gives 60 +
        // 20 × 1 = 80. The day's quantity is a part of soLuong_DaCap, not an addition to it.
        return {
          maBoPhan,
          id_DanChuyen,
          tenMau_SanPham,
          tenCo_SanPham,
          maQuyCach_VatTuGop: codeOf(id_NPL),
          tenQuyCach_Gop: tenChungLoaiVatTu,
          soLuong_KeHoach: 60 + 20 * (id_DanChuyen % 3),
          soLuong_DaCap: sumOf(got),
          soLuong_CapNgay: sumOf(got.filter(issue => issue.ngay === ngay)),
          isKhongPhoiKien: tenChungLoaiVatTu === 'Mex',
        };
      });
  };

  return {
    routes: {
      'GET /zund/api/cutting/issues/lines': (): ReplyTo<typeof app.loadBranchAndLines> => ({
        listChiNhanh: branchItems,
        listToMay: lines.map(({ phongBanID: _, ...line }) => line),
      }),
      'GET /zund/api/cutting/issues/products': ({ query }): ReplyTo<typeof app.loadProducts> =>
        itemsOf(lineOf(query.maBoPhan).phongBanID).map(({ id_danChuyen, maHang }) => ({
          id_DanChuyen: id_danChuyen,
          maHang,
        })),
      // Each line has one order a day, for the item that it is sewing.
      'GET /zund/api/cutting/issues/commands': ({ query }) => [
        { id_LenhCap: productOf(query.maBoPhan, query.id_DanChuyen).id_danChuyen },
      ],
      'GET /zund/api/cutting/issues/commands/items': ({ query }) => {
        // The order's id is the id_danChuyen that the commands route gave out, so the product can
        // be found by it.
        const { maHang } = productOf(query.maBoPhan, query.id_LenhCap);
        return materials
          .filter(material => material.maHang === maHang)
          .map(({ id_NPL }) => ({ maQuyCach_VatTuGop: codeOf(id_NPL) }));
      },
      'GET /zund/api/cutting/issues/sizes': ({ query }): ReplyTo<typeof app.loadSizeColor> => {
        const { maHang, id_danChuyen } = productOf(query.maBoPhan, query.id_DanChuyen);
        const { colours, sizes } = items.find(item => item.maHang === maHang)!;
        // One row for each pair, colour by colour: two colours and three sizes give six rows.
        return colours.flatMap(tenMau_SanPham =>
          sizes.map(tenCo_SanPham => ({
            maBoPhan: query.maBoPhan,
            id_DanChuyen: id_danChuyen,
            tenMau_SanPham,
            tenCo_SanPham,
          })),
        );
      },
      'GET /zund/api/cutting/issues/items': ({ query }) => ({
        items: partsFor(
          query.maBoPhan,
          Number(query.id_DanChuyen),
          decodeURIComponent(query.tenMau_SanPham),
          decodeURIComponent(query.tenCo_SanPham),
          query.ngay,
        ) satisfies ReplyTo<typeof app.loadMauCoChiTiet>,
      }),
      'GET /zund/api/cutting/issues/baskets': ({ query }): ReplyTo<typeof app.loadPhoiKienVatTuGop> => {
        const tenMau_SanPham = decodeURIComponent(query.tenMau);
        const tenCo_SanPham = decodeURIComponent(query.tenCo);
        // The query names no branch, so it is taken from the first line that sews this product. If
        // there is none, the branch stays undefined and the baskets are filtered against that,
        // without a refusal.
        const branch = lines.find(({ phongBanID }) =>
          itemsOf(phongBanID).some(({ id_danChuyen }) => String(id_danChuyen) === query.id_DanChuyen),
        )?.maChiNhanh;
        return baskets.all
          .filter(basket => {
            // A basket itself knows only its size and lay. Branch, colour and material are reached
            // through the lay's plan and that plan's marker.
            const plan = planOf(lays.find(basket.id_ThuTuTrai));
            return (
              plan.maChiNhanh === branch &&
              markerOf(plan).maQuyCach_VatTu === query.maQuyCach_VatTu &&
              plan.tenMau_SanPham === tenMau_SanPham &&
              basket.tenCo_SanPham === tenCo_SanPham
            );
          })
          .map(basket => ({
            id_GioPhoiKien: basket.id_GioPhoiKien,
            soGio: String(basket.gioPhoiKien),
            viTri: basket.viTriPhoiKien,
            id_ThuTuTrai: basket.id_ThuTuTrai,
            tenMau_SanPham,
            tenCo_SanPham,
            maQuyCach_VatTu: Number(query.maQuyCach_VatTu),
            soLuong_SanPham: basket.soSanPham_PhoiKien,
            soLuong_DaCap: ofBasket(basket),
            isKhongPhoiKien: false,
          }));
      },
      'GET /zund/api/cutting/issues/baskets/:id': ({ params }): ReplyTo<typeof app.loadGioPhoiKien> => {
        const basket = baskets.find(params.id);
        return {
          soGio: String(basket.gioPhoiKien),
          viTri: basket.viTriPhoiKien,
          tenMau_SanPham: planOf(lays.find(basket.id_ThuTuTrai)).tenMau_SanPham,
          tenCo_SanPham: basket.tenCo_SanPham,
          soLuong_SanPham: basket.soSanPham_PhoiKien,
          soLuong_DaCap: ofBasket(basket),
        };
      },
      'POST /zund/api/cutting/issues': ({ body }) => {
        const { maBoPhan, id_DanChuyen } = body;
        // Keeps only the date, as in 2024-05-06 from 2024-05-06T07:00, because the sums of a day
        // compare this text exactly.
        const ngay = String(body.ngay).slice(0, 10);
        // Rows left at zero, or without a quantity, are dropped silently and don't cause a
        // refusal.
        const entries = (body.items as CapBTPItem[]).filter(({ soLuong }) => soLuong > 0);
        const added: PartIssue[] = [];
        for (const entry of entries) {
          const { id_GioPhoiKien, tenMau_SanPham, tenCo_SanPham, soLuong } = entry;
          // Parts may be issued without a basket; then only the line's plan limits them.
          const basket = id_GioPhoiKien ? baskets.find(id_GioPhoiKien) : undefined;
          // With 30 products in the basket and 20 issued, an entry of 11 makes 31 and is refused,
          // and the message tells that 10 are left.
          if (basket && ofBasket(basket) + soLuong > basket.soSanPham_PhoiKien) {
            const left = basket.soSanPham_PhoiKien - ofBasket(basket);
            throw new Refusal(409, 'CAP_409', `Giỏ ${basket.gioPhoiKien} chỉ còn ${left} sản phẩm`);
          }
          const maQuyCach_VatTu = String(entry.maQuyCach_VatTu);
          const item = partsFor(maBoPhan, id_DanChuyen, tenMau_SanPham, tenCo_SanPham, ngay).find(
            ({ maQuyCach_VatTuGop }) => String(maQuyCach_VatTuGop) === maQuyCach_VatTu,
          );
          // Entries accepted earlier in this request aren't among the issues yet, so partsFor
          // doesn't count them and they are added here.
          const others = sumOf(
            added.filter(
              issue => issue.maQuyCach_VatTu === maQuyCach_VatTu && issue.tenCo_SanPham === tenCo_SanPham,
            ),
          );
          // With 80 planned, 50 issued and 20 from earlier entries, 10 more are accepted and 11
          // are refused. A material that the product doesn't have in this colour is refused in the
          // same way.
          if (!item || item.soLuong_DaCap + others + soLuong > item.soLuong_KeHoach) {
            throw new Refusal(409, 'CAP_409', 'Số lượng cấp vượt kế hoạch của chuyền');
          }
          // The entry is spread first, so that the shortened day and the code as text replace
          // whatever it brought itself.
          added.push({ ...entry, maBoPhan, id_DanChuyen, ngay, maQuyCach_VatTu });
        }
        // Runs only when no entry was refused, so a refusal leaves the issues as they were.
        issues.push(...added);
      },
      'DELETE /zund/api/cutting/issues': ({ query }): ReplyTo<typeof app.xoaCapBTP> => {
        // All six fields must match. Several issues can do so, for example from different baskets,
        // and then all of them go.
        const isTaken = (issue: PartIssue) =>
          issue.maBoPhan === query.maBoPhan &&
          String(issue.id_DanChuyen) === query.id_DanChuyen &&
          issue.ngay === query.ngayCap &&
          issue.maQuyCach_VatTu === query.maQuyCach_VatTu &&
          issue.tenMau_SanPham === query.tenMau &&
          issue.tenCo_SanPham === query.tenCo;
        // Refills the same array instead of making a new one, because the functions above keep
        // reading this one.
        issues.splice(0, issues.length, ...issues.filter(issue => !isTaken(issue)));
        return { soLuong_CapNgay: 0 };
      },
    },
  };
};
