/*
 * Builds the comments that the news area starts with and hands them over as one record store.
 * Texts that wait for approval come first, with ids from 900 down; approved comments and their
 * replies follow, with ids from 800 down. A reply is an ordinary entry whose `parentId` isn't 0.
 * Of the writer only `maNS` is kept, so the routes look up name and picture when they answer.
 */
import type { ThreadComment } from '@/components/threads/comments/types';

import { shared } from '../../area';
import { colleagues } from '../../company';
import { day, pick, times } from '../../demo';
import { commentTexts, replyTexts } from '../../hrm/commentTexts';
import { records } from '../../records';

/**
 * News ids. They rely on the order of `drafts` in items.ts, where item `id` is made from draft `id
 * - 1`; moving those drafts puts the comments under the wrong story.
 */
const [MATCH, CANTEEN, SAFETY] = [1, 2, 3];

/** Readers' comments that wait for approval, the newest first. */
const waiting: [maNS: string, item: number, noiDung: string][] = [
  ['QEL000405', MATCH, 'Chuyền 5 cố lên!'],
  ['QEL000203', CANTEEN, 'Món canh chua hôm qua rất ngon, cảm ơn các cô chú nhà bếp.'],
  ['QEL000411', MATCH, 'Ai cần xem lịch thi đấu thì vào https://demo.invalid/lich-thi-dau nhé.'],
  ['QEL000304', SAFETY, 'Tổ bảo vệ đã đăng ký đủ người.'],
  ['QEL000102', MATCH, 'Phòng chất lượng xin đăng ký thêm một đội.'],
  ['QEL000405', CANTEEN, 'Có thể thêm món chay vào thứ Hai không ạ?'],
  ['QEL000412', SAFETY, 'Buổi tập huấn có tính giờ làm thêm không?'],
  ['QEL000203', MATCH, 'Kho nguyên phụ liệu sẽ bảo vệ chức vô địch!'],
  ['QEL000102', CANTEEN, 'Nhà ăn nên mở cửa sớm hơn 15 phút.'],
  ['QEL000304', MATCH, 'Bãi xe phía sau sẽ mở cho khán giả.'],
  ['QEL000405', SAFETY, 'Cho em hỏi tập trung ở cổng nào ạ?'],
  ['QEL000102', SAFETY, 'Tài liệu lần trước có lỗi ở trang 3.'],
  ['QEL000423', CANTEEN, 'Cơm hơi khô.\nMong nhà bếp điều chỉnh.'],
  ['QEL000203', SAFETY, 'Kho đã thay bình chữa cháy mới.'],
];

export type StoredComment = Pick<
  ThreadComment,
  'id' | 'parentId' | 'maNS' | 'noiDung' | 'createTime' | 'duyet'
> & { tinTucID: number };

/** The comments under the news, newest first; the first item has more than a page. */
export const newsCommentsOf = shared(() => {
  // Index 5 gets id 895 and `day(-2, 16)`: four comments a day, an hour apart.
  const all: StoredComment[] = waiting.map(([maNS, tinTucID, noiDung], index) => ({
    id: 900 - index,
    parentId: 0,
    maNS,
    tinTucID,
    noiDung,
    createTime: day(-1 - Math.floor(index / 4), 17 - (index % 4)),
    duyet: false,
  }));
  let id = 800;
  for (const tinTucID of times(48, number => number)) {
    // An item whose id divides by 5 gets no comments, which gives the app empty threads too.
    times(tinTucID === 1 ? 32 : tinTucID % 5, commentNumber => {
      const comment = {
        parentId: 0,
        tinTucID,
        maNS: pick(colleagues, commentNumber * 3 + tinTucID).maNS,
        noiDung: pick(commentTexts, commentNumber + tinTucID),
        createTime: day(-Math.ceil(commentNumber / 6) - tinTucID / 2, 17 - (commentNumber % 6)),
        duyet: true,
      };
      // Taken before the replies draw their ids, as they need it for `parentId`. Comment 7 gets
      // two replies (7 % 3 is 1, and 1 + 7 % 2 is 2), comment 4 gets one and comment 5 none.
      const parentId = id--;
      const replies = times(commentNumber % 3 === 1 ? 1 + (commentNumber % 2) : 0, number => ({
        ...comment,
        id: id--,
        parentId,
        maNS: pick(colleagues, commentNumber + number * 5).maNS,
        noiDung: pick(replyTexts, commentNumber + number),
      }));
      all.push({ ...comment, id: parentId }, ...replies);
    });
  }
  return records(all, 'id', 'COMMENT_GONE', 'Bình luận không còn nữa');
});
