import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import * as actions from './actions';
import { updateVPS_State } from './slice';
import type { VPSDetailReply } from './types';
import { bringDocument } from './viewer/actions';

withBackEnd();
beforeAll(startFeatures);

const office = () => AppStore.getState().VPS_Reducer;
const search = {
  idNguon: 0,
  idBoPhan: 0,
  idLoaiVanBan: 0,
  noiDung: '',
  size: 20,
  status_route: 'VPS',
};

test('doesn’t sign in users without a login name to the digital office', async () => {
  expect(await dispatchAndWait(actions.VPS_traCuu_Chung(false, search))).toBe(false);
  expect(office()).toMatchObject({ errorCode: 'KX', requesting: false });
});

describe('signed in', () => {
  beforeAll(() => dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' })));

  test('signs in on the first requests, and replaces a rejected token once', async () => {
    await Promise.all(
      [actions.getDM_Filter_VPS(), actions.VPS_traCuu_Chung(false, search)].map(dispatchAndWait),
    );
    const { tokenApi, countVBChoDuyet, data, dm_filter } = office();
    expect(countVBChoDuyet).toBeGreaterThan(0);
    expect(data.results).toHaveLength(20);
    expect(dm_filter.nguonVanBan.map(({ ID }) => ID)).toEqual([0, 1, 2, 3, 4]);

    AppStore.dispatch(updateVPS_State({ tokenApi: 'Bearer old' }));
    expect(await dispatchAndWait(actions.VPS_traCuu_Chung(true, search))).toBe(true);
    expect(office().data.results).toHaveLength(40);
    expect(office().tokenApi).not.toBe(tokenApi);

    await fault('GET /vps/api/tracuu', { status: 401 });
    expect(await dispatchAndWait(actions.VPS_traCuu_Chung(false, search))).toBe(false);
    expect(office()).toMatchObject({ errorCode: 'VPS_09', data: { page: 2 } });
  });

  test('shows a document without its files if they fail to load', async () => {
    await fault('GET /vps/api/:kind/files', { status: 500 });
    let reply: VPSDetailReply | undefined;
    const key = { Id_VanBan: 20, ID_Nguon: 1 };
    await dispatchAndWait(actions.onGetChitiet_ChoThamDinh_ById_VBM(key, shown => (reply = shown)));
    expect(reply).toMatchObject({
      detail: { approvers: [{ isDuyet: true }, { isDuyet: false }] },
      buttons: { NutDuyet: { Active: 1 } },
    });
    expect(reply!.files).toBeUndefined();
  });

  test.each([
    ['null', {}],
    ['"Bảo trì"', undefined],
  ])('of buttons told as %s are known: %j', async (page, buttons) => {
    await fault('GET /vps/api/:kind/buttons', { page });
    const shown = jest.fn();
    await dispatchAndWait(actions.onGetChitiet_ChoThamDinh_ById_VBM({ Id_VanBan: 20, ID_Nguon: 1 }, shown));
    expect(shown.mock.lastCall[0].buttons).toEqual(buttons);
  });

  test.each(['', '"Bảo trì"'])('nothing is decided on a document told as %j', async page => {
    await fault('GET /vps/api/vanbanden/tiepnhan', { page });
    const shown = jest.fn();
    await dispatchAndWait(actions.onGetChitiet_ChoThamDinh_ById_VBM({ Id_VanBan: 20, ID_Nguon: 1 }, shown));
    expect(shown).not.toHaveBeenCalled();
  });

  test('keeps a document open in the viewer when another one is opened, and never shows an error page as one', async () => {
    let made = 0;
    URL.createObjectURL = () => `blob:${++made}`;
    URL.revokeObjectURL = jest.fn();
    const shown: string[] = [];
    for (const page of ['noidung/4', 'noidung/5'])
      await dispatchAndWait(bringDocument(page, ({ uri }) => shown.push(uri)));
    expect(shown).toEqual(['blob:1', 'blob:2']);
    expect(URL.revokeObjectURL).not.toHaveBeenCalled();
    await fault('GET /vps/noidung/:id', { status: 500 });
    expect(await dispatchAndWait(bringDocument('noidung/6', ({ uri }) => shown.push(uri)))).toBe(false);
    expect(shown).toHaveLength(2);
  });

  test('the token goes to no other host, whatever address a button names', async () => {
    for (const Url of ['http://elsewhere.invalid/x', '//elsewhere.invalid', '', null]) {
      expect(await dispatchAndWait(actions.onAction_ThamDinh_ById_ThamDinh_VBM({ Url }))).toBe(false);
      expect(office().errorMessage).toBe('Địa chỉ xử lý không thuộc văn phòng số');
    }
  });
});
