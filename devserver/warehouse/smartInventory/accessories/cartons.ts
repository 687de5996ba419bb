/*
 * Serves the requests that look up, label, place and delete cartons and the accessories in them.
 * The handlers find the carton or item in the accessory stock, check the request and then change
 * that record directly, so there is no separate step for saving. Cartons and items draw on one
 * pool of QR codes, which is why both labelling routes go through the same check first. The routes
 * that change something are wrapped in `withRight` with `updateKhoPL`.
 */
import type { getListLocation } from '@/features/warehouse/smartInventory/accessories/placing/requests';
import type * as app from '@/features/warehouse/smartInventory/accessories/requests';

import { type Area, type ReplyTo, withRight } from '../../../area';
import { Refusal } from '../../../http';
import { part } from '../../../records';
import { accessoryStockOf, accessoryWarehouses } from './stock';

/** Cartons, the items in them, their labels and their places. */
export const cartons: Area = accounts => {
  const stock = accessoryStockOf(accounts);

  // Ensures that a code has one bearer, be it a carton or an item. `own` is the record about to be
  // labelled: sending its present code again passes, while a code found on another record is
  // refused. The comparison is by identity, so pass the record from the stock, not a copy.
  const refuseUsed = (qrcode: unknown, own?: object) => {
    // An empty code that nothing bears would otherwise pass and be stored as a label.
    if (!qrcode) throw new Refusal(400, 'QR_400', 'Mã QR trống');
    const bearer = stock.cartonWithCode(qrcode) ?? stock.itemWithCode(qrcode);
    if (bearer && bearer !== own) throw new Refusal(409, 'QR_409', 'Mã QR đã được sử dụng');
  };

  return {
    routes: {
      'GET /zund/api/kho-phu-lieu/scan-qrcode-carton': ({
        query,
      }): ReplyTo<typeof app.getCartonDetailWithQRCode> => {
        const carton = stock.cartonWithCode(query.qrcode);
        if (!carton) throw new Refusal(404, 'TH_404', 'Không tìm thấy thùng có mã này');
        return { result: { ...stock.told(carton), chiTiet_Carton: stock.contentsOf(carton) } };
      },
      'GET /zund/api/kho-phu-lieu/scan-qrcode-item': ({
        query,
      }): ReplyTo<typeof app.getAttachmentItemDetailWithQRCode> => {
        const result = stock.itemWithCode(query.qrcode);
        if (!result) throw new Refusal(404, 'PL_404', 'Không tìm thấy phụ liệu có mã này');
        return { result };
      },
      'GET /zund/api/kho-phu-lieu/chi-tiet-item-detail/:id': ({
        params,
      }): ReplyTo<typeof app.getAttachmentDetail> => ({ result: stock.item(params.id) }),
      'DELETE /zund/api/kho-phu-lieu/xoa-carton': withRight('updateKhoPL', ({ body: { id_Carton } }) => {
        // Items live inside their carton's record, so deleting a filled carton would take them
        // along.
        if (stock.cartons.find(id_Carton).items.length) {
          throw new Refusal(409, 'TH_409', 'Thùng đã có phụ liệu');
        }
        stock.cartons.remove(id_Carton);
        return { code: 200, message: 'Đã xóa thùng' };
      }),
      'DELETE /zund/api/kho-phu-lieu/xoa-item': withRight('updateKhoPL', ({ body }) => {
        stock.unpack(body.id_ItemDetail);
        return { code: 200, message: 'Đã xóa phụ liệu' };
      }),
      'PUT /zund/api/kho-phu-lieu/dan-qrcode-carton': withRight('updateKhoPL', ({ body }) => {
        const carton = stock.cartons.find(body.id_Carton);
        // Must come before the assignment; afterwards the carton itself would be found as the
        // bearer.
        refuseUsed(body.qrcode, carton);
        carton.qrCode = body.qrcode;
        return { code: 200, message: 'Dán mã QR thành công' };
      }),
      'PUT /zund/api/kho-phu-lieu/doi-qrcode-item-detail': withRight('updateKhoPL', ({ body }) => {
        // This request carries the ID in a nested `params` object of the body, but the new code at
        // the top level.
        const item = stock.item(body.params.id_ItemDetail);
        refuseUsed(body.qrcode, item);
        item.qrcode = body.qrcode;
        return { code: 200, message: 'Đổi mã QR thành công' };
      }),
      'GET /zund/api/kho-phu-lieu/danh-sach-vi-tri': ({ query }): ReplyTo<typeof getListLocation> => ({
        listKho: accessoryWarehouses,
        result: stock.locations.all
          .filter(({ id_Kho }) => String(id_Kho) === query.id_Kho)
          .map(at => part(at, 'id_ViTriKho', 'ma_ViTriKho', 'id_Kho', 'max_CBM')),
      }),
      'POST /zund/api/kho-phu-lieu/cap-nhat-vi-tri-carton': withRight(
        'updateKhoPL',
        ({ body: { id_ViTriKho, listCarton } }) => {
          // The warehouse is derived from the location and not read from the request, so a
          // carton's two fields can't contradict each other.
          const { id_Kho } = stock.locations.find(id_ViTriKho);
          // Looks up the whole list before changing anything, so a look-up that throws leaves the
          // cartons where they were.
          const moved = (listCarton as { id_Carton: number }[]).map(({ id_Carton }) =>
            stock.cartons.find(id_Carton),
          );
          for (const carton of moved) Object.assign(carton, { id_Kho, id_ViTriKho });
          return { code: 200, message: `Đã cập nhật vị trí ${moved.length} thùng` };
        },
      ),
    },
  };
};
