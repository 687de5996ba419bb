import { ChoiceChips } from '@/components/inputs/ChoiceChips';

import type { DonViItem, PhongBanItem } from '../qcLine/types';
import type { useProductionUnits } from './useProductionUnits';

interface Props<Place> {
  places: readonly Place[];
  chosen: number | undefined;
  onChoose: (id: number) => void;
}

const chipsOf =
  <Place,>(label: string, entryOf: (place: Place) => { id: number; name: string }) =>
  ({ places, chosen, onChoose }: Props<Place>) => (
    <ChoiceChips
      inLine
      label={label}
      entries={places.map(entryOf)}
      isChosen={id => id === chosen}
      onPress={onChoose}
    />
  );

export const UnitChips = chipsOf<DonViItem>('Đơn vị', ({ donViID, tenTat }) => ({
  id: donViID,
  name: tenTat,
}));

export const LineChips = chipsOf<PhongBanItem>('Tổ may', ({ phongBanID, tenBoPhan }) => ({
  id: phongBanID,
  name: tenBoPhan,
}));

interface InUnitProps {
  places: Pick<ReturnType<typeof useProductionUnits>, 'units' | 'unit' | 'choose'>;
  line: number | undefined;
  onLine: (line: number | undefined) => void;
}

/** Chips for a unit and one of its lines. Pressing the selected line again selects all lines. */
export const UnitAndLineChips = ({ places: { units, unit, choose }, line, onLine }: InUnitProps) => (
  <>
    <UnitChips
      places={units}
      chosen={unit?.donViID}
      onChoose={donViID => {
        choose(donViID);
        onLine(undefined);
      }}
    />
    <LineChips
      places={unit?.phongBan ?? []}
      chosen={line}
      onChoose={chosen => onLine(chosen === line ? undefined : chosen)}
    />
  </>
);
