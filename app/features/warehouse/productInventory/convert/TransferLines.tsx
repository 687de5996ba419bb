import { useCallback } from 'react';

import { quantityOf } from '@/components/quantities/quantities';
import { type EditLines, QuantityLines } from '@/components/quantities/QuantityLines';
import { phrase } from '@/utils/phrase';
import { textMatches } from '@/utils/vietnamese';

import { contentsText } from '../mauCo';
import type { ViTri } from '../types';
import { cartonsRule, piecesRule } from './transfer';
import { CartonsToTransfer, PiecesToTransfer } from './TransferLine';
import type { CartonChuyenPOItem, CartonNhapItem, MauCoChuyenPOItem } from './types';

export const namePieces = ({ tenMau_SanPham, tenCo_SanPham }: MauCoChuyenPOItem) =>
  phrase`${tenMau_SanPham} ${tenCo_SanPham}`;
const nameCartons = ({ mauCo }: CartonChuyenPOItem) => contentsText(mauCo);
const placeholderOf = (line: { soLuong_ConLai: number }) => String(line.soLuong_ConLai);

const changeLine = <Line extends object>(edit: EditLines<Line>, line: Line, chosen: Partial<Line>) =>
  edit(held => held.map(other => (other === line ? { ...other, ...chosen } : other)));

interface Props {
  pieces: MauCoChuyenPOItem[];
  cartons: CartonChuyenPOItem[];
  onChangePieces: EditLines<MauCoChuyenPOItem>;
  onChangeCartons: EditLines<CartonChuyenPOItem>;
  locations: readonly ViTri[] | undefined;
  kinds: readonly CartonNhapItem[] | undefined;
  search: string;
}

/** Remaining goods of a PO, with fields for the quantities that go to another PO. */
export function TransferLines({
  pieces,
  cartons,
  onChangePieces,
  onChangeCartons,
  locations,
  kinds,
  search,
}: Props) {
  const renderPieces = useCallback(
    (line: MauCoChuyenPOItem) => (
      <PiecesToTransfer
        line={line}
        locations={locations}
        onChange={chosen => changeLine(onChangePieces, line, chosen)}
      />
    ),
    [locations, onChangePieces],
  );
  const renderCartons = useCallback(
    (line: CartonChuyenPOItem) => (
      <CartonsToTransfer
        line={line}
        locations={locations}
        kinds={kinds}
        onChange={chosen => changeLine(onChangeCartons, line, chosen)}
      />
    ),
    [locations, kinds, onChangeCartons],
  );
  // Lines with a quantity stay visible during a search, as they are sent.
  return (
    <>
      <QuantityLines
        key={`pieces ${search}`}
        lines={pieces}
        rule={piecesRule}
        renderLine={renderPieces}
        labelOf={namePieces}
        placeholderOf={placeholderOf}
        shows={line => quantityOf(line, piecesRule) > 0 || textMatches(namePieces(line), search)}
        onChange={onChangePieces}
      />
      <QuantityLines
        key={`cartons ${search}`}
        lines={cartons}
        rule={cartonsRule}
        renderLine={renderCartons}
        labelOf={nameCartons}
        placeholderOf={placeholderOf}
        shows={line => quantityOf(line, cartonsRule) > 0 || textMatches(nameCartons(line), search)}
        onChange={onChangeCartons}
      />
    </>
  );
}
