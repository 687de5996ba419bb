/*
 * Edits a page's post through the store while another request changes the same post in between.
 * The content read at the start serves as the base of the edit and as its only known version, so
 * the stored text no longer matches once the other request is through. The same edit is then sent
 * twice, with the question first declined and then accepted.
 */
import { Endpoints } from '@/config/endpoints';
import { startFeatures } from '@/features';
import { submitLogin } from '@/features/account/auth/actions';
import { dialogs } from '@/notices/dialogs';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { dispatchAndWait } from '@/store/dispatch';

import { withBackEnd } from '../../../../tests/backEnd';
import { HRM_PAGE } from '../types';
import { onEditHrm_Post } from './actions';
import { getPosts } from './requests';
import { draftOf, toSend } from './rules';

withBackEnd();
beforeAll(startFeatures);

test('asks before replacing a colleague’s changes to a page’s post', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000102', password: 'demo123' }));
  const newest = async () =>
    (await getPosts({ maNSCheck: 'VIDADUV01', status: HRM_PAGE, iPage: 1 })).data.results[0];
  const begun = await newest();
  const held = toSend(draftOf(begun));
  const change = (text: string) =>
    dispatchAndWait(onEditHrm_Post({ ...held, text, idPost: begun.id, author: begun.maNS, known: [held] }));
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  // From another phone.
  const theirs = formBody(
    Object.entries({ idPost: begun.id, typePost: begun.typePost, text: 'Xe chạy lúc 5 giờ 40' }),
  );
  // Goes straight to the endpoint, past the action and its check for conflicts, and leaves `held`
  // outdated.
  await request(Endpoints.HRM_EDIT_POST, 'post', theirs);

  await change('Xe chạy lúc 6 giờ');
  expect(ask.mock.lastCall?.[1]).toContain('Nội dung: Xe chạy lúc 5 giờ 40');
  expect((await newest()).text).toBe('Xe chạy lúc 5 giờ 40');
  ask.mockResolvedValue(true);
  await change('Xe chạy lúc 6 giờ');
  // The other request named no files, and the edit sends those held from the start.
  expect(await newest()).toMatchObject({ text: 'Xe chạy lúc 6 giờ', files: begun.files });
});
