/*
 * Shows a chosen person as a picture with an optional cross in its corner. The name appears only
 * in the label of that button, so without `onSelectedItem` a screen reader gets no name from here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { Icon } from '../icons/Icon';
import { AvatarImage } from './AvatarImage';
import { type Employee, fullName } from './EmployeeUnitRow';

/**
 * `Person` is the caller's own type, so the callback gets back the same object with all its
 * fields.
 */
interface Props<Person> {
  data: Person;
  /** Takes the person off the chosen ones; without it there is no button. */
  onSelectedItem?: (person: Person) => void;
}

/** One of the chosen people, by their picture alone. */
export const SelectablePersonRow = <Person extends Employee>({ data, onSelectedItem }: Props<Person>) => (
  <View style={styles.chip}>
    <AvatarImage user={data} size={scaleSize(50)} />
    {onSelectedItem && (
      <TouchableOpacity
        style={styles.remove}
        onPress={() => onSelectedItem(data)}
        hitSlop={{ top: 8, bottom: 36, left: 34, right: 8 }}
        role="button"
        aria-label={phrase`Bỏ chọn ${fullName(data)}`}
      >
        <Icon name="close-outline" size={scaleSize(18)} color={AppColors.white} />
      </TouchableOpacity>
    )}
  </View>
);

/**
 * At a scale of 1 the 18-point button and its `hitSlop` reach 52 to the left and 54 down, past the
 * 50 of the picture.
 */
const styles = StyleSheet.create({
  chip: { marginHorizontal: scaleSize(5), marginVertical: scaleSize(10) },
  remove: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary,
    borderRadius: scaleSize(9),
    height: scaleSize(18),
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: scaleSize(18),
  },
});
