export const texts = {
  document: {
    title: 'Văn bản nội bộ',
    titleSearch: 'Tìm trong trích yếu, số văn bản',
    details: 'Chi tiết văn bản',
    download: 'Tải về',
  },
  documentDetails: {
    soCongVan: 'Số văn bản',
    ngayCongVan: 'Ngày văn bản',
    loaiVanBan: 'Loại văn bản',
    nhomVanBan: 'Nhóm văn bản',
    noiBanHanh: 'Nơi ban hành',
    nguoiChuTri: 'Người chủ trì',
    doKhan: 'Độ khẩn',
    trichYeu: 'Trích yếu',
    taiLieu: 'Tài liệu đính kèm',
  },
};
