/*
 * Lets the user enter carton dimensions and incoming quantities for the planned goods of a PO, and
 * narrow the lines to one colour. Quantities and dimensions belong to the caller and change
 * through its callbacks; only the chosen colour is kept here. The filter affects what is shown,
 * never what is held, and lines with a quantity escape it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { NumberField } from '@/components/inputs/NumberField';
import { quantityOf } from '@/components/quantities/quantities';
import type { EditLines } from '@/components/quantities/QuantityLines';
import { QuantityTable } from '@/components/quantities/QuantityTable';
import { scaleSize } from '@/theme';

import { nameOfCarton } from '../lines/CartonRow';
import { nameOfMauCo } from '../lines/MauCoRow';
import { cartonsRule, coloursIn, piecesRule } from './create';
import { PlannedCartons, PlannedHeads, PlannedPieces } from './PlannedLines';
import type { CartonKeHoachItem, KichThuoc, MauCoKeHoachItem } from './types';

const sides: [side: keyof KichThuoc, label: string][] = [
  ['chieuDai', 'Dài (cm)'],
  ['chieuRong', 'Rộng (cm)'],
  ['chieuCao', 'Cao (cm)'],
];

interface Props {
  /**
   * Chooses the table and also where the colours come from: pieces name one colour each, a carton
   * can hold several.
   */
  hangTreo: boolean;
  dimensions: KichThuoc;
  pieces: MauCoKeHoachItem[];
  cartons: CartonKeHoachItem[];
  /**
   * Gets only the side that was edited, so the caller has to merge it into the others.
   */
  onChangeSide: (side: Partial<KichThuoc>) => void;
  onChangePieces: EditLines<MauCoKeHoachItem>;
  onChangeCartons: EditLines<CartonKeHoachItem>;
}

/** Planned goods of a PO, with fields for the quantities that come in. */
export function PlannedGoods({
  hangTreo,
  dimensions,
  pieces,
  cartons,
  onChangeSide,
  onChangePieces,
  onChangeCartons,
}: Props) {
  // The empty string stands for all colours.
  const [colour, setColour] = useState('');
  // The set drops repeats: lines in red, red and blue give two chips, in the order of their first
  // appearance.
  const colours = [
    ...new Set(hangTreo ? pieces.map(({ tenMau_SanPham }) => tenMau_SanPham) : cartons.flatMap(coloursIn)),
  ];
  // A colour that isn't among the current lines filters nothing. If "Red" was chosen and the lines
  // are then replaced by blue ones, all are shown and the chip for all colours is marked, instead
  // of an empty table.
  const isShown = (inLine: string[]) => !colours.includes(colour) || inLine.includes(colour);
  return (
    <>
      <View style={styles.sides}>
        {sides.map(([side, label]) => (
          <NumberField
            key={side}
            label={label}
            value={dimensions[side]}
            onChange={text => onChangeSide({ [side]: text })}
            style={styles.side}
          />
        ))}
      </View>
      <ChoiceChips
        label="Màu"
        inLine
        entries={[{ id: '', name: 'Tất cả' }, ...colours.map(name => ({ id: name, name }))]}
        isChosen={id => (id === '' ? !colours.includes(colour) : id === colour)}
        onPress={setColour}
      />
      {/* Lines with a quantity stay visible if another colour is selected, as they are sent. */}
      {hangTreo ? (
        <QuantityTable<MauCoKeHoachItem>
          key={colour}
          heads={<PlannedHeads hangTreo />}
          lines={pieces}
          rule={piecesRule}
          renderLine={PlannedPieces}
          labelOf={nameOfMauCo}
          shows={line => quantityOf(line, piecesRule) > 0 || isShown([line.tenMau_SanPham])}
          onChange={onChangePieces}
        />
      ) : (
        <QuantityTable<CartonKeHoachItem>
          key={colour}
          heads={<PlannedHeads hangTreo={false} />}
          lines={cartons}
          rule={cartonsRule}
          renderLine={PlannedCartons}
          labelOf={nameOfCarton}
          shows={line => quantityOf(line, cartonsRule) > 0 || isShown(coloursIn(line))}
          onChange={onChangeCartons}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sides: { columnGap: scaleSize(10), flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  side: { flex: 1 },
});
