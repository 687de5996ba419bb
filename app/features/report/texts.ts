/** The titles of reports that the list of all reports leads to. */
export const texts = {
  sucChuaKho: 'Sức chứa kho',
  suDungMMTB: 'Sử dụng máy móc thiết bị',
};
