import { hasRight } from '@/utils/PermissionHelpers';

export const showNews = hasRight('newsView');
/** Comments of others, too. */
export const canDeleteComment = hasRight('newsCommentDelete');
/** The user's own comments need nobody's approval. */
export const canAcceptComment = hasRight('newsCommentAccept');
