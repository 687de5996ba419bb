/*
 * Sample charts are kept in a record under a descriptive key, in two shapes: categories with
 * series, or slices of a whole. Several of them draw on one table of branches, split below into
 * parallel arrays in which the same index means the same branch. The rest carry their own numbers,
 * chosen around awkward input such as nulls, zeros, a negative amount, a single column and no
 * rows. Everything is computed once when the module loads.
 */
import type { Figure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { percentOf } from '@/utils/numbers';

/**
 * Each row holds a name, the plan and the amount done. Three rows are special: "Long An" has a
 * negative result, "Tân Phú" a plan of 0, and "QEL 12" no result yet, which is null and not 0. The
 * const assertion keeps the rows as tuples, so that destructuring below yields a string and
 * numbers instead of a mixture.
 */
const branches = [
  ['QEL 1', 5200, 5350],
  ['QEL 2', 4800, 4100],
  ['May Đồng Nai', 3900, 4020],
  ['QEL 5', 6100, 5500],
  ['Bến Lức', 2500, 2610],
  ['QEL 7', 4100, 3900],
  ['QEL 8', 3300, 3450],
  ['Long An', 4700, -620],
  ['QEL 10', 5900, 6200],
  ['Tân Phú', 0, 1500],
  ['QEL 12', 3600, null],
  ['Wash', 1800, 1750],
] as const;
/**
 * Also the categories of charts with hand-written values, which hold twelve numbers for a series,
 * or thirteen where an average is appended. A branch added above needs a value in each of those as
 * well.
 */
const names = branches.map(([name]) => name);
/**
 * The five-series chart scales these by 100 to 122 percent, depending on series and branch: for
 * "QEL 1" the first series gives 5200 and the second 5200 * 107 / 100 = 5564. A plan of 0 stays 0
 * in all five.
 */
const plan = branches.map(([, keHoach]) => keHoach);
/**
 * The chart of several lines takes absolute values of these, turning -620 into 620, while its
 * guard lets null through as a gap instead of making it 0.
 */
const done = branches.map(([, , thucHien]) => thucHien);
/**
 * Whole percentages of the plan: 5350 of 5200 is about 102.9 and becomes 103, and -620 of 4700
 * becomes -13, which the first chart colours as danger. The points of the several-lines chart
 * multiply them by 60 to bring them near the height of the amounts, so 103 is drawn at 6180.
 */
const reached = branches.map(([, keHoach, thucHien]) => {
  const percent = percentOf(thucHien, keHoach);
  // The guard passes a missing percentage on as it is, where Math.round would turn undefined into
  // NaN.
  return percent && Math.round(percent);
});

/**
 * Above 100 is success, below 95 is danger, and 95 to 100 inclusive is yellow2; an unknown share
 * counts as success and must be tested first. Against the plan of 300, a stack of 268 + 12 = 280
 * is about 93 percent and gets danger, 310 gets success, and exactly 300 gets yellow2. The colours
 * there are worked out from the stack totals, not from the upper segment's own values.
 */
const outputColor = (share: number | undefined) =>
  share === undefined || share > 100 ? AppColors.success : share < 95 ? AppColors.danger : AppColors.yellow2;

/** The reports' most difficult charts, by what makes them difficult. */
export const figures: Record<string, Figure> = {
  'Cột nhóm, phần trăm phía trên': {
    title: 'DOANH THU THÁNG 7/2026',
    unit: 'Tỷ VNĐ',
    categories: names,
    series: [
      { name: 'KH', values: plan, color: AppColors.orangeMVA, quiet: true },
      { name: 'TH', values: done, color: AppColors.success, quiet: true },
      {
        name: '%',
        values: reached,
        draw: 'texts',
        unit: '%',
        colors: reached.map(percent => ((percent ?? 0) < 0 ? AppColors.danger : undefined)),
      },
    ],
  },
  'Năm dãy cột': {
    categories: names,
    series: ['TH', 'KH', 'CK', 'LK', 'TT'].map((name, seriesIndex) => ({
      name,
      values: plan.map((value, index) =>
        Math.round((value * (100 + ((seriesIndex * 7 + index * 5) % 23))) / 100),
      ),
    })),
  },
  'Cột và đường trên trục riêng': {
    unit: 'Nghìn USD',
    categories: names.slice(0, 8),
    series: [
      { name: 'Doanh số', values: plan },
      { name: 'Tỷ lệ đạt', values: reached, draw: 'line', unit: '%', ownAxis: true },
    ],
  },
  'Trục riêng có số': {
    categories: Array.from({ length: 12 }, (_, month) => `T${month + 1}`),
    series: [
      { name: 'Năng lực', values: [31, 28, 36, 40, 42, 39, 44, 41, 38, 45, null, null], quiet: true },
      {
        name: 'Tỷ lệ lỗi (%)',
        values: [3.1, 2.8, 2.9, 3.6, 4.2, 3.3, 2.1, 1.9, 2.2, 1.7, null, null],
        draw: 'line',
        quiet: true,
        ownAxis: true,
      },
    ],
  },
  'Cột chồng': {
    title: 'LAO ĐỘNG ĐI LÀM',
    categories: names,
    series: [
      { name: 'Gián tiếp', values: [45, 38, 27, 50, 21, 33, 30, 41, 47, 18, 29, 12] },
      { name: 'Phụ trợ', values: [188, 170, 155, 195, 135, 161, 152, 179, 185, 124, 0, 120] },
      { name: 'Công nhân', values: [912, 805, 611, 1004, 402, 688, 590, 850, 960, 310, 520, 180] },
    ],
    stacked: true,
  },
  'Sản lượng cụm và mức kế hoạch': {
    categories: ['Cắt gọt', 'Thân trước', 'Thân sau', 'Tay', 'Ráp hoàn chỉnh'],
    series: [
      { name: 'Chất lượng', values: [12, 20, 0, 8, 15], color: AppColors.orange },
      {
        name: 'Sản lượng',
        values: [268, 290, 310, 232, 285],
        labels: ['280', '310', '310', '240', '300'],
        colors: [280, 310, 310, 240, 300].map(made => outputColor(percentOf(made, 300))),
        color: AppColors.success,
      },
    ],
    stacked: true,
    levels: [{ name: 'Kế hoạch', value: 300, color: AppColors.navyBlue }],
  },
  'Dự báo sức chứa kho': {
    title: 'BIỂU ĐỒ DỰ BÁO SỨC CHỨA KHO',
    categories: ['w31', 'w32', 'w33', 'w34', 'w35', 'w36'],
    series: [
      { name: 'Sức chứa', values: [95, 80, 120, 45, 85, 62], unit: '%', color: AppColors.blueFacebook },
    ],
    levels: [{ name: 'Ngưỡng', value: 90, color: AppColors.danger }],
    max: 100,
  },
  'Sức chứa đã dùng': {
    categories: ['01/2026', '02/2026', '03/2026', '04/2026', '05/2026'],
    series: [
      { name: 'Kế hoạch', values: [1200, 1200, 1350, 1350, 1500], color: AppColors.lightGrey, quiet: true },
      { name: 'Sử dụng', values: [860, 1010, 1420, 1199, null], color: AppColors.blueFacebook },
    ],
    lying: true,
  },
  'Nhiều đường': {
    categories: names,
    series: [
      { name: 'TH', values: done.map(value => value && Math.abs(value)), draw: 'line' },
      { name: 'KH', values: plan, draw: 'line' },
      {
        name: 'Đạt',
        values: reached.map(percent => (percent === undefined ? null : percent * 60)),
        labels: reached.map(percent => `${percent}%`),
        draw: 'points',
        color: AppColors.black,
      },
    ],
  },
  'Điểm đánh giá và trung bình': {
    categories: [...names, 'TB QEL'],
    series: [
      {
        name: 'Điểm',
        values: [85.5, 91.25, 88, 79.33, 95, 90.5, 84, 87.75, 92, 81, 0, 88.4, 86.1],
        draw: 'line',
        color: AppColors.navyBlue,
      },
    ],
    levels: [{ name: 'Trung bình', value: 86.1, color: AppColors.yellow2 }],
  },
  'Tròn, nhiều phần nhỏ': {
    title: 'TOP 10 KHÁCH HÀNG',
    slices: [
      'Bắc Hải Sport',
      'Lông Vũ',
      'Sao Mai Outdoor',
      'An Khang',
      'Đại Dương Xanh',
      'Hoa Sen Kids',
      'Phương Nam',
      'Tre Việt',
      'Minh Châu',
      'Khách lẻ',
    ].map((name, index) => ({ name, value: Math.round(98000 / (index + 1) ** 1.3) })),
  },
  Vòng: {
    title: 'SỨC CHỨA PHÒNG SẤY',
    slices: [
      { name: 'Đang sấy', value: 148, color: AppColors.heart },
      { name: 'Trống', value: 52, color: AppColors.secondary2 },
    ],
    ring: true,
  },
  'Một phần duy nhất': {
    slices: [
      { name: 'Đủ giờ sấy', value: 1240 },
      { name: 'Chưa đủ', value: 0 },
    ],
  },
  'Một cột': {
    categories: ['NĂM 2026'],
    series: [
      { name: 'KH', values: [48210] },
      { name: 'TH', values: [45122.5] },
    ],
  },
  'Tất cả bằng 0': { categories: ['8h', '9h', '10h'], series: [{ name: 'Lỗi', values: [0, 0, 0] }] },
  'Không có dòng nào': { categories: [], series: [] },
};
