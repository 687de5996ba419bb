/*
 * Draws one person as a row, either to be tapped or to be ticked. Both kinds share the same layout
 * and style. The tapped row leaves the action to its parent, while the ticked one reads its state
 * from the store and changes it through `toggleGroupMember`, so its list need not know who is
 * chosen.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { EmployeeUnitRow, fullName } from '@/components/people/EmployeeUnitRow';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { Contact } from '../types';
import { toggleGroupMember } from './groupMembers';

interface Props {
  item: Contact;
  onPress: (person: Contact) => void;
}

export const ContactListItem = ({ item, onPress }: Props) => (
  <TouchableOpacity style={styles.row} onPress={() => onPress(item)} role="button">
    <EmployeeUnitRow data={item} />
  </TouchableOpacity>
);

/** Somebody who can be ticked for a new group. */
export function MemberListItem({ item }: Pick<Props, 'item'>) {
  // The selector gives a boolean instead of the list, so ticking somebody else leaves the result
  // for this row as it was. People are compared by code, since the same person may be another
  // object after a reload.
  const chosen = useAppSelector(state =>
    state.HrmReducer.listUserToCreateGroup.some(({ maNS }) => maNS === item.maNS),
  );
  return (
    <Toggle
      style={styles.row}
      onPress={() => toggleGroupMember(item)}
      role="checkbox"
      aria-checked={chosen}
      aria-label={phrase`${fullName(item)}, ${item.maNS}`}
    >
      <EmployeeUnitRow data={item}>
        <Icon
          name={chosen ? 'checkmark-circle' : 'ellipse-outline'}
          size={scaleSize(25)}
          color={chosen ? AppColors.deepAccent : AppColors.grey}
        />
      </EmployeeUnitRow>
    </Toggle>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    paddingHorizontal: scaleSize(15),
    paddingVertical: scaleSize(10),
  },
});
