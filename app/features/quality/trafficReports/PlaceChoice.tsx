/*
 * Draws up to two rows of chips from the lists that `placesIn` gives, and reports each press as a
 * complete `Place`. It keeps no state: the caller passes the current place back in as `value`.
 */
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { Strings } from '@/i18n';

import { ALL, everywhere, type Place, type placesIn } from './places';

/**
 * Both lists may be left out; a missing or empty one hides its row. Choosing a branch resets the
 * department, whose ID belongs to the former branch.
 */
interface Props extends Partial<ReturnType<typeof placesIn>> {
  value: Place;
  onChange: (place: Place) => void;
}

const all = { id: ALL, name: Strings.common.all };

/** Narrows a report to a branch, and to a department of it where those are given. */
export const PlaceChoice = ({ branches = [], departments = [], value, onChange }: Props) => (
  <>
    {branches.length > 0 && (
      <ChoiceChips
        inLine
        label="Chi nhánh"
        entries={[all, ...branches]}
        isChosen={id => id === value.branch}
        onPress={branch => onChange({ ...everywhere, branch })}
      />
    )}
    {departments.length > 0 && (
      <ChoiceChips
        inLine
        label="Bộ phận"
        entries={[all, ...departments]}
        isChosen={id => id === value.department}
        onPress={department => onChange({ ...value, department })}
      />
    )}
  </>
);
