import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      Ideas2: ToCome;
    }
  }
}

/** Ideas that are posts of the staff network, and go through three levels of approval. */
export const golden: Feature = {
  key: 'ideas/golden',
  functions: [{ id: 33, name: 'Ý tưởng vàng', screen: 'Ideas2', image: AppImages.iconIdea }],
  notifications: {
    list: [{ has: 'IDEA_V2', route: 'Ideas2', params: ({ filter_id }) => ({ data: { filter_id } }) }],
  },
};
