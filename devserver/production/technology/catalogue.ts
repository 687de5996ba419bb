/*
 * Holds the fixed criteria for both kinds of check and the list of instruction videos. `grouped`
 * flattens named groups into rows with numeric ids, which saved results and photos refer to, so
 * reordering entries changes what an id means.
 */
import { IMPROVEMENTS, OPERATIONS } from '@/features/production/technology/types';

/**
 * The id is ten times the group's position plus the entry's index, so the third entry of the
 * second group is 22. A group may hold at most ten entries before its ids run into the next
 * group's. `add` is spread last to replace the blank names.
 */
const grouped = <Entry>(groups: Record<string, Entry[]>, add: (entry: Entry) => object) =>
  Object.entries(groups).flatMap(([nhomTieuChi, entries], group) =>
    entries.map((entry, index) => ({
      id_TieuChi: 10 * (group + 1) + index,
      nhomTieuChi,
      tenTieuChi: '',
      tenTieuChiPhu: '',
      ...add(entry),
    })),
  );

/** Criteria by kind of check. */
export const criteriaOf = {
  [OPERATIONS]: grouped(
    {
      'Công tác chuẩn bị': ['Họp triển khai mã hàng', 'Máy móc lắp đặt đủ', 'Bán thành phẩm theo bó'],
      'Thao tác chuẩn': [
        'Đặt bán thành phẩm trong tầm tay',
        'So mép trước khi may',
        'Lấy hàng bằng hai tay',
        'Cắt chỉ hai đầu',
        'Không tháo bó, không chọn hàng',
      ],
    },
    tenTieuChi => ({ tenTieuChi }),
  ),
  [IMPROVEMENTS]: grouped(
    {
      'Cụm cổ': [
        ['May lộn lá cổ', 'Rập nhựa có rãnh'],
        ['Diễu lá cổ', 'Cữ mí 2 mm'],
      ],
      'Cụm túi': [
        ['May nắp túi', 'Máy lập trình'],
        ['Đóng túi', 'Dưỡng định vị túi'],
        ['Ủi miệng túi', 'Gá ủi nhiệt'],
      ],
      'Cụm lai': [['Cuốn lai', 'Cữ cuốn lai 15 mm']],
    },
    ([tenTieuChi, tenTieuChiPhu]) => ({ tenTieuChi, tenTieuChiPhu }),
  ),
};

/**
 * Ids count from 0 within a cluster but file names count from 1: 'Tra cạp' has id 20 and the file
 * `thao_tac_21.mp4`.
 */
export const videos = Object.entries({
  'Cổ, mũ': ['May lộn lá cổ', 'Tra cổ vào thân', 'Luồn dây mũ'],
  Cạp: ['Tra cạp', 'Đóng dây lưng'],
  'Túi, nắp túi': ['Đóng túi đắp'],
}).flatMap(([tenCum, names], cluster) =>
  names.map((tenCongDoan, index) => ({
    tenCum,
    id_CongDoan: 10 * (cluster + 1) + index,
    tenCongDoan,
    duongDan_File: `y_tuong/thao_tac_${cluster + 1}${index + 1}.mp4`,
  })),
);
