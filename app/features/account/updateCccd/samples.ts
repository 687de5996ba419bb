/** What the phones' test opens the screens with: records the stand-in back end has. */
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
