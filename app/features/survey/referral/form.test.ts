/*
 * Checks the way of a referral through the form: from the held record to the fields, then to the
 * refusals or the saved object.
 */
import { fieldsOf, refusalsOfReferral, toSave } from './form';

const held = {
  id: 7,
  hoTen: 'Lê Út',
  namSinh: 1998,
  soDienThoai: '0912 345',
  hocVan: 'Lớp 12',
  diaChi: '',
  viTriCongViec: 'Công nhân may',
  idKhuVucLV: 2,
  gioiThieuBanThan: 'Có nghề',
  createdAt: '',
  created_MaNS_ID: 405,
  hoTen_NguoiGioiThieu: 'Võ Thị Mai',
  tenDonViCha_NguoiGioiThieu: '',
};

// Three names differ between the two sides: `viTriCongViec`, `idKhuVucLV` and `gioiThieuBanThan`
// become `viTriCV`, `khuVuc` and `gioiThieu`.
test('a referral is saved under the names the back end has for it, its phone as it was typed', () =>
  expect(toSave(fieldsOf(held))).toEqual({
    id: 7,
    hoTen: 'Lê Út',
    namSinh: 1998,
    soDienThoai: '0912 345',
    hocVan: 'Lớp 12',
    diaChi: '',
    viTriCV: 'Công nhân may',
    khuVuc: 2,
    gioiThieu: 'Có nghề',
  }));

// Each case overrides some fields of a valid referral. The messages are compared in the order in
// which `refusalsOfReferral` lists its checks.
test.each([
  [{}, []],
  [{ hoTen: ' ', hocVan: '' }, ['Thiếu họ tên', 'Thiếu học vấn']],
  [{ namSinh: '' }, ['Thiếu năm sinh']],
  [{ namSinh: '0' }, ['Thiếu năm sinh']],
  [{ soDienThoai: '', khuVuc: undefined }, ['Thiếu số điện thoại', 'Thiếu khu vực làm việc']],
  [{ diaChi: '', viTriCV: '', gioiThieu: '' }, []],
])('with %j entered it is refused for %j', (entered, refusals) =>
  expect(Object.values(refusalsOfReferral({ ...fieldsOf(held), ...entered }))).toEqual(refusals),
);
