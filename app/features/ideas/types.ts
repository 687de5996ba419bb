export const PREFIX = 'app/features/ideas/';

const unit = { maDonVi: '', tenDonVi: '' };
export type DonViItem = typeof unit;
export const units = { lst_donvi: [unit] };
