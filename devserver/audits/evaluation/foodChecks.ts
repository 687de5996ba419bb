/*
 * Keeps the food checks of canteen meals in three steps, the food samples set aside, and the
 * photos of both. A save opens a held record or starts a new one, matches the sent lines to the
 * held ones, moves photos along with changed foods, and then writes the lines and stores new
 * photos. That order matters, because matching and moving need the foods as they were before the
 * save. Checks and samples go through the same helpers, but find their lines by different keys.
 */
import type * as app from '@/features/audits/evaluation/foodChecks/requests';
import type {
  CheckedFood,
  FoodImage,
  Meal,
  SampledFood,
} from '@/features/audits/evaluation/foodChecks/types';

import type { Accounts } from '../../accounts';
import { type Area, type ReplyTo, withRight } from '../../area';
import { colleagues, units } from '../../company';
import { day, written } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { canteens, dishes } from '../../site/canteens';
import { keep } from '../../uploads';

/**
 * The ID is the position in `dishes` plus one, so reordering the dishes renumbers the foods.
 */
const foods = dishes.map((tenThucPham, index) => ({ idThucPham: index + 1, tenThucPham }));

/**
 * Shared by checks and samples, which differ in the type of their lines. The fields of Meal say
 * which meal it belongs to.
 */
interface Check<F> extends Meal {
  id: number;
  /** Number of the check; 0 for the samples. */
  step: number;
  /**
   * Full time of entry; its first ten characters are stored as `ngay`.
   */
  time: string;
  foods: F[];
}

/**
 * The order counts: the right for step n stands at n - 1, so step 2 needs '411ID'.
 */
const STEPS = ['410ID', '411ID', '412ID'] as const;
const SAMPLES = '413ID';
const today = (hour: number, daysAgo = 0) => written(day(-daysAgo, hour));
/**
 * The `!` checks nothing at run time; without a colleague in 'NA' the sample below could not be
 * built.
 */
const cook = colleagues.find(({ maBoPhan }) => maBoPhan === 'NA')!;

/** Dishes that the first kitchen cooked `daysAgo` days ago. */
const cooked = (accounts: Accounts, daysAgo: number) => {
  // The canteens must have a meal of the first unit for today and for yesterday, otherwise this
  // throws while the area is being set up.
  const { menus } = canteens(accounts).meals.find(
    ({ donViID, ngay }) => donViID === units[0].donViID && ngay === today(6, daysAgo).slice(0, 10),
  )!;
  // Matched by name against the first menu. A dish on the menu that is not in `foods` drops out,
  // and the order is that of `foods`.
  return foods.filter(({ tenThucPham }) => menus[0].foods.some(({ tenMonAn }) => tenMonAn === tenThucPham));
};

/**
 * Today's meal with step 1 filled in and the other steps still open. Amounts grow by line: 20, 40,
 * 60; the second line alone has the quarantine paper.
 */
const checked = (accounts: Accounts): Check<CheckedFood> => ({
  id: 1,
  step: 1,
  donViID: units[0].donViID,
  ngay: today(6).slice(0, 10),
  caAn: 2,
  time: `${today(6)}:00`,
  foods: cooked(accounts, 0).map((food, index) => ({
    ...food,
    idChiTiet: index + 1,
    soLuong: String(20 * (index + 1)),
    nguonGoc: 'Chợ đầu mối Bình Điền',
    nhaCungCap: 'Thực phẩm Sạch Miền Tây',
    buocMot_NgayNhap: today(5),
    buocMot_GiayKiemDich: index === 1,
    tinhTrangCamQuan: 'Tươi',
    dat: true,
    soLuong_KhongDat: '',
    dieuKienBaoQuan: 'Tủ mát 4 °C',
    boSung: '',
  })),
});
/**
 * Yesterday's samples, taken at 11 and discarded at 11 today, which makes 24 hours.
 */
const sampled = (accounts: Accounts): Check<SampledFood> => ({
  id: 1,
  step: 0,
  donViID: units[0].donViID,
  ngay: today(11, 1).slice(0, 10),
  caAn: 2,
  time: `${today(11, 1)}:00`,
  foods: cooked(accounts, 1).map(food => ({
    ...food,
    soLuong: '150',
    nguyenLieu: '',
    dungCu: 'Hộp inox',
    thoiGianLayMau: today(11, 1),
    thoiGianHuyMau: today(11),
    maNS_ID_LayMau: cook.maNS_ID,
    maNS_ID_HuyMau: cook.maNS_ID,
    tinhTrangCamQuan: 'Bình thường',
    tinhTrangNiem: 'Còn nguyên',
  })),
});

/** The three checks of each meal, and the samples that are kept of it. */
export const foodChecks: Area = accounts => {
  const checks = records([checked(accounts)], 'id', 'FOOD_404', 'Không tìm thấy lần kiểm thực này');
  const samples = records([sampled(accounts)], 'id', 'FOOD_404', 'Không tìm thấy mẫu lưu này');
  // A photo points to its check or sample by the object itself and not by ID, since check 1 and
  // sample 1 both exist.
  const images: (FoodImage & { of: object })[] = [];
  // Counting the list gives a free ID because photos are never taken out of it; deleting one
  // merely cuts its link.
  const keepImage = (of: object, idThucPham: number, base64: string) => {
    const idFile = images.length + 1;
    const tenFile = keep(new File([Buffer.from(base64, 'base64')], 'anh.jpg', { type: 'image/jpeg' }));
    images.push({ of, idFile, idThucPham, tenFile });
    return { idFile, tenFile };
  };
  // The `index` of each photo is sent back untouched, so that the sender can tell which ID and
  // address belong to which picture.
  const keepAll = (of: object, idThucPham: number, sent: { index: number; base64: string }[]) =>
    sent.map(({ index, base64 }) => {
      const { idFile, tenFile } = keepImage(of, idThucPham, base64);
      return { index, idFile, url: tenFile };
    });
  // Given undefined, for a meal without a record, this yields an empty list, as each photo holds
  // an object in `of`.
  const imagesOf = (of: object | undefined) => images.filter(image => image.of === of);
  // Leaves out `of`, which would put the whole check into the reply with every photo.
  const toldOf = (of: object | undefined) => imagesOf(of).map(({ of: _, ...image }) => image);

  // Query values are text, so the numbers are compared as text. A missing value matches nothing.
  const isOf = (query: Record<string, string>) => (held: Meal) =>
    String(held.donViID) === query.donViID && held.ngay === query.ngay && String(held.caAn) === query.caAn;
  // Null starts a new record, which is stored at once with no lines. With an ID the held record is
  // returned and `made` is ignored, so its meal and time stay as first entered.
  function opened<F>(
    all: ReturnType<typeof records<Check<F>>>,
    id: number | null,
    made: Omit<Check<F>, 'id' | 'foods'>,
  ) {
    if (id !== null) return all.find(id);
    const check = { ...made, id: all.newId(), foods: [] };
    all.all.push(check);
    return check;
  }

  /** Returns the lines as they were before a save. If a line changes to another food, its photos move along. */
  function foundBefore<F extends { idThucPham: number }>(
    check: Check<F>,
    sent: any[],
    isAbout: (line: F, item: any) => boolean,
  ) {
    // Keyed by the sent objects themselves. All lines are looked up before the first is
    // overwritten, so swapping two foods cannot make an item find the wrong line.
    const found = new Map(sent.map(item => [item, check.foods.find(line => isAbout(line, item))]));
    const known = [...found.values()].filter(Boolean);
    // Two items that meet the same held line would overwrite each other, so the save is refused
    // before photos or lines change.
    if (new Set(known).size < known.length) throw new Refusal(400, 'FOOD_400', 'Một món được gửi hai lần');
    // Old food to new food. Each photo is looked up once, so a swap of 3 and 5 works: photos of 3
    // go to 5 and those of 5 to 3, without being moved back.
    const newFoods = new Map(
      sent.map(item => [found.get(item)?.idThucPham, item.idThucPham_Update ?? item.idThucPham]),
    );
    for (const image of imagesOf(check))
      image.idThucPham = newFoods.get(image.idThucPham) ?? image.idThucPham;
    // Callers must pass the very object from `sent`; a copy of it would find nothing.
    return (item: any) => found.get(item);
  }
  // An empty text is refused, while a missing time is let through and later stored as ''.
  const refuseNoDate = (time: unknown) => {
    if (time === '') throw new Refusal(400, 'FOOD_400', 'Thời gian không hợp lệ');
  };

  return {
    routes: {
      'GET /zund/api/evaluation/food/start': (): ReplyTo<typeof app.loadAudit3SBranchAndFoods> => ({
        foods,
        units: units.map(({ donViID, tenTat }) => ({ donViID, tenTat })),
      }),
      'GET /zund/api/evaluation/food/checks': ({ query }): ReplyTo<typeof app.loadAudit3SDetail> => {
        // No check for this meal and step is not an error: the reply then has no ID, an empty time
        // and empty lists.
        const check = checks.all.filter(isOf(query)).find(({ step }) => String(step) === query.buocKiemTra);
        return {
          idKiemTra: check?.id,
          ngayKiemTra: check?.time ?? '',
          foods: check?.foods ?? [],
          images: toldOf(check),
        };
      },
      'POST /zund/api/evaluation/food/checks': withRight(
        STEPS,
        ({ body }, user): ReplyTo<typeof app.submitAudit3SDetail> => {
          const { buocKiemTra: step, idKiemTra, donViID, ngayKiemTra: time, caAn } = body;
          // The wrapper is given the rights of all three steps, so the right for this one is
          // checked here. A step outside 1 to 3 has no code and is refused as well.
          if (!user.permissions.includes(STEPS[step - 1]))
            throw new Refusal(403, 'FOOD_403', 'Bạn không được nhập bước kiểm thực này');
          // Runs before `opened`, so that a refused save leaves no empty check behind.
          for (const { ngayNhap } of body.foods) refuseNoDate(ngayNhap);
          const check = opened(checks, idKiemTra, { step, donViID, caAn, time, ngay: time.slice(0, 10) });
          const lineOf = foundBefore(
            check,
            body.foods,
            ({ idChiTiet }, item) => idChiTiet === item.idChiTiet,
          );
          const stored = body.foods.map((item: any) => {
            const held = lineOf(item);
            // Worked out anew for each item, because the one before may have added a line: with 4
            // as the highest, two new lines get 5 and 6. It looks through all checks, so line IDs
            // do not repeat between them. The 0 makes the first ID 1 when there are no lines.
            const lastId = Math.max(
              0,
              ...checks.all.flatMap(other => other.foods.map(line => line.idChiTiet)),
            );
            // Name and food ID come from `foods`, not from the request. A rejected amount of 0 is
            // stored as '', one of 12 as '12'.
            const line: CheckedFood = {
              idChiTiet: held?.idChiTiet ?? lastId + 1,
              ...foods.find(({ idThucPham }) => idThucPham === item.idThucPham)!,
              soLuong: item.soLuong,
              nguonGoc: item.nguonGoc,
              nhaCungCap: item.nhaCungCap,
              dat: item.dat,
              buocMot_NgayNhap: item.ngayNhap ?? '',
              buocMot_GiayKiemDich: item.giayKiemDich,
              tinhTrangCamQuan: item.tinhTrang,
              soLuong_KhongDat: String(item.soLuongKhongDat || ''),
              dieuKienBaoQuan: item.dieuKienBaoQuan ?? '',
              boSung: item.boSung ?? '',
            };
            // A held line is changed in place and keeps its position. Held lines that were not
            // sent stay as they are.
            if (held) Object.assign(held, line);
            else check.foods.push(line);
            return { line, images: keepAll(check, line.idThucPham, item.images) };
          });
          // Tells the line IDs in the order sent, so that the client learns those of its new
          // lines.
          return {
            idKiemTra: check.id,
            images: stored.flatMap((item: any) => item.images),
            foods: stored.map(({ line: { idChiTiet, idThucPham } }: any) => ({ idChiTiet, idThucPham })),
          };
        },
      ),

      'GET /zund/api/evaluation/food/samples': ({ query }): ReplyTo<typeof app.loadAuditST> => {
        const sample = samples.all.find(isOf(query));
        return {
          idLuuMau: sample?.id,
          ngay: sample?.time ?? '',
          items: sample?.foods ?? [],
          images: toldOf(sample),
        };
      },
      'POST /zund/api/evaluation/food/samples': withRight(
        SAMPLES,
        ({ body }): ReplyTo<typeof app.updateAuditST> => {
          const { idLuuMau, donViID, ngay: time, caAn } = body;
          for (const { thoiGianHuyMau } of body.items) refuseNoDate(thoiGianHuyMau);
          const sample = opened(samples, idLuuMau, { step: 0, donViID, caAn, time, ngay: time.slice(0, 10) });
          // Sample lines have no ID of their own, so they are found by the food they had before; a
          // new choice comes in `idThucPham_Update`.
          const lineOf = foundBefore(
            sample,
            body.items,
            (line, { idThucPham }) => line.idThucPham === idThucPham,
          );
          const stored = body.items.flatMap((sent: any) => {
            // What remains in `item` is stored as it was sent, so fields that do not belong in a
            // line must be taken out here.
            const { idThucPham, idThucPham_Update, images: taken, ...item } = sent;
            const held = lineOf(sent);
            const now = idThucPham_Update ?? idThucPham;
            const thoiGianHuyMau = item.thoiGianHuyMau ?? '';
            // The food is spread last, so its ID and name win over anything sent under those
            // names.
            const line = { ...item, thoiGianHuyMau, ...foods.find(other => other.idThucPham === now)! };
            if (held) Object.assign(held, line);
            else sample.foods.push(line);
            return keepAll(sample, now, taken);
          });
          return { idLuuMau: sample.id, images: stored };
        },
      ),
      'POST /zund/api/evaluation/food/samples/:id/:food/images': withRight(
        SAMPLES,
        ({ params, body }): ReplyTo<typeof app.uploadAuditSTImage> =>
          keepImage(samples.find(params.id), Number(params.food), body.base64),
      ),
      'DELETE /zund/api/evaluation/food/images/:id': withRight([...STEPS, SAMPLES], ({ params }) => {
        const index = images.findIndex(({ idFile }) => String(idFile) === params.id);
        if (index < 0) throw new Refusal(404, 'FOOD_404', 'Không tìm thấy ảnh này');
        // A fresh object equals no check or sample, so the photo vanishes from all replies while
        // its entry stays and keeps `keepImage` from giving the ID again.
        images[index].of = {};
      }),
    },
  };
};
