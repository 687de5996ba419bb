/*
 * Makes 48 news items out of eight drafts, so that the list has several pages with every kind of
 * content. The drafts are used in turn, six times over, and dates, view counts and media paths are
 * computed from the item's id. The result is therefore the same at each start, apart from what
 * `day` makes of the current date.
 */
import type { NewsDetailItem } from '@/features/office/news/types';

import { day, pick, times } from '../../demo';

/**
 * `loai` decides how an answer is read: 0 means no survey, 1 a yes/no question with its labels in
 * `question`, and 2 or 3 a choice from `options`.
 */
type Survey = Pick<NewsDetailItem, 'loai' | 'question' | 'options'>;

/**
 * Spread into other surveys and items, which then share its `question` and `options` objects.
 * Replace these in a copy rather than changing them in place.
 */
const noSurvey: Survey = { loai: 0, question: { yes: '', no: '' }, options: [] };

/**
 * What differs between stories. `pictures` and `videos` are numbers of files, from which
 * `makeItems` forms the paths; without a `type` the item becomes 'news'.
 */
interface Draft {
  type?: 'audio' | 'video';
  nhom: string;
  tieuDe: string;
  noiDung: string;
  pictures?: number;
  videos?: number;
  survey?: Survey;
}

/**
 * Option ids follow the order of the labels from 1, so 'Bún riêu' below has id 2. Answers refer to
 * these ids, and a label inserted in front shifts them.
 */
const choices = (loai: number, ...labels: string[]): Survey => ({
  ...noSurvey,
  loai,
  options: labels.map((noi_dung, index) => ({ id: index + 1, noi_dung })),
});

/**
 * The first three must keep their places, since comments.ts addresses them as news 1, 2 and 3. The
 * eighth is used for the ids that divide by 8, which are the ones left unconfirmed.
 */
const drafts: Draft[] = [
  {
    nhom: 'Thể thao',
    tieuDe: 'Giải bóng đá Xưởng may Bình Minh 2026',
    noiDung:
      'Giải bóng đá mini năm nay có 12 đội tham dự. Trận mở màn diễn ra lúc 17 giờ thứ Bảy tại sân phía sau xưởng.\nLịch thi đấu:\nhttps://demo.invalid/lich-thi-dau\nMời cả nhà đến cổ vũ!',
    pictures: 5,
  },
  {
    nhom: 'Đời sống',
    tieuDe: 'Thực đơn mới của nhà ăn từ tháng này',
    noiDung:
      'Từ tháng này nhà ăn có thêm món chay vào thứ Hai và thứ Năm, và mỗi tuần một món theo yêu cầu. Bạn muốn có thêm món nào?',
    pictures: 1,
    survey: choices(2, 'Canh chua cá', 'Bún riêu', 'Cơm tấm', 'Mì xào rau'),
  },
  {
    nhom: 'An toàn',
    tieuDe: 'Tập huấn phòng cháy chữa cháy quý 3',
    noiDung:
      'Buổi tập huấn bắt đầu lúc 14 giờ thứ Tư, tập trung ở cổng chính. Mỗi tổ cử ít nhất hai người; thời gian tập huấn được tính giờ công.',
    pictures: 2,
    videos: 1,
    survey: { ...noSurvey, loai: 1, question: { yes: 'Tôi sẽ tham gia', no: 'Tôi không tham gia được' } },
  },
  {
    type: 'audio',
    nhom: 'Phát thanh',
    tieuDe: 'Bản tin phát thanh đầu tuần',
    noiDung: 'Điểm tin sản xuất, lịch xe đưa đón và thời tiết trong tuần.',
  },
  {
    type: 'video',
    nhom: 'Kỹ thuật',
    tieuDe: 'Thao tác tra tay áo đúng cách',
    noiDung: 'Ba lỗi thường gặp khi tra tay áo và cách tránh, do Phòng Kỹ thuật hướng dẫn.',
    videos: 1,
  },
  {
    nhom: 'Công đoàn',
    tieuDe: 'Chọn ngày tổ chức ngày hội gia đình',
    noiDung:
      'Ngày hội gia đình năm nay có gian hàng trò chơi cho các cháu. Ngày nào thuận tiện cho bạn nhất?',
    pictures: 3,
    survey: choices(3, 'Thứ Bảy tuần này', 'Chủ nhật tuần này', 'Chủ nhật tuần sau'),
  },
  {
    nhom: 'Sản xuất',
    tieuDe: 'Chuyền may 5 vượt kế hoạch ba tuần liền',
    noiDung:
      'Nhờ bố trí lại vị trí cấp bán thành phẩm, chuyền may 5 giảm được 12 % thời gian chờ. Cách làm này sẽ được áp dụng cho các chuyền khác từ tuần sau.\n\nTài liệu: https://demo.invalid/bo-tri-chuyen',
    videos: 4,
  },
  {
    nhom: 'Thông báo',
    tieuDe: 'Thay đổi giờ xe đưa đón tuyến Sông Hậu',
    noiDung: 'Xe tuyến Sông Hậu khởi hành lúc 6 giờ 10 thay vì 6 giờ 20. Các điểm đón không thay đổi.',
  },
];

/** The news, the latest first. */
export const makeItems = () =>
  times(48, id => {
    // The counts and the survey are taken out here so that `texts` holds just `nhom`, `tieuDe` and
    // `noiDung` when it is spread into the item.
    const { type = 'news', pictures = 0, videos = 0, survey, ...texts } = pick(drafts, id - 1);
    // Which round through the drafts this is. Item 11 uses the third draft again, and ceil(11 / 8)
    // = 2 adds '(số 2)' to its title; items 1 to 8 keep the plain title.
    const issue = Math.ceil(id / drafts.length);
    return {
      id,
      type,
      ...texts,
      tieuDe: issue > 1 ? `${texts.tieuDe} (số ${issue})` : texts.tieuDe,
      coverImage: type === 'video' ? 'y_tuong/tin_tuc.mp4' : pictures ? `posts/Tin ${id}.png` : '',
      createTime: day(-id / 2 - 1, 9),
      // Some news are visible before they are confirmed.
      confirmTime: id % 8 ? day(-id / 2, 7 + (id % 9)) : null,
      luotXem: 40 + ((id * 37) % 300),
      images: times(pictures, number => ({ data: `posts/Ảnh ${id}-${number}.png` })),
      videos: times(videos, number => ({ id: number, urlVideo: `y_tuong/tin_tuc_${number}.mp4` })),
      isMCQ: !!survey,
      ...(survey ?? noSurvey),
    };
  });
