/**
 * Holds the calendar's Vietnamese wording, grouped by use; `waits` promises that an unconfirmed
 * entry stays on the phone and is sent again, which relies on the `changes` queue in `unsent.ts`.
 */
export const texts = {
  details: 'Chi tiết lịch',
  newEntry: 'Thêm lịch',
  report: 'Chưa nhập lịch 2 tuần',
  month: 'Tháng',
  tenViec: 'Tên công việc',
  filter: { apply: 'Áp dụng', time: 'Thời gian', timeRange: 'Khoảng thời gian' },
  messages: {
    saved: 'Đã lưu lịch',
    updated: 'Đã cập nhật lịch',
    waits: 'Máy chủ chưa xác nhận. Lịch được giữ trên điện thoại và sẽ tự gửi lại.',
  },
  errors: {
    invalidEndTime: 'Thời gian kết thúc phải sau thời gian bắt đầu',
    invalidEndLoopTime: 'Ngày kết thúc lặp lại đã qua',
    endLoopBeforeStart: 'Ngày kết thúc lặp lại không được trước ngày bắt đầu',
  },
};
