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

/** What the features of the staff network stand on. */
const base: Feature = { key: 'hrm', slices, texts: { Hrm: texts } };

/** The company's own network. A notification that names a conversation opens it, and not the network's home. */
export const hrm: Feature[] = [base, chat, people, posts, reactions, profile];
