/** Titles that are used in both menus. */
export const texts = {
  operations: 'Kiểm tra thao tác',
  improvements: 'Kiểm tra cải tiến và ứng dụng TBCN',
};
