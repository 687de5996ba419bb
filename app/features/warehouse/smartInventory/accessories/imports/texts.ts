export const RETURNS = 'Nhập lại sau sản xuất';
export const ARRIVALS = 'Nhập chuyển nội bộ';
