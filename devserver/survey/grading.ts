import type * as app from '@/features/survey/grading/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { colleagues, people, type Person } from '../company';
import { day, pick, times } from '../demo';
import { Refusal, sendFile } from '../http';
import { found, page, records } from '../records';
import { isFor, type Receiver, receiversOf, unitCatalogue } from './units';

const PAGE = 10;
const RIGHTS = ['empGradingAdd', 'empGradingAdmin', 'empGradingAdd_All', 'empGradingAdd_Meal'];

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

let lines = 0;
const presenter = ({ maNS, hoTen }: Person, noiDungCaiTien: string) => ({
  ...{ idEmpGrading_NhanSu: ++lines, maNS, hoTen, noiDungCaiTien },
});

function plan(number: number) {
  const receivers: Receiver[] = [
    number % 3 ? { maDonViCha: '01', maBoPhan: null } : { maDonViCha: '02', maBoPhan: 141 },
  ];
  const running = number < 9;
  return {
    idEmpGrading: number,
    receivers,
    txtBoPhanTiepNhan: unitCatalogue.find(({ maDonVi }) => maDonVi === receivers[0].maDonViCha)!.tenDonViCha,
    ended_at: number % 4 ? day(running ? number : -number, 14) : '',
    create_user: number % 2 ? 'QEL000001' : pick(colleagues, number).maNS,
    running,
    archived: false,
    presenters: times(3, place =>
      presenter(
        pick(
          colleagues.filter(person => isFor(receivers, person)),
          number * 3 + place,
        ),
        pick(projects, number + place),
      ),
    ),
    /** What each member of the panel has given. */
    marks: new Map<string, Mark[]>(),
  };
}
type Plan = ReturnType<typeof plan>;

const listed = ({ idEmpGrading, txtBoPhanTiepNhan, ended_at, create_user, presenters, marks }: Plan) => ({
  ...{ idEmpGrading, txtBoPhanTiepNhan, ended_at, create_user },
  ...{ tieuDe: 'tieu_de', noiDung: 'noi_dung' },
  countQuestion: presenters.length,
  countAnswerUser: marks.size,
});

const idOfLine = (lines: Plan['presenters'], maNS: string) => {
  const held = lines.find(line => line.maNS === maNS);
  return held && { idEmpGrading_NhanSu: held.idEmpGrading_NhanSu };
};

export const grading: Area = () => {
  const plans = records(times(14, plan), 'idEmpGrading', 'CD_404', 'Không tìm thấy bảng chấm điểm');
  const mayManage = ({ maNS, permissions }: Person, { create_user }: Plan) =>
    create_user === maNS || ['empGradingAdd', 'empGradingAdmin'].some(right => permissions.includes(right));
  const managed = (id: unknown, user: Person) => {
    const held = plans.find(id);
    if (!mayManage(user, held)) throw new Refusal(403, 'CD_403', 'Bạn không quản lý bảng chấm điểm này');
    return held;
  };

  /** What was sent of a plan, as it is held: who presents already keeps his marks. */
  const written = (body: any, before: Plan['presenters'] = []) => {
    const receivers = receiversOf(body.donViTiepNhan ?? []);
    const presenters = (body.lstNhanSu ?? []).map(({ maNS, noiDungCaiTien }: any) => {
      const person = people.find(other => other.maNS === maNS);
      if (!person) throw new Refusal(404, 'NS_404', `Không có nhân sự ${maNS}`);
      return { ...presenter(person, noiDungCaiTien), ...idOfLine(before, maNS) };
    }) as Plan['presenters'];
    if (!receivers.length || !presenters.length) {
      throw new Refusal(400, 'CD_400', 'Thiếu đơn vị hoặc nhân sự cần chấm điểm');
    }
    return { receivers, presenters, txtBoPhanTiepNhan: String(body.txtBoPhanTiepNhan) };
  };

  const checked = ({ from, to }: Record<string, string>) => {
    if (!(from <= to)) throw new Refusal(400, 'BC_400', 'Khoảng thời gian không hợp lệ');
    return [from, to].map(date => Date.parse(date.replace(/^(\d{4})(\d\d)/, '$1-$2-')));
  };

  return {
    rights: RIGHTS,
    functions: [{ id: 36, stt: 12, name: 'Chấm điểm thuyết trình', screen: 'EmpGrading' }],
    routes: {
      'GET /zund/api/grading/plans': ({ query }, user) => {
        const shown = plans.all.filter(
          held =>
            !held.archived &&
            String(held.running) === query.isRunning &&
            found(query.wordSearch, held.txtBoPhanTiepNhan) &&
            (mayManage(user, held) || isFor(held.receivers, user)),
        );
        return {
          results: {
            listSurvey: page(shown, query, PAGE).map(listed),
            listYourResponse: plans.all
              .filter(({ marks }) => marks.has(user.maNS))
              .map(({ idEmpGrading }) => ({ idEmpGrading })),
          },
        };
      },
      'GET /zund/api/grading/plan': ({ query }) => {
        const held = plans.find(query.idEmpGrading);
        return {
          results: {
            emp_grading: { ...listed(held), isRunning: held.running },
            donViTiepNhan: held.receivers,
          },
        };
      },
      'POST /zund/api/grading/plans': withRight(RIGHTS, ({ body }, { maNS }) => {
        plans.all.unshift({
          ...written(body),
          ...{ idEmpGrading: plans.newId(), ended_at: day(14, 14), create_user: maNS },
          ...{ running: false, archived: false, marks: new Map() },
        });
        return { results: 1 };
      }),
      'POST /zund/api/grading/plans/changed': ({ body }, user) => {
        const held = managed(body.idEmpGrading, user);
        Object.assign(held, written(body, held.presenters));
        return { results: 1 };
      },
      'POST /zund/api/grading/plans/running': ({ body }, user) => {
        const held = managed(body.idEmpGrading, user);
        held.running = !held.running;
        return { results: 1 };
      },
      'POST /zund/api/grading/plans/archived': ({ body }, user) => {
        managed(body.idEmpGrading, user).archived = true;
        return { results: 1 };
      },
      'DELETE /zund/api/grading/plans': ({ body }, user) => {
        plans.remove(managed(body.idEmpGrading, user).idEmpGrading);
        return { results: 1 };
      },
      'GET /zund/api/grading/lines': ({ query }): ReplyTo<typeof app.getDetailByUserEmpGrading> => {
        const { idEmpGrading, presenters, marks, running } = plans.find(query.idEmpGrading);
        const given = marks.get(query.responseUser);
        return {
          results: presenters.map(line => {
            const mark = given?.find(other => other.idEmpGrading_NhanSu === line.idEmpGrading_NhanSu);
            const { point, replyContent = '' } = mark ?? {};
            return { ...line, idEmpGrading, point, replyContent, acceptResponse: running };
          }),
        };
      },
      'POST /zund/api/grading/answers': ({ body }, user) => {
        const held = plans.find(body.idEmpGrading);
        const given: Mark[] = body.lstNhanSu;
        const isWhole = held.presenters.every(({ idEmpGrading_NhanSu }) =>
          given.some(
            mark => mark.idEmpGrading_NhanSu === idEmpGrading_NhanSu && mark.point >= 0 && mark.point <= 10,
          ),
        );
        // It refuses with a good status.
        if (!held.running || !isWhole) return { total: 0 };
        held.marks.set(user.maNS, given);
        return { total: 1 };
      },
      'GET /zund/api/grading/units': () => ({ results: unitCatalogue }),
      'GET /zund/api/grading/staff': ({ query }): ReplyTo<typeof app.getList_User_By_DVPB> => {
        const wanted = query.lst_PB.split(',').filter(Boolean);
        return {
          results: people
            .filter(
              ({ maDonVi, phongBanID }) =>
                maDonVi === query.lst_DonVi && (!wanted.length || wanted.includes(String(phongBanID))),
            )
            .map(({ tenChucVu, ...person }) => ({ ...person, chucDanh: tenChucVu })),
        };
      },
      'GET /zund/api/grading/report-check': withRight(RIGHTS, ({ query }) => {
        checked(query);
        return { results: 1 };
      }),
      'POST /zund/api/grading/report.xls': withRight(RIGHTS, ({ query, headers, response }) => {
        const [from, to] = checked(query);
        const rows = plans.all
          .filter(({ ended_at }) => Date.parse(ended_at) >= from && Date.parse(ended_at) < to + 86_400_000)
          .flatMap(({ presenters, marks }) =>
            presenters.map(line => {
              const points = [...marks.values()].flatMap(given =>
                given
                  .filter(mark => mark.idEmpGrading_NhanSu === line.idEmpGrading_NhanSu)
                  .map(({ point }) => point),
              );
              return [line.maNS, line.hoTen, line.noiDungCaiTien, ...points].join('\t');
            }),
          );
        return sendFile(response, headers, 'application/vnd.ms-excel', Buffer.from(rows.join('\n')));
      }),
    },
  };
};
