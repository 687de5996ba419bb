/*
 * Lets kitchens write menus and people choose among them, on top of the meals from `canteens`. A
 * meal is identified by its kitchen's `donViID` and its day as DD/MM/YYYY text; menus and dishes
 * have ids from one shared counter. Handlers look up a meal, check the caller's rights where
 * kitchen data is concerned, and then change the held objects in place, so later requests see the
 * result. `choose` is the single place where choices are written, and `historyOf` and
 * `employeesOf` turn them into replies.
 */
import type { mealToSend } from '@/features/site/meal/draft';
import type * as app from '@/features/site/meal/requests';
import type { ChoiceOfOther, MealReportRow } from '@/features/site/meal/types';

import type { Area, ReplyTo } from '../area';
import type { Person } from '../company';
import { moment } from '../demo';
import { Refusal } from '../http';
import { keep } from '../uploads';
import { canteens, cooks, type Meal } from './canteens';

type Query = Record<string, string>;
type Saved = Awaited<ReturnType<typeof mealToSend>>;

const ADMIN = 'mealAdmin';
const noRight = () => new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền thực hiện chức năng này');

/** Canteen meals: kitchens write the daily menus, and everybody chooses one. */
export const meal: Area = accounts => {
  const { meals: all, newId } = canteens(accounts);
  // Query values are text, so the unit is converted to a number, while the day has to match the
  // stored text exactly. Throws instead of returning undefined, so callers can use the result
  // directly.
  const find = (donViID: unknown, ngay: unknown) => {
    const meal = all.find(held => held.donViID === Number(donViID) && held.ngay === ngay);
    if (!meal) throw new Refusal(404, 'MEAL_10', 'Không tìm thấy thông tin bữa ăn');
    return meal;
  };
  // The month may come without its leading zero: '3' and '2025' match days that end in '/03/2025'.
  const ofMonth = ({ donViID, thang, nam }: Query) =>
    all.filter(
      held => held.donViID === Number(donViID) && held.ngay.endsWith(`/${thang.padStart(2, '0')}/${nam}`),
    );
  const isoDay = ({ ngay }: Meal) => new Date(moment(ngay)).toISOString();
  // Passes for kitchen staff of this very unit and for holders of the admin permission, and throws
  // for everybody else. Call it before changing anything.
  const mayCook = (person: Person, donViID: number) => {
    const isCook = person.isNhaBep && person.donviID === donViID;
    if (!isCook && !person.permissions.includes(ADMIN)) throw noRight();
  };

  const dayOf = (held: Meal) => {
    const { donViID, thoiGianChot, ghiChu, menus } = held;
    // The dishes of all menus in one flat list, each marked with the menu it belongs to. The reply
    // holds this list as `meal.menus` and the nested menus beside it.
    const dishes = menus.flatMap(({ thucDonID, foods }) => foods.map(food => ({ ...food, thucDonID })));
    return { meal: { donViID, ngay: isoDay(held), thoiGianChot, ghiChu, menus: dishes }, menus };
  };
  // Counts the eaters of each menu by department. It starts from the people because a choice holds
  // only `maNS_ID`, not the department; those who declined or never chose drop out.
  const reportOf = ({ choices, menus }: Meal): MealReportRow[] => {
    const guests = accounts.people.flatMap(person => {
      const choice = choices.find(({ maNS_ID }) => maNS_ID === person.maNS_ID);
      return choice?.thucDonID ? [{ ...person, thucDonID: choice.thucDonID }] : [];
    });
    return menus.flatMap(({ thucDonID }) => {
      const own = guests.filter(guest => guest.thucDonID === thucDonID);
      // The map keeps one guest per department, just to read the department's fields. If 3 guests
      // of one department and 2 of another in the same unit share a menu, the two rows have
      // `soLuong_PB` 3 and 2, but both have `soLuong_DV` 5, so the unit counts must not be added
      // up.
      return [...new Map(own.map(guest => [guest.phongBanID, guest])).values()].map(
        ({ maDonVi, tenDonVi, phongBanID, tenPhongBan }) => ({
          thucDonID,
          maDonVi,
          tenDonVi,
          phongBanID,
          tenPhongBan,
          soLuong_DV: own.filter(guest => guest.maDonVi === maDonVi).length,
          soLuong_PB: own.filter(guest => guest.phongBanID === phongBanID).length,
        }),
      );
    });
  };
  const employeesOf = (people: Person[], choices: Meal['choices']) => {
    // If a person occurs more than once, the last entry wins. Callers that pass choices from
    // several meals therefore have to sort them from oldest to newest.
    const chosen = new Map(choices.map(made => [made.maNS_ID, made]));
    return people.map(({ maNS_ID, maNS, hoTen, phongBanID, tenPhongBan }) => {
      // People without a choice stay in the list, with time and menu undefined.
      const choice = chosen.get(maNS_ID);
      return {
        maNS_ID,
        maNS,
        hoTen,
        phongBanID,
        tenPhongBan,
        thoiGian_DangKy: choice?.time,
        thucDonID: choice?.thucDonID ?? undefined,
      };
    });
  };

  // Keeps at most one choice per person and meal: a second one overwrites the first together with
  // its time. A null `thucDonID` records that the person doesn't eat, which is different from
  // having no entry.
  const choose = (meal: Meal, maNS_ID: number, thucDonID: number | null) => {
    // The menu must belong to this meal; an id from another day is refused as well.
    if (thucDonID && !meal.menus.some(menu => menu.thucDonID === thucDonID))
      throw new Refusal(404, 'MEAL_11', 'Thực đơn này không còn nữa');
    const time = new Date().toISOString();
    const held = meal.choices.find(made => made.maNS_ID === maNS_ID);
    if (held) Object.assign(held, { thucDonID, time });
    else meal.choices.push({ maNS_ID, thucDonID, time });
  };
  // Gives one row, or none if the person hasn't answered. An answer of not eating still gives a
  // row, with `dangKy` false.
  const historyOf = ({ ngay, menus, choices }: Meal, maNS_ID: number) =>
    choices
      .filter(made => made.maNS_ID === maNS_ID)
      .map(({ thucDonID }) => {
        // Finds nothing for a null choice, so name and price are undefined then.
        const menu = menus.find(held => held.thucDonID === thucDonID);
        return {
          ngay,
          dangKy: thucDonID !== null,
          thucDonID: thucDonID ?? undefined,
          tenThucDon: menu?.tenThucDon,
          donGiaThucDon: menu?.donGia,
        };
      });

  return {
    routes: {
      'GET /zund/api/meals/kitchens': (): ReplyTo<typeof app.getDanhSachNhaBep> => cooks,
      'GET /zund/api/meals/created': ({ query }): ReplyTo<typeof app.getMealsCreated> =>
        ofMonth(query).map(meal => ({ ngay: isoDay(meal) })),
      'GET /zund/api/meals/day': ({ query }, { maNS_ID }): ReplyTo<typeof app.getMenuOfDay> => {
        const held = find(query.donViID, query.ngay);
        const { meal, menus } = dayOf(held);
        const choice = held.choices.find(made => made.maNS_ID === maNS_ID);
        // Having declined and not having answered look the same in this reply: `dangKy` is false
        // for both.
        const thucDonID = choice?.thucDonID ?? undefined;
        return { meal: { ...meal, dangKy: Boolean(thucDonID), thucDonID }, menus };
      },
      'GET /zund/api/meals/day/registered': ({ query }, person): ReplyTo<typeof app.getMealRegister> => {
        // Rights are checked before the lookup, so a caller without them gets 403 whether or not
        // the meal exists.
        mayCook(person, Number(query.donViID));
        const meal = find(query.donViID, query.ngay);
        return { ...dayOf(meal), report: reportOf(meal) };
      },
      'GET /zund/api/meals/day/registered/employees': (
        { query },
        person,
      ): ReplyTo<typeof app.getReportPhongBan> => {
        mayCook(person, Number(query.donViID));
        const team = accounts.people.filter(({ phongBanID }) => phongBanID === Number(query.phongBanID));
        return employeesOf(team, find(query.donViID, query.ngay).choices);
      },
      // The app sends no day, so each person's latest choice is returned.
      'GET /zund/api/meals/employees': (_, { maDonVi }): ReplyTo<typeof app.getEmployees> =>
        employeesOf(
          accounts.people.filter(person => person.maDonVi === maDonVi),
          all.flatMap(({ choices }) => choices).sort((a, b) => a.time.localeCompare(b.time)),
        ),
      'GET /zund/api/meals/registrations': ({ query }, { maNS_ID }): ReplyTo<typeof app.getHistoryRegister> =>
        ofMonth(query).flatMap(meal => historyOf(meal, maNS_ID)),
      'POST /zund/api/meals/registrations': ({ body }, person): ReplyTo<typeof app.registerMeal> => {
        const meal = find(body.donViID_Bep, body.ngay);
        // After the closing time, neither one's own choice nor those for others can be changed.
        if (Date.now() > Date.parse(meal.thoiGianChot))
          throw new Refusal(409, 'MEAL_12', 'Đã hết hạn đăng ký bữa ăn này');
        // If this list is present, even empty, the request is about the people in it, and the
        // sender's own choice changes only if the sender is listed too.
        const others: ChoiceOfOther[] | undefined = body.dangKyHo;
        if (others && !person.laToTruong && !person.laLanhDao) throw noRight();
        // An id of 0 or a missing one means that the person doesn't eat.
        for (const { maNS_ID, thucDonID } of others ?? []) choose(meal, maNS_ID, thucDonID || null);
        if (!others) choose(meal, person.maNS_ID, body.dangKy ? body.thucDonID : null);
        const none = { ngay: meal.ngay, dangKy: false, thucDonID: undefined };
        // Read back after saving. There may be no row when the sender chose only for others, and
        // the reply is then an empty registration for that day.
        const [saved] = historyOf(meal, person.maNS_ID);
        return { data: saved ?? { ...none, tenThucDon: undefined, donGiaThucDon: undefined } };
      },
      'POST /zund/api/meals': ({ body }: { body: Saved }, person) => {
        const { donViID_Bep: donViID, ngay, thoiGianChot, ghiChu, thucDon } = body;
        mayCook(person, donViID);
        // Saving is create or update: a kitchen has one meal a day, and a second save changes the
        // existing one and keeps its choices.
        let meal = all.find(held => held.donViID === donViID && held.ngay === ngay);
        if (!meal) all.push((meal = { donViID, ngay, thoiGianChot, ghiChu, menus: [], choices: [] }));
        Object.assign(meal, { thoiGianChot, ghiChu });
        // Menus that aren't sent stay as they are; removing one takes the delete request.
        for (const { foods, hinhAnh, tenFile, ...sent } of thucDon) {
          const held = meal.menus.find(({ thucDonID }) => thucDonID === sent.thucDonID);
          // An id that this meal doesn't know is replaced by a new one, so a menu can't take over
          // an id sent by the client.
          const thucDonID = held?.thucDonID ?? newId();
          const picture =
            hinhAnh &&
            keep(new File([Buffer.from(hinhAnh, 'base64')], tenFile ?? 'anh.jpg', { type: 'image/jpeg' }));
          // `thucDonID` has to come after the spread, or the sent id would replace the one
          // determined above. Without a new picture the held one stays, and a new menu gets an
          // empty string.
          const menu = {
            ...sent,
            thucDonID,
            hinhAnhThucDon: picture || (held?.hinhAnhThucDon ?? ''),
            foods: foods.map(({ monAnID, tenMonAn, donGia }) => ({
              monAnID: monAnID || newId(),
              tenMonAn,
              donGiaMonAn: donGia,
            })),
          };
          // Updates the held object under the same id, so choices that point to it remain valid.
          if (held) Object.assign(held, menu);
          else meal.menus.push(menu);
        }
      },
      'DELETE /zund/api/meals/foods/:monAnID': ({ params }, person) => {
        const isIt = ({ monAnID }: { monAnID: number }) => monAnID === Number(params.monAnID);
        // The path names only the dish, so its meal has to be found first to know which kitchen's
        // rights apply.
        const meal = all.find(({ menus }) => menus.some(({ foods }) => foods.some(isIt)));
        if (!meal) throw new Refusal(404, 'MEAL_13', 'Không tìm thấy món ăn');
        mayCook(person, meal.donViID);
        for (const menu of meal.menus) menu.foods = menu.foods.filter(food => !isIt(food));
      },
      'DELETE /zund/api/meals/menus/:thucDonID': ({ params }, person) => {
        // Accepts null because it also tests choices; null never equals a number, so people who
        // don't eat keep their entry.
        const isIt = ({ thucDonID }: { thucDonID: number | null }) => thucDonID === Number(params.thucDonID);
        const meal = all.find(({ menus }) => menus.some(isIt));
        if (!meal) throw new Refusal(404, 'MEAL_11', 'Thực đơn này không còn nữa');
        mayCook(person, meal.donViID);
        meal.menus = meal.menus.filter(menu => !isIt(menu));
        // People who had chosen this menu have to choose again.
        meal.choices = meal.choices.filter(choice => !isIt(choice));
      },
    },
  };
};
