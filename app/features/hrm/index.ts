import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { chat } from './chat';
import { people } from './people';
import { posts } from './posts';
import { profile } from './profile';
import { reactions } from './reactions';
import { HrmSlice } from './slice';
import { texts } from './texts';

const slices = [HrmSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      Hrm: typeof texts;
    }
  }
}

/** What the features of the staff network share. */
const base: Feature = { key: 'hrm', slices, texts: { Hrm: texts } };

/**
 * The staff network. `chat` is in front of `people`, so that a notification about a conversation opens the
 * conversation, not the network's home.
 */
export const hrm: Feature[] = [base, chat, people, posts, reactions, profile];
