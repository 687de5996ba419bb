/**
 * Holds the menu's texts; `{where}` receives the places with unsent changes.
 */
export const texts = {
  title: 'Menu',
  functions: {
    admin: 'Quản trị',
    report: 'Báo cáo',
    news: 'Bản tin',
    shareApp: 'Chia sẻ ứng dụng',
  },
  unsent:
    'Có thay đổi chưa lưu xong trên máy chủ{where}. Nếu đăng xuất bây giờ, các thay đổi này có thể bị mất.',
};
