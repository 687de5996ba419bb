/*
 * Serves the hygiene audits of canteens from one store made by unitAudits, which the routes share.
 * The handlers pass requests on with little change, and whatever saves, deletes or adds photos
 * needs one of the WRITE rights. Photos can be added to a single criterion of an audit that exists
 * already.
 */
import type * as app from '@/features/audits/evaluation/audits/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { auditSets } from './auditCriteria';
import { unitAudits } from './unitAudits';

/**
 * Picked by position, so the canteen set must stay third in auditCriteria.
 */
const kitchen = auditSets[2];
const WRITE = ['409ID', '4091ID'] as const;

/** Hygiene audits of the canteens. */
export const hygiene: Area = () => {
  const audits = unitAudits(
    'AHS_404',
    [kitchen],
    [
      [1, 0, 0, kitchen, [1]],
      [1, 0, 1, kitchen, []],
      [4, 0, 2, kitchen, [0, 2]],
    ],
  );
  // These paths carry no audit type, so listing and saving both pass a fixed 0; the two must
  // agree. The detail sets `employees` to undefined, which JSON leaves out of the reply.
  return {
    routes: {
      'GET /zund/api/evaluation/hygiene/units': (): ReplyTo<typeof app.auditATVS.loadBranch> => audits.units,
      'GET /zund/api/evaluation/hygiene/criteria-sets': (): ReplyTo<typeof app.auditATVS.loadCriteriaSets> =>
        audits.sets,
      'GET /zund/api/evaluation/hygiene/criteria-sets/:id': ({ params }) => audits.criteriaOf(params.id),
      'GET /zund/api/evaluation/hygiene/locations': ({
        query,
      }): ReplyTo<typeof app.auditATVS.loadLocations> => audits.placesOf(Number(query.donViID)),
      'GET /zund/api/evaluation/hygiene/audits': ({ query }): ReplyTo<typeof app.auditATVS.loadAudits> =>
        audits.listOf(0, query.tuNgay, query.denNgay),
      'POST /zund/api/evaluation/hygiene/audits': withRight(
        WRITE,
        ({ body }): ReplyTo<typeof app.auditATVS.submitSave> => audits.save(0, body),
      ),
      'GET /zund/api/evaluation/hygiene/audit/:id': ({
        params,
      }): ReplyTo<typeof app.auditATVS.loadDetail> => ({
        ...audits.detailOf(params.id),
        employees: undefined,
      }),
      'DELETE /zund/api/evaluation/hygiene/audit/:id': withRight(WRITE, ({ params }) =>
        audits.remove(params.id),
      ),
      'POST /zund/api/evaluation/hygiene/audit/:id/:criterion/images': withRight(WRITE, ({ params, body }) =>
        audits.keepImages(params.id, params.criterion, body),
      ),
      'DELETE /zund/api/evaluation/hygiene/images/:id': withRight(WRITE, ({ params }) =>
        audits.images.remove(params.id),
      ),
    },
  };
};
