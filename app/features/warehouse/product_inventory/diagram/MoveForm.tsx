/*
 * Shows the goods of one location, lets the user choose a PO, a target and the quantities, and
 * sends the move. The state holds the typed lines of every PO on the location, and the chosen PO
 * decides which of them are shown. On sending, `linesToMove` turns the choices into a refusal or
 * the lines to move, and `sendAsked` gets these with the question to ask and the request to make.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useLeave } from '@/components/hooks/useLeave';
import { useOneDeed } from '@/components/hooks/useOneDeed';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { emptySign } from '@/components/lists/parts';
import type { QuantityRule } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { ChoiceField } from '@/components/select/ChoiceField';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { sendAsked } from '../sendAsked';
import type { ViTri } from '../types';
import { linesToMove } from './move';
import { putProductDiagramDetail } from './requests';
import type { LocationMoveRequest } from './types';

interface Props<Line> {
  /** The location the goods are on. */
  id_ViTriKho: number;
  /** Where they can go. */
  locations: readonly ViTri[];
  /** All that is on it, of whatever PO. */
  goods: readonly Line[];
  /**
   * Used twice: by the quantity lines, and again by `linesToMove` on sending.
   */
  rule: QuantityRule<Line>;
  renderLine: (line: Line) => ReactNode;
  /**
   * Also goes into the key of the typed line, with the location and the PO.
   */
  labelOf: (line: Line) => string;
  /** Under which name the lines are sent. */
  field: 'listMauCo' | 'listCarton';
}

/** Moves the goods of one PO to another location. */
export function MoveForm<Line extends { id_ThongTinPO: number; po_No: string }>({
  id_ViTriKho,
  locations,
  goods,
  field,
  ...row
}: Props<Line>) {
  const leave = useLeave();
  const asOne = useOneDeed();
  // The PO is part of the key, so the same colour and size under two POs stays two lines: on
  // location 5, [5, 1, label] and [5, 2, label].
  const [lines, setLines] = useTypedLines(goods, {
    keyOf: line => [id_ViTriKho, line.id_ThongTinPO, row.labelOf(line)],
  });
  // Undefined matches no line's PO, so no quantities are shown until one is chosen.
  const [id_ThongTinPO, setPO] = useState<number>();
  // Kept whole, not as an id, because the request also needs its branch and the question its code.
  const [target, setTarget] = useState<ViTri>();
  // By id: two items can have a PO of the same number.
  const orders = sectionsBy(goods, ({ id_ThongTinPO: id }) => id).map(({ data: [first] }) => ({
    id: first.id_ThongTinPO,
    name: first.po_No,
  }));

  // The request starts with both lists empty, and `[field]`, coming last, replaces one of them.
  // For 'listCarton' that leaves `listMauCo` as [] and puts the moved lines in `listCarton`; moved
  // ahead of the empty lists, it would be overwritten.
  const send = () => {
    const { refusal, lines: moved } = linesToMove({ id_ViTriKho, id_ThongTinPO, target, lines }, row.rule);
    void sendAsked({
      refusal,
      title: 'Chuyển vị trí',
      question: `Bạn muốn chuyển sang vị trí ${target?.maViTri}`,
      // The request is built only when this is called. Its non-null assertions on the target and
      // the PO rely on `linesToMove` refusing when either is unset, and on a refused move not
      // getting this far.
      send: onSuccess =>
        asOne(
          putProductDiagramDetail(
            {
              id_ViTriKho,
              maChiNhanh: target!.maChiNhanh,
              id_ViTriKho_New: target!.id,
              id_ThongTinPO: id_ThongTinPO!,
              listMauCo: [],
              listCarton: [],
              [field]: moved,
            } satisfies LocationMoveRequest,
            onSuccess,
          ),
        ),
      onRead: leave,
    });
  };
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        {orders.length ? (
          <ChoiceChips label="PO" entries={orders} isChosen={id => id === id_ThongTinPO} onPress={setPO} />
        ) : (
          emptySign('Vị trí này không có hàng để chuyển')
        )}
        <ChoiceField
          label="Chuyển đến"
          items={locations}
          value={target}
          placeholder="Chọn vị trí"
          idOf={({ id }) => id}
          textOf={({ maViTri }) => maViTri}
          onChange={setTarget}
        />
        <View>
          <QuantityLines
            {...row}
            lines={lines}
            shows={line => line.id_ThongTinPO === id_ThongTinPO}
            onChange={setLines}
          />
        </View>
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Chuyển vị trí', onPress: send }]} />
    </>
  );
}
