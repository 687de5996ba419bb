import type { UserHandler } from '../area';
import { departments, people, type Permission, type Person } from '../company';
import { Refusal } from '../http';
import { matchesSearch, type records } from '../records';

/** A unit that takes part; `maBoPhan` limits it to one department. */
export interface AskedUnit {
  maDonViCha: string;
  maBoPhan: number | null;
}

/** A survey or grading plan as it is saved. */
export interface HeldPlan {
  /** Empty if all units take part. */
  units: AskedUnit[];
  create_user: string;
  isRunning: boolean;
  isArchived: boolean;
  /** Answers by personnel code. */
  answers: Map<string, unknown>;
}

export const isAsked = ({ units }: HeldPlan, { maDonVi, phongBanID }: Person) =>
  !units.length ||
  units.some(
    ({ maDonViCha, maBoPhan }) => maDonViCha === maDonVi && (maBoPhan === null || maBoPhan === phongBanID),
  );

/** Reads the chosen units of a submitted plan; "00" stands for all. */
export const askedOf = (
  chosen: { maDonVi: string; donViCon: { maBoPhan: number }[] }[] | undefined,
): AskedUnit[] => {
  if (!chosen?.length) throw new Refusal(400, 'PLAN_400', 'Chưa chọn đơn vị');
  return chosen.flatMap(({ maDonVi, donViCon }): AskedUnit[] =>
    maDonVi === '00'
      ? []
      : donViCon.length
        ? donViCon.map(({ maBoPhan }) => ({ maDonViCha: maDonVi, maBoPhan }))
        : [{ maDonViCha: maDonVi, maBoPhan: null }],
  );
};

interface Options<T> {
  /** First part of the endpoints' addresses. */
  base: string;
  /** Name of the field with a plan's ID. */
  idName: string;
  plans: ReturnType<typeof records<T>>;
  /** The right to manage the plans of others. */
  right: Permission;
  /** Text that a search looks through. */
  textOf: (plan: T) => string;
}

/** Endpoints to list, start, stop, archive and delete plans, the same for surveys and grading plans. */
export function planRoutes<T extends HeldPlan>({ base, idName, plans, right, textOf }: Options<T>) {
  const manages = (plan: T, { maNS, permissions }: Person) =>
    plan.create_user === maNS || permissions.includes(right);
  const managed = (id: unknown, user: Person) => {
    const plan = plans.find(id);
    if (!manages(plan, user)) throw new Refusal(403, 'PLAN_403', 'Bạn không được quản lý phần này');
    return plan;
  };
  const step =
    (change: (plan: T) => unknown): UserHandler =>
    ({ body }, user) => {
      change(managed(body[idName], user));
      return { results: 1 };
    };
  return {
    managed,
    counts: (plan: T) => ({
      countAnswerUser: plan.answers.size,
      countAll_MaNS: people.filter(person => isAsked(plan, person)).length,
    }),
    /** Returns the requested page of the list, and all plans that the user has answered. */
    page: (query: Record<string, string>, user: Person) => ({
      page: plans.page(query, 10, plan => [
        !plan.isArchived,
        plan.isRunning === (query.isRunning === 'true'),
        manages(plan, user) || isAsked(plan, user),
        matchesSearch(query.wordSearch, textOf(plan)),
      ]),
      answered: plans.all.filter(({ answers }) => answers.has(user.maNS)),
    }),
    routes: {
      [`POST ${base}/start-stop`]: step(plan => (plan.isRunning = !plan.isRunning)),
      [`POST ${base}/archive`]: step(plan => (plan.isArchived = true)),
      [`DELETE ${base}`]: step(plan => plans.all.splice(plans.all.indexOf(plan), 1)),
      [`GET ${base}/units`]: () => ({
        results: departments.map(({ maDonVi, tenDonVi, phongBanID, tenPhongBan }) => ({
          maDonVi,
          tenDonViCha: tenDonVi,
          phongBanID,
          tenPhongBan,
        })),
      }),
    } as Record<string, UserHandler>,
  };
}
