/*
 * Shows one check of a meal, with the step taken from the route. `MealScreen` is given the loader
 * and `sheetOf`, and its child function passes the meal and form props on to `FoodForm`. What
 * depends on the step is added here: the validation, the detail fields and the request. Edits go
 * into the lines through `edit`, and a save reports back through `onStored`.
 */
import { detailsOf } from '@/components/criteria/detailsOf';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { NumberField } from '@/components/inputs/NumberField';
import { CheckRow } from '@/components/rows/CheckRow';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { FoodForm } from '../FoodForm';
import { checkedKind, linesOf, timeOf, validateCheck } from '../lines';
import { MealScreen } from '../MealScreen';
import { MomentField } from '../MomentField';
import { loadAudit3SDetail, submitAudit3SDetail } from '../requests';
import type { CheckedFood, foodCheck, Line, Sheet } from '../types';

const sheetOf = ({ idKiemTra, ngayKiemTra, foods, images }: typeof foodCheck): Sheet<CheckedFood> => ({
  id: idKiemTra,
  ngay: ngayKiemTra,
  lines: linesOf(foods, images),
});

/**
 * `dat` has three states: true, false, and undefined for a food that isn't judged yet.
 */
const verdictOf = ({ dat }: Line<CheckedFood>, edit: EditRow<Line<CheckedFood>>) => ({
  passed: dat,
  // Changing the verdict leaves `soLuong_KhongDat` in the line. An entry of 2.5 is hidden when the
  // food passes and is back if it fails again; until then `checkItem` sends 0.
  onJudge: (passed?: boolean) => edit({ dat: passed }),
});

/** Details of the delivery are recorded only in step 1, before cooking. */
const detailsAt =
  (step: number, day: string) => (line: Line<CheckedFood>, edit: EditRow<Line<CheckedFood>>) => (
    <>
      {line.dat === false && (
        <NumberField
          label="Số lượng không đạt"
          value={line.soLuong_KhongDat}
          onChange={soLuong_KhongDat => edit({ soLuong_KhongDat })}
        />
      )}
      {step === 1 && (
        <>
          <MomentField
            required
            label="Ngày nhập"
            value={line.buocMot_NgayNhap}
            day={day}
            onChange={buocMot_NgayNhap => edit({ buocMot_NgayNhap })}
          />
          <CheckRow
            title="Có giấy kiểm dịch"
            checked={line.buocMot_GiayKiemDich}
            onChange={buocMot_GiayKiemDich => edit({ buocMot_GiayKiemDich })}
          />
          {detailsOf(line, edit, [
            { label: 'Nguồn gốc', text: 'nguonGoc' },
            { label: 'Nhà cung cấp', text: 'nhaCungCap' },
          ])}
        </>
      )}
      {detailsOf(line, edit, [
        { label: 'Tình trạng cảm quan', text: 'tinhTrangCamQuan' },
        { label: 'Điều kiện bảo quản', text: 'dieuKienBaoQuan' },
        { label: 'Bổ sung', text: 'boSung' },
      ])}
    </>
  );

/** One of the three checks of a meal: of what came in, while it is cooked, and before it is eaten. */
export default function Audit3Step() {
  const { step } = useParams<'Audit3Step'>();
  const { label } = Strings.screens.evaluation;
  // Any step other than 2 or 3 gets the title of step 1.
  return (
    <MealScreen
      title={step === 3 ? label.audit3Step3 : step === 2 ? label.audit3Step2 : label.audit3Step1}
      read={meal => loadAudit3SDetail(step, meal)}
      sheetOf={sheetOf}
    >
      {({ meal, about, ...form }) => (
        <FoodForm
          {...form}
          about={[step, ...about]}
          kind={checkedKind}
          refuse={lines => validateCheck(step, lines)}
          verdictOf={verdictOf}
          renderDetails={detailsAt(step, meal.ngay)}
          save={({ id, ngay, lines }, onStored) => {
            // Worked out once, because the response has no time in it: the sheet must keep exactly
            // what was sent. Later saves find it in `ngay` and reuse it, so the record's time
            // stays that of the first save.
            const time = timeOf(meal, ngay);
            // `ngay` has to follow `...meal` to replace the bare day with the full time. In the
            // answer, `idKiemTra` becomes the `id` that the sheet uses, while images and foods
            // pass through unchanged.
            return submitAudit3SDetail(
              step,
              { ...meal, id, ngay: time },
              lines,
              ({ idKiemTra: newId, ...told }) => onStored({ ...told, id: newId, ngay: time }),
            );
          }}
        />
      )}
    </MealScreen>
  );
}
