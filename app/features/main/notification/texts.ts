/**
 * Vietnamese label and empty-list text of the notification screen.
 */
export const texts = {
  label: 'Thông báo',
  empty: 'Bạn chưa có thông báo nào',
};
