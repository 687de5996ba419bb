/*
 * Gives two accounts their rights in the evaluations and tells users which of these rights they
 * hold.
 */
import type { askPermissions } from '@/features/audits/evaluation/requests';

import type { Area, ReplyTo } from '../../area';

/**
 * A code must stand here to be reported: one given to a holder alone would be filtered out of the
 * reply.
 */
const codes = [
  ...['404ID', '4040ID', '405ID', '4050ID', '406ID', '4060ID', '4061ID', '4062ID'],
  ...['407ID', '4070ID', '4071ID', '408ID', '4080ID', '4081ID', '4082ID', '4083ID', '4084ID'],
  ...['409ID', '4091ID', '410ID', '411ID', '412ID', '413ID'],
] as const;

/** Rights in the evaluations. Their codes are in everybody's `permissions`, and are filtered out here. */
export const hub: Area = () => ({
  holders: {
    QEL000001: codes,
    QEL000102: ['404ID', '405ID', '4061ID', '408ID', '409ID', '410ID', '411ID', '412ID', '413ID'],
  },
  routes: {
    'GET /zund/api/evaluation/permissions': (_, user): ReplyTo<typeof askPermissions> =>
      user.permissions.filter(right => codes.some(code => code === right)),
  },
});
