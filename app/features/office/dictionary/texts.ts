/**
 * Holds the Vietnamese wording of the tab, its form and its error messages, which index.ts
 * registers and other code reads as Strings.screens.dictionary.
 */
export const texts = {
  titleList: 'Từ điển',
  titleSearch: 'Tìm kiếm',
  modal: {
    titleAdd: 'Thêm từ',
    titleEdit: 'Sửa từ',
    titleTotalWord: 'Tổng số từ',
    placeHolderTypeOfDic: 'Chọn ngành',
    engText: 'Từ tiếng Anh',
    viText: 'Nghĩa tiếng Việt',
    titleDelete: 'Xóa từ',
    askDelete: 'Xóa từ này khỏi từ điển?',
  },
  error: {
    errEngText: 'Chưa nhập từ tiếng Anh',
    errViText: 'Chưa nhập nghĩa tiếng Việt',
    errTypeOfDic: 'Chưa chọn ngành',
  },
};
