/*
 * Lets a user record the food samples kept of one meal. `MealScreen` loads the stored record
 * through `loadAuditST`, `sheetOf` turns it into the sheet that is filled in, and the opened sheet
 * is passed to `SampleForm`. That form adds the fields for taking and destroying a sample to the
 * shared `FoodForm`. A save goes out through `updateAuditST`, whose reply is handed to `onStored`
 * under the field names of a sheet.
 */
import { detailsOf } from '@/components/criteria/detailsOf';
import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { phrase } from '@/utils/phrase';

import { loadEmployees } from '../../audits/requests';
import type { Employee } from '../../audits/types';
import { FoodForm } from '../FoodForm';
import { linesOf, sampledKind, timeOf, validateSample } from '../lines';
import { MealScreen, type Opened } from '../MealScreen';
import { MomentField } from '../MomentField';
import { loadAuditST, updateAuditST, uploadAuditSTImage } from '../requests';
import type { foodSample, Line, SampledFood, Sheet } from '../types';

/**
 * The ID may be missing, which a `Sheet` takes to mean that nothing was saved yet.
 */
const sheetOf = ({ idLuuMau, ngay, items, images }: typeof foodSample): Sheet<SampledFood> => ({
  id: idLuuMau,
  ngay,
  lines: linesOf(items, images),
});

function SampleForm({ meal, ...form }: Opened<SampledFood>) {
  // One list of employees, loaded for the unit of the meal, serves both person fields of every
  // line.
  const people = useFetch(loadEmployees(meal.donViID), { reloads: false });
  // 0 stands for nobody: `value || undefined` shows it as no choice, and clearing the field writes
  // 0 back.
  const personField = (label: string, value: number, onChange: (maNS_ID: number) => void) => (
    <ChoiceField
      label={label}
      items={people.data}
      read={people}
      chosenId={value || undefined}
      idOf={({ maNS_ID }: Employee) => maNS_ID}
      textOf={({ hoTen, maNS }: Employee) => phrase`${hoTen} - ${maNS}`}
      onChange={({ maNS_ID }: Employee) => onChange(maNS_ID)}
      onClear={() => onChange(0)}
    />
  );
  return (
    <FoodForm
      {...form}
      kind={sampledKind}
      refuse={validateSample}
      upload={uploadAuditSTImage}
      renderDetails={(line: Line<SampledFood>, edit) => (
        <>
          <MomentField
            required
            label="Lấy mẫu"
            value={line.thoiGianLayMau}
            day={meal.ngay}
            onChange={thoiGianLayMau => edit({ thoiGianLayMau })}
          />
          {personField('Người lấy mẫu', line.maNS_ID_LayMau, maNS_ID_LayMau => edit({ maNS_ID_LayMau }))}
          {/* No `day`, as samples are mostly destroyed on the day after the meal. */}
          <MomentField
            label="Hủy mẫu"
            value={line.thoiGianHuyMau}
            onChange={thoiGianHuyMau => edit({ thoiGianHuyMau })}
            // Also clears the person who destroyed the sample.
            onClear={() => edit({ thoiGianHuyMau: '', maNS_ID_HuyMau: 0 })}
          />
          {personField('Người hủy mẫu', line.maNS_ID_HuyMau, maNS_ID_HuyMau => edit({ maNS_ID_HuyMau }))}
          {detailsOf(line, edit, [
            { label: 'Nguyên liệu', text: 'nguyenLieu' },
            { label: 'Dụng cụ', text: 'dungCu' },
            { label: 'Tình trạng cảm quan', text: 'tinhTrangCamQuan' },
            { label: 'Tình trạng niêm phong', text: 'tinhTrangNiem' },
          ])}
        </>
      )}
      save={({ id, ngay, lines }, onStored) => {
        // Worked out once, so that the time sent and the time passed to `onStored` are the same.
        // The ID comes from the reply instead, as a first save has none to send.
        const time = timeOf(meal, ngay);
        return updateAuditST({ ...meal, id, ngay: time }, lines, ({ idLuuMau: newId, ...told }) =>
          onStored({ ...told, id: newId, ngay: time }),
        );
      }}
    />
  );
}

/** Samples of the food of a meal are kept for a day, should somebody fall ill. */
export default function AuditST() {
  return (
    <MealScreen title={Strings.screens.evaluation.label.auditLuuMau} read={loadAuditST} sheetOf={sheetOf}>
      {opened => <SampleForm {...opened} />}
    </MealScreen>
  );
}
