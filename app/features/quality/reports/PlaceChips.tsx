import { ChoiceChips } from '@/components/inputs/ChoiceChips';

import type { DonViItem, PhongBanItem } from '../qcLine/types';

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

export const LineChips = chipsOf<PhongBanItem>('Chuyền', ({ phongBanID, tenBoPhan }) => ({
  id: phongBanID,
  name: tenBoPhan,
}));
