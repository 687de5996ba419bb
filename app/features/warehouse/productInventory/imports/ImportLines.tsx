/*
 * Shows the lines of a stored import in one of two tables, chosen by `hangTreo`. The caller owns
 * the lines: edits of quantities and locations go back through the `onChange` callbacks, and
 * without these the table has nothing to report to.
 */
import { useCallback } from 'react';

import type { EditLines } from '@/components/quantities/QuantityLines';
import { QuantityTable } from '@/components/quantities/QuantityTable';

import { CartonHeads, CartonRow, nameOfCarton } from '../lines/CartonRow';
import { MauCoHeads, MauCoRow, nameOfMauCo } from '../lines/MauCoRow';
import type { ViTri } from '../types';
import type { NhapKhoCartonItem, NhapKhoMauCoItem } from './types';
import { cartonsRule, piecesRule } from './update';

interface Props {
  /** True shows `listMauCo`, false `listCarton`. */
  hangTreo: boolean;
  listMauCo: readonly NhapKhoMauCoItem[];
  listCarton: readonly NhapKhoCartonItem[];
  /** Locations that cartons can be put on. */
  listViTri?: readonly ViTri[];
  /** Undefined if the lines are read-only. */
  onChangeMauCo?: EditLines<NhapKhoMauCoItem>;
  onChangeCarton?: EditLines<NhapKhoCartonItem>;
}

/** Lines of an import: hanging goods or cartons. */
export function ImportLines({
  hangTreo,
  listMauCo,
  listCarton,
  listViTri,
  onChangeMauCo,
  onChangeCarton,
}: Props) {
  // A location is set by an updater on the lines held at that moment, not on those of this render,
  // so that edits made in between survive. ID and name of the location change together, and only
  // on the line with the same `id`. Without `onChangeCarton` no handler is passed. The callback
  // stays the same until the locations or the handler change.
  const renderCarton = useCallback(
    (line: NhapKhoCartonItem) => (
      <CartonRow
        {...line}
        cartons={line.soLuong}
        listViTri={listViTri}
        onSelectViTri={
          onChangeCarton &&
          (({ id, maViTri }) =>
            onChangeCarton(held =>
              held.map(other =>
                other.id === line.id ? { ...other, id_ViTriKho: id, ma_ViTriKho: maViTri } : other,
              ),
            ))
        }
      />
    ),
    [listViTri, onChangeCarton],
  );
  return hangTreo ? (
    <QuantityTable
      heads={<MauCoHeads />}
      lines={listMauCo}
      rule={piecesRule}
      renderLine={MauCoRow}
      labelOf={nameOfMauCo}
      onChange={onChangeMauCo}
    />
  ) : (
    <QuantityTable
      heads={<CartonHeads />}
      lines={listCarton}
      rule={cartonsRule}
      renderLine={renderCarton}
      labelOf={nameOfCarton}
      onChange={onChangeCarton}
    />
  );
}
