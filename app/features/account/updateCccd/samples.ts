/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  UpdateCCCD_ScanQR: {
    data: {
      idNhanSu: 811,
      createdAt: '',
      hoTen: 'Võ Thị Mai',
      diaChi: 'Ấp 2, xã Bình Minh, Vĩnh Long',
      cccd: '079195555811',
      cmnd: '331000811',
    },
  },
};
