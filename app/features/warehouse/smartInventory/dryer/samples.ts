const phong = { id_PhongSay: 1, tenPhongSay: 'Phòng sấy 1 - Bình Minh', maChiNhanh: '01' };
const place = { id_ViTri: 102, tenViTri: 'A1-2', sucChua: 300, phong };
const batch = {
  id_PhongSay: phong.id_PhongSay,
  id_ViTri: 107,
  tenViTri: 'B1-1',
  maHang: 'AK-2207',
  pO: 'PO-7101',
  tenPhongSay: phong.tenPhongSay,
  maChiNhanh: '01',
};

export const samples: Partial<App.Routes> = {
  DryerDiagramDetail: place,
  DryerAddItem: place,
  DryerCheckItem: { id_LoSay: 2 },
  DryerUpdateItem: { ...batch, id_LoSay: 3 },
  DryerExportItem: { ...batch, id_LoSay: 4, doAmThucTe: 11.4 },
};
