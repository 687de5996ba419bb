import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs, resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import { pageRecord, PREFIX } from '../types';

const { readsInBackground, updatesInBackground } = requestsOf(PREFIX, HrmSlice);

/** The pages the user moderates. */
export const getHrm_Page_Manager = readsInBackground('HRM_PAGE_LIST_MANAGER', () =>
  resultsAs([pageRecord], request(Endpoints.HRM_PAGE_MANAGER)),
);

/** Without a slice, as it is used on many screens, most of which have their own loading indicator. */
export const getHrm_Page_Info = requestsOf(PREFIX).reads(
  'HRM_PAGE_INFO',
  (query: { maPage: string; status: 'one' }) =>
    resultsAs([pageRecord], request(Endpoints.HRM_PAGE_INFO, 'get', query)),
);

/** A picture for a page, as the cropper gives it. */
interface PagePicture {
  image: { path: string };
  /** The page's code. */
  pageUser: string;
}

const pictureBody = ({ image, pageUser }: PagePicture) =>
  formBody([
    ['file', { uri: image.path, name: 'profile.jpg', type: 'image/jpeg' }],
    ['pageUser', pageUser],
  ]);
const ofPicture = { keyOf: ({ image }: PagePicture) => image.path };

// Their buttons show that they work: photos need minutes on a poor network.
export const updatePageAvatar = updatesInBackground(
  'HRM_PAGE_UPDATE_AVATAR',
  (picture: PagePicture) =>
    responseAs({ url: '' }, request(Endpoints.HRM_PAGE_UPLOAD_AVATAR, 'post', pictureBody(picture))),
  ofPicture,
);
export const updatePageCoverImage = updatesInBackground(
  'HRM_PAGE_UPDATE_COVER',
  (picture: PagePicture) => request<void>(Endpoints.HRM_PAGE_UPLOAD_COVER, 'post', pictureBody(picture)),
  ofPicture,
);
