/*
 * Serves two read-only lists from one catalogue: the solutions as they stand, and the departments
 * behind the solutions a caller asks for.
 */
import type * as app from '@/features/qa_leader/services';

import type { Area, ReplyTo } from '../area';
import { solutions } from './catalogue';

export const qaLeader: Area = () => ({
  rights: ['qaLeaderAdd', 'qaLeaderAdmin'],
  holders: { QEL000102: ['qaLeaderView', 'qaLeaderAdd'] },
  routes: {
    'GET /zund/api/qa-leader/causes': (): ReplyTo<typeof app.getCauses> => ({ results: solutions }),
    'GET /zund/api/qa-leader/notified': ({ query }): ReplyTo<typeof app.getNotified> => {
      const asked = query.id_GiaiPhap.split(',');
      const departments = solutions
        .filter(({ id_GiaiPhap }) => asked.includes(String(id_GiaiPhap)))
        .map(({ department }) => department);
      // Numbers are given after repeated names are dropped, so they run without gaps: names A, B,
      // A become A with 1 and B with 2.
      return {
        results: departments
          .filter(({ name }, place) => departments.findIndex(other => other.name === name) === place)
          .map((department, place) => ({ phongBanID: place + 1, ...department })),
      };
    },
  },
});
