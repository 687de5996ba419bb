/*
 * Turns the lists of places and people into a function that draws one criterion of an audit. Name
 * tables are built once per call of the outer function, and the returned one looks names up in
 * them for each row. Its optional `edit` chooses between input fields and plain text and carries
 * the changes back, while removing a photo goes through `removeImage`. Deducted points and places
 * appear only on a failed criterion; photos, people and notes don't depend on the result.
 */
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { detailLine, detailsOf } from '@/components/criteria/detailsOf';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { type FetchResult, unknownText } from '@/components/hooks/useFetch';
import { NumberField } from '@/components/inputs/NumberField';
import { CheckRow } from '@/components/rows/CheckRow';
import { nameIn } from '@/utils/nameIn';
import { phrase } from '@/utils/phrase';

import { AuditPhotos } from '../../auditPlans/AuditPhotos';
import { asPeople, asPlaces, isFilled, judged, photosOf, withPhotos } from './rows';
import { SeveralField } from './SeveralField';
import { type AtFault, type AuditRow, type Employee, FAULT, FIXED, type Location } from './types';

interface Ways {
  /**
   * Handed to `judged` with each verdict, passed or failed.
   */
  failScore?: number;
  /**
   * The whole fetch result, not just its list: `unknownText` and the field's `read` need it too.
   */
  places: FetchResult<Location[]>;
  /** Missing if this kind of audit doesn't name people. */
  people?: FetchResult<Employee[]>;
  removeImage: (idFile: number) => void;
}

/** Returns the function that renders a criterion. */
export function drawsCriteria({ failScore, places, people, removeImage }: Ways) {
  // An audit contains only the IDs of places and people.
  const placeNames = new Map(places.data?.map(place => [place.id, nameIn(place)]));
  // Without `people` the map is simply empty, as `new Map(undefined)` is allowed.
  const personNames = new Map(
    people?.data?.map(({ maNS_ID, hoTen, maNS }) => [maNS_ID, phrase`${hoTen} - ${maNS}`]),
  );
  // `??` replaces only a missing name; an empty one stays empty.
  const placeName = ({ id }: Location) => placeNames.get(id) ?? unknownText(places);
  // The `!` holds because names of people are asked for only where `people` is set.
  const personName = ({ maNS_ID }: AtFault) => personNames.get(maNS_ID) ?? unknownText(people!);
  /** The field for places is hidden if they have no names to choose from. */
  const hasPlaces = !places.data || [...placeNames.values()].some(Boolean);

  // Without `edit` the row is read-only, and approval shows only if it was given.
  return (row: AuditRow, edit?: EditRow<AuditRow>) => {
    const { khongDat, diemChuan, diemCaoNhat, diemThucHien } = row;
    const photos = (label: string, loaiFile: number) => {
      // One kind of photo only, `FAULT` or `FIXED`, so the two blocks stay apart.
      const held = photosOf(row, loaiFile);
      // Renders nothing, so that an empty row can't be expanded.
      if (!edit && !held.savedImages.length) return null;
      // The change is applied to `now`, the row as `edit` passes it in, not to the `row` drawn
      // here, which may be older by then.
      return (
        <AuditPhotos
          label={label}
          {...held}
          edit={edit && (change => edit(now => withPhotos(now, loaiFile, change)))}
          limit={Infinity}
          remove={({ id }) => removeImage(Number(id))}
        />
      );
    };
    // With `diemThucHien` 3 and `diemCaoNhat` 5, a passed row scores 3 of 5 and a failed one 0 of
    // 5. A verdict of `undefined` is treated as not failed, since only `false` counts.
    return (
      <CriterionRow
        title={row.tenTieuChi}
        passed={!khongDat}
        onJudge={edit && (passed => edit(now => judged(now, passed === false, failScore)))}
        // Points that count in the result.
        score={{ points: khongDat ? 0 : diemThucHien, most: diemCaoNhat }}
        opens={khongDat || isFilled(row)}
      >
        {photos('Ảnh lỗi', FAULT)}
        {khongDat &&
          (edit ? (
            <NumberField
              label={`Điểm trừ (tối đa ${diemChuan ?? diemCaoNhat})`}
              value={row.diemTru}
              onChange={diemTru => edit({ diemTru })}
            />
          ) : (
            detailLine('Điểm trừ', row.diemTru)
          ))}
        {khongDat &&
          hasPlaces &&
          (edit ? (
            <SeveralField
              label="Nơi có lỗi"
              items={places.data}
              read={places}
              chosen={row.locations}
              idOf={({ id }) => id}
              textOf={placeName}
              onChange={chosen => edit({ locations: asPlaces(chosen) })}
            />
          ) : (
            detailLine('Nơi có lỗi', row.locations.map(placeName).join(', '))
          ))}
        {people &&
          (edit ? (
            <SeveralField
              label="Người chịu trách nhiệm"
              items={people.data}
              read={people}
              chosen={row.employees}
              idOf={({ maNS_ID }) => maNS_ID}
              textOf={personName}
              onChange={chosen => edit({ employees: asPeople(chosen) })}
            />
          ) : (
            detailLine('Người chịu trách nhiệm', row.employees.map(personName).join(', '))
          ))}
        {detailsOf(row, edit, [
          { label: 'Hạn khắc phục', day: 'hanKhacPhuc', format: 'DD/MM/YYYY' },
          { label: 'Ghi chú', text: 'ghiChu', placeholder: 'Nhập ghi chú' },
          {
            label: 'Biện pháp khắc phục',
            text: 'bienPhapKhacPhuc',
            placeholder: 'Nhập biện pháp khắc phục',
          },
        ])}
        {photos('Ảnh khắc phục', FIXED)}
        {(edit ?? row.pheDuyet) && (
          <CheckRow
            title="Phê duyệt"
            checked={row.pheDuyet}
            onChange={edit && (pheDuyet => edit({ pheDuyet }))}
          />
        )}
      </CriterionRow>
    );
  };
}
