import { actionsOf } from '@/store/actions';

import { type PageRecord, PREFIX } from '../types';
import { withData } from '../withData';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PageSagas);

type Pages = readonly PageRecord[];

/** A picture for a page, as the cropper gives it. */
export interface PagePicture {
  image: { path: string };
  /** The page's code. */
  pageUser: string;
}

export const updatePageAvatar = action('HRM_PAGE_UPDATE_AVATAR', withData<PagePicture, string>);
export const updatePageCoverImage = action('HRM_PAGE_UPDATE_COVER', withData<PagePicture, string>);
/** The pages the user moderates. */
export const getHrm_Page_Manager = action('HRM_PAGE_LIST_MANAGER', withData<object, Pages>);
export const getHrm_Page_Info = action('HRM_PAGE_INFO', withData<{ maPage: string; status: 'one' }, Pages>);
