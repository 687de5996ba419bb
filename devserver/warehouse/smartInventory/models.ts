/*
 * Serves an in-memory list of 120 generated models, each with the largest quantity that a location
 * takes of it, and lets the app page through the list, add a model or change a capacity. The list
 * is created inside the area function, so changes last as long as the routes that close over it.
 * Both writing routes send the typed capacity through one check.
 */
import type * as app from '@/features/warehouse/smartInventory/models/requests';

import type { Area, ReplyTo } from '../../area';
import { times } from '../../demo';
import { Refusal } from '../../http';
import { matchesSearch, records } from '../../records';

/** Capacity of a location for each model of fabric. */
export const models: Area = () => {
  // The capacity stays between 1200 and 3599: number 20 gives 1200 + (2600 % 2400) = 1400.
  const held = records(
    times(120, number => ({ modelNo: `MD-${99 + number}`, soLuong_Max: 1200 + ((number * 130) % 2400) })),
    'modelNo',
    'MD_404',
    'Không tìm thấy model',
  );
  /** Reads the capacity, which the app sends as text. */
  const capacity = (typed: unknown) => {
    const amount = Number(typed);
    // Written as a negated comparison so that NaN is refused too: "abc" or a missing value becomes
    // NaN, and NaN > 0 is false. An empty text becomes 0 and is refused as well.
    if (!(amount > 0)) throw new Refusal(400, 'MD_400', 'Sức chứa tối đa không hợp lệ');
    return amount;
  };
  return {
    routes: {
      'GET /zund/api/smart-inventory/danh-muc-suc-chua': ({
        query,
      }): ReplyTo<typeof app.getListModelStart> => ({
        result: held.page(query, 50, ({ modelNo }) => [matchesSearch(query.search, modelNo)]),
      }),
      'POST /zund/api/smart-inventory/danh-muc-suc-chua': ({ body: { modelNo, soLuong_Max } }) => {
        if (!modelNo) throw new Refusal(400, 'MD_400', 'Vui lòng nhập mã model');
        // `modelNo` is the key by which records are found, so it has to stay unique.
        if (held.all.some(model => model.modelNo === modelNo)) {
          throw new Refusal(409, 'MD_409', 'Mã model đã tồn tại');
        }
        // The argument is evaluated before `unshift` runs, so a refused capacity adds nothing.
        held.all.unshift({ modelNo, soLuong_Max: capacity(soLuong_Max) });
        return { code: 200, message: 'Thêm model thành công' };
      },
      'PUT /zund/api/smart-inventory/danh-muc-suc-chua': ({ body: { modelNo, soLuong_Max } }) => {
        // The record is looked up first and the capacity checked second; a refused capacity leaves
        // the old value in place.
        held.find(modelNo).soLuong_Max = capacity(soLuong_Max);
        return { code: 200, message: 'Cập nhật sức chứa thành công' };
      },
    },
  };
};
