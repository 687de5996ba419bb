/*
 * Keeps mock grading plans, in which panel members give presenters 0 to 10 points. planRoutes
 * supplies the listing, start-stop, archive and delete steps, and this area adds creating,
 * editing, marking and reporting on the same records. A new plan is stopped, so it has to be
 * started before marks are accepted. Marks are held per panel member and point to a presenter by
 * line ID, which is why edits must preserve those IDs.
 */
import type * as app from '@/features/survey/grading/requests';

import { type Area, type ReplyTo, shared, withRight } from '../area';
import { colleagues, people, type Person, units } from '../company';
import { day, pick, times } from '../demo';
import { Refusal, sendFile } from '../http';
import { part, records } from '../records';
import { askedOf, type HeldPlan, planRoutes } from './plans';

const RIGHTS = ['empGradingAdd', 'empGradingAdmin', 'empGradingAdd_All', 'empGradingAdd_Meal'] as const;

/**
 * One panel member's mark for one presenter, tied to the Line with the same idEmpGrading_NhanSu.
 */
interface Mark {
  idEmpGrading_NhanSu: number;
  point: number;
  replyContent: string;
}

const projects = [
  'Cắt giảm thời gian đổi mã hàng trên chuyền may',
  'Gá cuốn viền tự làm cho áo khoác gió',
  'Sắp xếp lại kho phụ liệu theo tần suất lấy hàng, để thủ kho đi ít hơn và không lấy nhầm màu',
  '',
];

/**
 * One counter serves all plans, so a line ID is unique across them and not just within its plan.
 */
let lines = 0;
type Line = ReturnType<typeof presenter>;
const presenter = ({ maNS, hoTen }: Person, noiDungCaiTien: string) => ({
  idEmpGrading_NhanSu: ++lines,
  maNS,
  hoTen,
  noiDungCaiTien,
});

interface HeldGrading extends HeldPlan {
  idEmpGrading: number;
  txtBoPhanTiepNhan: string;
  ended_at: string;
  presenters: Line[];
  /** Marks that each member of the panel has given, by personnel code. */
  answers: Map<string, Mark[]>;
}

/**
 * Plans 1 to 8 are running and later ones are stopped. A running plan ends as many days ahead as
 * its number, a stopped one as many days back: 5 ends in five days, 10 ended ten days ago.
 * Multiples of 4 have no end.
 */
function plan(number: number): HeldGrading {
  const unit = units[number % 3 ? 0 : 1];
  const isRunning = number < 9;
  // Presenters are drawn from the unit that the plan is for.
  const staff = colleagues.filter(({ maDonVi }) => maDonVi === unit.maDonVi);
  return {
    idEmpGrading: number,
    units: [{ maDonViCha: unit.maDonVi, maBoPhan: null }],
    txtBoPhanTiepNhan: unit.tenDonVi,
    ended_at: number % 4 ? day(isRunning ? number : -number, 14) : '',
    create_user: number % 2 ? 'QEL000001' : 'QEL000432',
    isRunning,
    isArchived: false,
    presenters: times(3, presenterNumber =>
      presenter(pick(staff, number * 3 + presenterNumber), pick(projects, number + presenterNumber)),
    ),
    answers: new Map(),
  };
}

/**
 * Gives undefined for someone who was not in the plan. Spreading that adds nothing, so the new ID
 * stands.
 */
const idOfLine = (lines: Line[], maNS: string) => {
  const held = lines.find(line => line.maNS === maNS);
  return held && { idEmpGrading_NhanSu: held.idEmpGrading_NhanSu };
};

export const gradingsOf = shared(() =>
  records(times(14, plan), 'idEmpGrading', 'CD_404', 'Không tìm thấy bảng chấm điểm'),
);

export const grading: Area = accounts => {
  const all = gradingsOf(accounts);
  const plans = planRoutes({
    base: '/zund/api/grading',
    idName: 'idEmpGrading',
    plans: all,
    right: 'empGradingAdmin',
    textOf: ({ txtBoPhanTiepNhan }) => txtBoPhanTiepNhan,
  });
  // The answers map has one entry per panel member, so its size counts people and not marks.
  const rowOf = (held: HeldGrading) => {
    return {
      ...part(held, 'idEmpGrading', 'txtBoPhanTiepNhan', 'ended_at', 'create_user'),
      countQuestion: held.presenters.length,
      countAnswerUser: held.answers.size,
    };
  };

  /** Reads a submitted plan. Presenters who were in it before keep their ID, and with it their marks. */
  const written = (body: any, before: Line[] = []) => {
    const presenters = (body.lstNhanSu ?? []).map(({ maNS, noiDungCaiTien }: any) => {
      const person = people.find(other => other.maNS === maNS);
      if (!person) throw new Refusal(404, 'NS_404', `Không có nhân sự ${maNS}`);
      return { ...presenter(person, noiDungCaiTien), ...idOfLine(before, maNS) };
    }) as Line[];
    // A missing list was read as an empty one above, so both end here.
    if (!presenters.length) throw new Refusal(400, 'CD_400', 'Thiếu nhân sự cần chấm điểm');
    // Leaves out the ID, creator, state and answers, so that an edit keeps them.
    return {
      units: askedOf(body.donViTiepNhan),
      presenters,
      txtBoPhanTiepNhan: String(body.txtBoPhanTiepNhan),
    };
  };

  const checked = ({ from, to }: Record<string, string>) => {
    // Written as a negation so that a missing date is refused too, since comparing with undefined
    // is false.
    if (!(from <= to)) throw new Refusal(400, 'BC_400', 'Khoảng thời gian không hợp lệ');
    // Puts dashes into an eight-digit date, yyyymmdd to yyyy-mm-dd, which parses as midnight UTC.
    // A date that already has dashes does not match and stays as it is.
    return [from, to].map(date => Date.parse(date.replace(/^(\d{4})(\d\d)/, '$1-$2-')));
  };

  return {
    routes: {
      ...plans.routes,
      'GET /zund/api/grading': ({ query }, user): ReplyTo<typeof app.askGradingPlans> => {
        const { page, answered } = plans.page(query, user);
        const listYourResponse = answered.map(({ idEmpGrading }) => ({ idEmpGrading }));
        return { results: { listSurvey: page.map(rowOf), listYourResponse } };
      },
      'GET /zund/api/grading/overview': ({ query }): ReplyTo<typeof app.askOverview> => {
        const held = all.find(query.idEmpGrading);
        // An undefined field is left out of the JSON, whereas null would be sent.
        const donViTiepNhan = held.units.map(unit => ({ ...unit, maBoPhan: unit.maBoPhan ?? undefined }));
        return { results: { donViTiepNhan } };
      },
      'POST /zund/api/grading': withRight(RIGHTS, ({ body }, { maNS }) => {
        all.all.unshift({
          ...written(body),
          idEmpGrading: all.newId(),
          ended_at: '',
          create_user: maNS,
          isRunning: false,
          isArchived: false,
          answers: new Map(),
        });
        return { results: 1 };
      }),
      'POST /zund/api/grading/edit': ({ body }, user) => {
        // Checks that the user may manage the plan before the body is read.
        const held = plans.managed(body.idEmpGrading, user);
        Object.assign(held, written(body, held.presenters));
        return { results: 1 };
      },
      'GET /zund/api/grading/lines': ({ query }): ReplyTo<typeof app.getDetailByUserEmpGrading> => {
        const { idEmpGrading, presenters, answers, isRunning } = all.find(query.idEmpGrading);
        // Undefined if this person has not answered yet. The lines are then still listed, without
        // points and with an empty comment.
        const given = answers.get(query.responseUser);
        return {
          results: presenters.map(line => {
            const mark = given?.find(other => other.idEmpGrading_NhanSu === line.idEmpGrading_NhanSu);
            const { point, replyContent = '' } = mark ?? {};
            return { ...line, idEmpGrading, point, replyContent, acceptResponse: isRunning };
          }),
        };
      },
      'POST /zund/api/grading/answers': ({ body }, user) => {
        const held = all.find(body.idEmpGrading);
        const given: Mark[] = body.lstNhanSu;
        // Every presenter needs a mark from 0 to 10. With three presenters and two marks, nothing
        // is saved.
        const isWhole = held.presenters.every(({ idEmpGrading_NhanSu }) =>
          given.some(
            mark => mark.idEmpGrading_NhanSu === idEmpGrading_NhanSu && mark.point >= 0 && mark.point <= 10,
          ),
        );
        // A refusal has status 200 and a `total` of 0.
        if (!held.isRunning || !isWhole) return { total: 0 };
        // Replaces this person's earlier marks as a whole, so they can be changed while the plan
        // is running.
        held.answers.set(user.maNS, given);
        return { total: 1 };
      },
      'GET /zund/api/grading/staff': ({ query }): ReplyTo<typeof app.getList_User_By_DVPB> => {
        // Splitting an empty text gives one empty entry, which the filter removes. An empty list
        // then means all departments of the unit.
        const wanted = query.lst_PB.split(',').filter(Boolean);
        return {
          results: people
            .filter(
              ({ maDonVi, phongBanID }) =>
                maDonVi === query.lst_DonVi && (!wanted.length || wanted.includes(String(phongBanID))),
            )
            .map(({ maNSID, maNS, hoDem, ten, avatarUrl, tenPhongBan, tenChucVu }) => ({
              maNSID,
              maNS,
              hoDem,
              ten,
              avatarUrl,
              tenPhongBan,
              chucDanh: tenChucVu,
            })),
        };
      },
      'GET /zund/api/grading/report-check': withRight(RIGHTS, ({ query }) => {
        // Only validates the period; the download below repeats the same check.
        checked(query);
      }),
      'POST /zund/api/grading/report.xls': withRight(RIGHTS, ({ query, headers, response }) => {
        const [from, to] = checked(query);
        // A day is added to the upper limit so that plans ending during the last day are included.
        // An empty end parses to NaN, which fails both comparisons, so plans without an end are
        // left out.
        const rows = all.all
          .filter(({ ended_at }) => Date.parse(ended_at) >= from && Date.parse(ended_at) < to + 86_400_000)
          .flatMap(({ presenters, answers }) =>
            presenters.map(line => {
              // Collects one column per panel member, in the order in which they first answered.
              // Someone who has not marked this line adds no column, so rows can differ in length.
              const points = [...answers.values()].flatMap(given =>
                given
                  .filter(mark => mark.idEmpGrading_NhanSu === line.idEmpGrading_NhanSu)
                  .map(({ point }) => point),
              );
              return [line.maNS, line.hoTen, line.noiDungCaiTien, ...points].join('\t');
            }),
          );
        const table = ['Mã NS\tHọ tên\tNội dung cải tiến\tĐiểm', ...rows].join('\n');
        // The content is tab-separated text, sent under the spreadsheet type.
        return sendFile(response, headers, 'application/vnd.ms-excel', Buffer.from(table));
      }),
    },
  };
};
