import { canImportProduct } from '../permissions';
import { cartonsRule, linesToMove } from './move';
import type { Target, TrucQuanCartonItem } from './types';

jest.mock('../permissions');
const allow = (right: boolean) => jest.mocked(canImportProduct).mockReturnValue(right);
beforeEach(() => void allow(true));

const cartons = (soLuong_Chuyen: number) => ({ soLuong_ConLai: 3, soLuong_Chuyen }) as TrucQuanCartonItem;
const place = (id: number) => ({ id, maViTri: 'TP-A1', maChiNhanh: '01' }) as Target;

const move = (
  id_ThongTinPO: number | undefined,
  target: Target | undefined,
  ...lines: TrucQuanCartonItem[]
) => linesToMove({ id_ViTriKho: 5, id_ThongTinPO, target, lines }, cartonsRule);

test('moves only the quantities that were entered', () => {
  const lines = [cartons(3), cartons(0)];
  expect(move(1, place(6), ...lines)).toEqual({ lines: [lines[0]], refusal: undefined });
});

test('reports one error at a time', () => {
  allow(false);
  expect(move(undefined, undefined).refusal).toBe('Tài khoản chưa được phân quyền');
  allow(true);
  expect(move(undefined, undefined).refusal).toBe('Chưa chọn PO');
  expect(move(1, undefined, cartons(4)).refusal).toBe('Vui lòng chọn 1 vị trí');
  expect(move(1, place(5), cartons(4)).refusal).toBe('Nhập quá số lượng tại vị trí');
  expect(move(1, place(5), cartons(3)).refusal).toBe('Bạn đã chọn vị trí trùng với vị trí hiện tại');
});
