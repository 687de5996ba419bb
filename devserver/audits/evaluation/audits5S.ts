/*
 * Serves the 5S and safety audits over HTTP, with the faults they found. One store made by
 * unitAudits holds everything; the handlers turn path and query strings into what it expects and
 * shape its answers for the client. Saving and deleting pass through withRight, while confirming
 * that a fault is fixed has its own check, because leaders may do that too. The store is made when
 * the area is set up, so all routes share it.
 */
import type * as app from '@/features/audits/evaluation/audits/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import type { Person } from '../../company';
import { Refusal } from '../../http';
import { auditSets } from './auditCriteria';
import { unitAudits } from './unitAudits';

/**
 * Picked by position: the first two sets in auditCriteria must stay 5S and safety, in this order.
 */
const [fiveS, safety] = auditSets;
const WRITE = ['407ID', '408ID'] as const;

/** True for people who may confirm that a fault is fixed: leaders of the unit, and the auditors. */
const mayConfirm = ({ permissions, laLanhDao, laToTruong }: Person) =>
  laLanhDao || laToTruong || WRITE.some(right => permissions.includes(right));

/** 5S and safety audits, and the errors they leave open. */
export const audits5S: Area = () => {
  // The sample audits name the same set objects that are passed as the sets on offer.
  const audits = unitAudits(
    'A5S_404',
    [fiveS, safety],
    [
      [1, 0, 0, fiveS, [1, 4]],
      [1, 0, 1, fiveS, [5]],
      [2, 0, 2, fiveS, []],
      [3, 1, 0, safety, [0]],
      [8, 0, 0, fiveS, [0, 1, 3]],
    ],
  );
  return {
    routes: {
      'GET /zund/api/evaluation/5s/units': (): ReplyTo<typeof app.audit5S.loadBranch> => audits.units,
      'GET /zund/api/evaluation/5s/criteria-sets': (): ReplyTo<typeof app.audit5S.loadCriteriaSets> =>
        audits.sets,
      'GET /zund/api/evaluation/5s/criteria-sets/:id': ({ params }) => audits.criteriaOf(params.id),
      'GET /zund/api/evaluation/5s/locations': ({ query }): ReplyTo<typeof app.audit5S.loadLocations> =>
        audits.placesOf(Number(query.donViID)),
      'GET /zund/api/evaluation/5s/employees': ({ query }): ReplyTo<typeof app.loadEmployees> =>
        audits.peopleOf(Number(query.donViID)),
      'GET /zund/api/evaluation/5s/audits/:type': ({
        params,
        query,
      }): ReplyTo<typeof app.audit5S.loadAudits> =>
        audits.listOf(Number(params.type), query.tuNgay, query.denNgay),
      'POST /zund/api/evaluation/5s/audits/:type': withRight(
        WRITE,
        ({ params, body }): ReplyTo<typeof app.audit5S.submitSave> => audits.save(Number(params.type), body),
      ),
      'GET /zund/api/evaluation/5s/audit/:id': ({ params }): ReplyTo<typeof app.audit5S.loadDetail> =>
        audits.detailOf(params.id),
      'DELETE /zund/api/evaluation/5s/audit/:id': withRight(WRITE, ({ params }) => audits.remove(params.id)),
      'GET /zund/api/evaluation/5s/images/:id': ({ params }): ReplyTo<typeof app.getAudit5SImage> => ({
        tenFile: audits.images.of(params.id).tenFile,
      }),
      'DELETE /zund/api/evaluation/5s/images/:id': withRight(WRITE, ({ params }) =>
        audits.images.remove(params.id),
      ),

      'GET /zund/api/evaluation/5s/errors': ({ query }, user): ReplyTo<typeof app.loadListAudit5SErrors> =>
        audits.errorsOf(Number(query.donViID)).map(error => ({ ...error, canUpdate: mayConfirm(user) })),
      'GET /zund/api/evaluation/5s/errors/:audit/:criterion': ({
        params,
      }): ReplyTo<typeof app.loadAuditErrorDetail> => {
        // The fault is addressed by audit and criterion together, as it has no ID of its own in
        // the path.
        const { audit, criterion, finding, photos } = audits.errorOf(params.audit, params.criterion);
        const people = audits.peopleOf(audit.donViID);
        // Several fields are rewritten for the client. A criterion of 10 points or more is told as
        // 'Cao', so one of 5 is 'Thấp'. The deadline is turned round from dd/mm/yyyy to
        // yyyy-mm-dd. The photos go out as a JSON string inside the reply, with other field names.
        // An employee who is not among the people of the unit leaves an empty place between the
        // commas.
        return {
          ngayKiemTra: audit.ngayKiemTra,
          tenTieuChi: criterion.tenTieuChi,
          tenCapDo: criterion.diemChuan >= 10 ? 'Cao' : 'Thấp',
          nguoiChiuTrachNhiem: finding.employees
            .map(id => people.find(({ maNS_ID }) => maNS_ID === id)?.hoTen)
            .join(', '),
          bienPhapKhacPhuc: finding.bienPhapKhacPhuc,
          hanKhacPhuc: finding.hanKhacPhuc.split('/').reverse().join('-'),
          files: JSON.stringify(photos.map(({ idFile, name }) => ({ ID_File: idFile, Ten_File: name }))),
        };
      },
      'PUT /zund/api/evaluation/5s/errors/:audit/:criterion': ({ params }, user) => {
        const { finding } = audits.errorOf(params.audit, params.criterion);
        // Checked here and not by withRight, since being a leader is a mark on the person and not
        // a permission.
        if (!mayConfirm(user))
          throw new Refusal(403, 'A5S_403', 'Bạn không được xác nhận lỗi của đơn vị này');
        // A fault is confirmed once; a repeated request gets 409 and changes nothing.
        if (finding.fixed) throw new Refusal(409, 'A5S_409', 'Lỗi này đã được xác nhận khắc phục');
        finding.fixed = true;
      },
    },
  };
};
