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

const pictureBody = ({ image, pageUser }: PagePicture) =>
  formBody([
    ['file', { uri: image.path, name: 'profile.jpg', type: 'image/jpeg' }],
    ['pageUser', pageUser],
  ]);
const ofPicture = { per: ({ image }: PagePicture) => image.path };

// Their buttons show that they work: photos need minutes on a poor network.
export const updatePageAvatar = setsAside(
  'HRM_PAGE_UPDATE_AVATAR',
  (picture: PagePicture) =>
    told({ url: '' }, request(Endpoints.HRM_PAGE_UPLOAD_AVATAR, 'post', pictureBody(picture))),
  ofPicture,
);
export const updatePageCoverImage = setsAside(
  'HRM_PAGE_UPDATE_COVER',
  (picture: PagePicture) => request<void>(Endpoints.HRM_PAGE_UPLOAD_COVER, 'post', pictureBody(picture)),
  ofPicture,
);
