import { ReactionComponent } from '@/components/reactions/ReactionComponent';
import { LIKE } from '@/components/reactions/reactions';
import { dispatchAndWait } from '@/store/dispatch';

import type { HrmPost } from '../types';
import { onReactionHrm_Post } from './actions';

/** The reaction button under a post. `hideReactions` closes what it has opened. */
export const PostReaction = ({ post: { id, typePost, yourReaction } }: { post: HrmPost }) => (
  <ReactionComponent
    // Remounts the button when the list reuses the row for another post.
    key={id}
    yourEmoji={yourReaction ?? 0}
    onSelectedEmoji={code =>
      dispatchAndWait(onReactionHrm_Post({ idPost: id, typePost, idReaction: code < 0 ? LIKE : code }))
    }
  />
);
