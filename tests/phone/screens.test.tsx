import { act, create, type ReactTestRenderer, type ReactTestRendererJSON } from 'react-test-renderer';

import { AppRoot } from '@/AppRoot';
import { features } from '@/features/registered';
import { getCurrentRouteName, reset } from '@/navigation/NavigationService';

import { until, withBackEnd } from '../backEnd';

type Drawn = ReactTestRendererJSON | string | null;

withBackEnd();

/** Each screen is opened for the first record, whatever its area calls the number. */
const params = {
  id: 1,
  idThemGio: 1,
  id_DeNghiThanhToan: 1,
  id_Kttd: 1,
  id_PhieuXuat: 1,
  id_PhieuXuat_RaCong: 1,
  id_QuyetDinh: 1,
  maHang: 'AK-2207/01',
  maHang_ID: 1,
  loai: 1,
  loaiXNK: 1,
  title: 'Chi tiết',
  type: 'PXVT',
  username: 'QEL000001',
  year: 2026,
  data: { thang: 1, nam: 2026 },
  listDonVi: [],
  html: '<p>Phiếu lương</p>',
  salary: { maNS: 'QEL000102', hoTen: 'Lê Văn Bình' },
};

let app: ReactTestRenderer;
let requests = 0;
const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function (body) {
  requests++;
  this.addEventListener('loadend', () => requests--);
  send.call(this, body);
};

/** Until the screen's code and data have come. */
async function settle() {
  do await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  while (requests);
}

const children = (node: Drawn | Drawn[]): Drawn[] =>
  Array.isArray(node) ? node : (typeof node === 'object' && node?.children) || [];

const textsIn = (node: Drawn | Drawn[]): string[] =>
  typeof node === 'string' ? [node] : children(node).flatMap(textsIn);

/** Text that stands in no `Text`: the browser draws it, a phone closes the app. */
const looseTexts = (node: Drawn | Drawn[]): string[] =>
  typeof node === 'string'
    ? [node]
    : node && 'type' in node && node.type === 'Text'
      ? []
      : children(node).flatMap(looseTexts);

const host = (match: object) =>
  app.root.find(
    ({ type, props }) =>
      typeof type === 'string' && Object.entries(match).every(([key, value]) => props[key] === value),
  );

test('signs in and draws every screen', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  // That one of the main screen's tabs bears its name.
  jest.spyOn(console, 'warn').mockImplementation();
  await act(async () => {
    app = create(<AppRoot />);
  });
  await settle();
  await act(async () => host({ placeholder: 'Mã nhân sự' }).props.onChangeText('QEL000001'));
  await act(async () => host({ placeholder: 'Mật khẩu' }).props.onChangeText('demo123'));
  await act(async () => host({ accessibilityLabel: 'Đăng nhập' }).props.onClick());
  await until(async () => (await settle(), getCurrentRouteName() === 'Home'));

  const faults: Record<string, unknown[]> = {};
  const check = (name: string) => {
    const drawn = app.toJSON();
    const found = [...looseTexts(drawn), ...complaints.mock.calls.flat()];
    complaints.mockClear();
    if (textsIn(drawn).includes('Không mở được màn hình này')) found.push('not drawn');
    if (found.length) faults[name] = found;
  };
  check('Home');
  for (const name of features.flatMap(({ routes = {} }) => Object.keys(routes))) {
    if (name === 'AuthLoading') continue;
    await act(async () => reset(name as 'AuthReset', params));
    await settle();
    check(name);
  }
  expect(faults).toEqual({});
  await act(async () => app.unmount());
}, 120_000);
