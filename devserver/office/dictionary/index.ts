/*
 * Serves a dictionary of trade terms that can be searched by page, and lets users with the right
 * add, change or delete terms. The terms are numbered when the area is created and then live in
 * memory. New and changed terms both go through `checked`, which validates the input and also
 * decides, from the term's type, whether the user's rights are enough.
 */
import type * as app from '@/features/office/dictionary/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal } from '../../http';
import { matchesSearch, passes, records } from '../../records';

const PAGE = 20;

const types = [
  { id_Dictionary_Type: 1, name: 'May' },
  { id_Dictionary_Type: 2, name: 'Cắt' },
  { id_Dictionary_Type: 3, name: 'Vải' },
  { id_Dictionary_Type: 4, name: 'Chất lượng' },
];

/** Terms by type, in the order of the types above. */
const terms: [engWord: string, vnWord: string][][] = [
  [
    ['Armhole', 'Vòng nách'],
    ['Back rise', 'Đáy sau'],
    ['Bartack', 'Bọ, đính bọ: đường may dày để giữ chắc miệng túi, đỉa quần'],
    ['Belt loop', 'Đỉa quần, con đỉa'],
    ['Buttonhole', 'Khuy áo, lỗ khuyết'],
    ['Collar stand', 'Chân cổ'],
    ['Cuff', 'Măng sét, cổ tay áo'],
    ['Hem', 'Lai, gấu'],
    ['Lining', 'Lớp lót'],
    ['Overlock stitch', 'Mũi vắt sổ'],
    ['Placket', 'Nẹp áo, trụ tay'],
    ['Seam allowance', 'Chừa đường may:\nphần vải từ đường may đến mép cắt'],
    ['Topstitch', 'Diễu, may diễu'],
    ['Yoke', 'Đô áo, cầu vai'],
  ],
  [
    ['Bundle', 'Bó hàng, tập bán thành phẩm'],
    ['Cutting table', 'Bàn cắt'],
    ['End bit', 'Đầu tấm, đầu khúc'],
    ['Fusing', 'Ép keo'],
    ['Lay', 'Lớp trải, bàn vải'],
    ['Marker', 'Sơ đồ cắt'],
    ['Notch', 'Dấu bấm'],
    ['Spreading', 'Trải vải'],
  ],
  [
    ['Grain line', 'Canh sợi'],
    ['Interlining', 'Keo, dựng'],
    ['Selvedge', 'Biên vải'],
    ['Shade band', 'Bảng ánh màu'],
    ['Shrinkage', 'Độ co rút'],
    ['Twill', 'Vải dệt chéo'],
  ],
  [
    ['Broken stitch', 'Đứt chỉ'],
    ['Colour fastness', 'Độ bền màu'],
    ['Inline inspection', 'Kiểm trên chuyền'],
    ['Puckering', 'Nhăn đường may'],
    ['Skipped stitch', 'Bỏ mũi'],
    ['Tolerance', 'Dung sai'],
  ],
];

/** Dictionary of English terms in the garment trade. Some users may add terms. */
export const dictionary: Area = () => {
  // The place of a group in `terms` selects its type, so both lists must keep the same order. IDs
  // run on across the groups: 'Bundle' opens the second group after 14 terms, so it gets type 2
  // and ID 15.
  const all = terms
    .flatMap((words, type) =>
      words.map(([engWord, vnWord]) => ({ engWord, vnWord, idTypeOfDic: types[type].id_Dictionary_Type })),
    )
    .map((word, index) => ({ id_Dictionary: index + 1, ...word }));
  const entries = records(all, 'id_Dictionary', 'DIC_404', 'Không tìm thấy từ này');

  // Returns only these three fields, so a request can't overwrite `id_Dictionary` or add fields of
  // its own.
  const checked = ({ engWord, vnWord, idTypeOfDic }: Record<string, any>, permissions: string[]) => {
    if (!engWord || !vnWord) throw new Refusal(400, 'DIC_01', 'Thiếu từ hoặc nghĩa của từ');
    // The comparison is strict: the number 1 is accepted, the text '1' is refused.
    if (!types.some(type => type.id_Dictionary_Type === idTypeOfDic))
      throw new Refusal(400, 'DIC_02', 'Ngành không hợp lệ');
    // Type 1 is open to all who reach this check; the other types need `dictionaryAdmin`.
    if (idTypeOfDic !== 1 && !permissions.includes('dictionaryAdmin'))
      throw new Refusal(403, 'NO_RIGHT', 'Bạn chỉ được sửa từ của ngành may');
    return { engWord, vnWord, idTypeOfDic };
  };
  const editors = ['dictionaryAdmin', 'dictionaryAddEdit'] as const;
  return {
    holders: {
      QEL000102: ['dictionaryView', 'dictionaryAddEdit'],
      QEL000429: ['dictionaryView', 'dictionaryAdmin'],
    },
    routes: {
      'GET /zund/api/dictionary': ({ query }): ReplyTo<typeof app.askEntries> => ({
        results: entries.page(query, PAGE, ({ engWord, vnWord, idTypeOfDic }) => [
          matchesSearch(query.search, engWord, vnWord),
          passes(query.idType, idTypeOfDic, '0'),
        ]),
      }),
      'GET /zund/api/dictionary/total': (): ReplyTo<typeof app.onGetTotalDictionary> => ({
        total: all.length,
      }),
      'GET /zund/api/dictionary/types': (): ReplyTo<typeof app.askTypes> => ({ results: types }),
      'POST /zund/api/dictionary': withRight(editors, ({ body }, { permissions }) => {
        // New terms go to the front of the list. If `checked` throws, nothing has been added yet.
        all.unshift({ id_Dictionary: entries.newId(), ...checked(body, permissions) });
      }),
      'PUT /zund/api/dictionary/:id': withRight(editors, ({ params, body }, { permissions }) => {
        const entry = entries.find(params.id);
        // The stored term is checked as well as the new values. Otherwise somebody limited to type
        // 1 could take over term 15, of type 2, by sending it with type 1. The second check stops
        // them from moving a term of type 1 to another type.
        checked(entry, permissions);
        Object.assign(entry, checked(body, permissions));
      }),
      'DELETE /zund/api/dictionary/:id': withRight('dictionaryAdmin', ({ params }) => {
        entries.remove(params.id);
      }),
    },
  };
};
