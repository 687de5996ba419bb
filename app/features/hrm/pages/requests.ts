import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { resultsOf, told } from '@/store/told';

import { HrmSlice } from '../slice';
import { pageRecord, PREFIX } from '../types';

const { readsAside, setsAside } = requestsOf(PREFIX, HrmSlice);

/** The pages the user moderates. */
export const getHrm_Page_Manager = readsAside('HRM_PAGE_LIST_MANAGER', () =>
  resultsOf([pageRecord], request(Endpoints.HRM_PAGE_MANAGER)),
);

/** Pressed on many screens, most of which show by themselves what they load. */
export const getHrm_Page_Info = requestsOf(PREFIX).reads(
  'HRM_PAGE_INFO',
  (query: { maPage: string; status: 'one' }) =>
    resultsOf([pageRecord], request(Endpoints.HRM_PAGE_INFO, 'get', query)),
);

/** A picture for a page, as the cropper gives it. */
interface PagePicture {
  image: { path: string };
  /** The page's code. */
  pageUser: string;
}

/** Its button shows that it works: photos need minutes on a poor network. */
const sendsPicture = (name: string, address: string) =>
  setsAside(
    name,
    ({ image, pageUser }: PagePicture) =>
      told(
        { url: '' },
        request(
          address,
          'post',
          formBody([
            ['file', { uri: image.path, name: 'profile.jpg', type: 'image/jpeg' }],
            ['pageUser', pageUser],
          ]),
        ),
      ),
    { per: ({ image }) => image.path },
  );
export const updatePageAvatar = sendsPicture('HRM_PAGE_UPDATE_AVATAR', Endpoints.HRM_PAGE_UPLOAD_AVATAR);
export const updatePageCoverImage = sendsPicture('HRM_PAGE_UPDATE_COVER', Endpoints.HRM_PAGE_UPLOAD_COVER);
