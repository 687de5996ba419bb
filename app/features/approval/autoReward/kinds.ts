import { AppColors } from '@/theme';
import { asText } from '@/utils/common';
import { phrase } from '@/utils/phrase';

import type { KhenThuongTuDongItem, RewardEntry } from './types';

/** The three kinds of entry: each has its tab, its lists, its own id and its number, `loai`. */
export const rewardKinds = [
  {
    loai: 1,
    tab: 'KTTD_DETAIL_CA_NHAN',
    name: 'Cá nhân',
    heading: 'Danh sách cá nhân',
    add: { label: 'Thêm cá nhân', icon: 'person', color: AppColors.secondary2 },
    list: 'listCaNhan',
    id: 'id_KTTD_CaNhan',
    waiting: (run: KhenThuongTuDongItem) => run.soLuong_CaNhan - run.soLuong_CaNhan_DaDuyet,
    title: ({ hoTen }: RewardEntry) => hoTen,
    description: ({ tenPhongBan, tenDonVi, ghiChu }: RewardEntry) =>
      phrase`Bộ phận: ${tenPhongBan}\nĐơn vị: ${tenDonVi}\n${ghiChu}`,
  },
  {
    loai: 2,
    tab: 'KTTD_DETAIL_PHONG_BAN',
    name: 'Phòng ban',
    heading: 'Danh sách phòng ban',
    add: { label: 'Thêm phòng ban', icon: 'people', color: AppColors.deepAccent },
    list: 'listPhongBan',
    id: 'id_KTTD_PhongBan',
    waiting: (run: KhenThuongTuDongItem) => run.soLuong_PhongBan - run.soLuong_PhongBan_DaDuyet,
    title: ({ tenPhongBan, tenDonVi }: RewardEntry) => phrase`${tenPhongBan} - ${tenDonVi}`,
    description: ({ ghiChu }: RewardEntry) => ghiChu,
  },
  {
    loai: 3,
    tab: 'KTTD_DETAIL_DON_VI',
    name: 'Đơn vị',
    heading: 'Danh sách đơn vị',
    add: { label: 'Thêm đơn vị', icon: 'home', color: AppColors.mangoTango },
    list: 'listDonVi',
    id: 'id_KTTD_DonVi',
    waiting: (run: KhenThuongTuDongItem) => run.soLuong_DonVi - run.soLuong_DonVi_DaDuyet,
    title: ({ tenDonVi }: RewardEntry) => asText(tenDonVi).trim(),
    description: ({ ghiChu }: RewardEntry) => ghiChu,
  },
] as const;

export type RewardKind = (typeof rewardKinds)[number];
