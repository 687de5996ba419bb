import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { asList } from '@/utils/common';
import { phrase } from '@/utils/phrase';

import { Icon } from '../icons/Icon';
import { CardStrip } from '../lists/CardStrip';
import type { Clearing } from '../select/clearing';
import type { Entries } from '../select/entries';
import { type SelectHandle, SelectModal, type SelectOptions } from '../select/SelectModal';
import { useUntilConfirmed } from '../select/useUntilConfirmed';
import { type NhanSuItem, PersonRow } from './PersonRow';

interface Options<Person> extends Pick<
  SelectOptions<Person>,
  | 'searchPlaceholder'
  | 'byWords'
  | 'showsCount'
  | 'startsWithSearch'
  | 'confirmLabel'
  | 'emptyText'
  | 'sectionOf'
> {
  ref: Ref<Pick<SelectHandle, 'showModal'>>;
  title: string;
  /** Chosen people. They may be missing from `items`, which can be those of another unit. */
  chosen: readonly Person[];
  /** With `several` it can get an empty list. It isn't called if the user presses "OK" without a change. */
  onConfirm: (chosen: Person[]) => void;
  /** Field that identifies a person, as names can repeat. */
  by?: 'maNS' | 'maNS_ID';
  /** Above the search, such as the choice of a unit that loads its people. */
  children?: ReactNode;
}

/** With `several` the user chooses several people and confirms with "OK"; otherwise a tap chooses one. */
type Count = { several: true; required?: never; onClear?: never } | ({ several?: boolean } & Clearing);

const drawPerson = (person: NhanSuItem, chosen: boolean) => (
  <PersonRow person={person}>
    {chosen && <Icon name="checkmark-circle" size={24} color={AppColors.deepAccent} />}
  </PersonRow>
);

/** Chooses among employees by name, code, position or branch. */
export function PersonPicker<Person extends NhanSuItem>({
  ref,
  title,
  items,
  read,
  chosen,
  onConfirm,
  several = false,
  onClear,
  by = 'maNS',
  children,
  ...texts
}: Options<Person> & Count & Entries<Person>) {
  const { draft, change, sheet } = useUntilConfirmed(ref, chosen, onConfirm);
  const isChosen = (held: Person[], person: Person) => held.some(other => other[by] === person[by]);
  return (
    <SelectModal
      {...texts}
      {...sheet}
      title={title}
      // Leaves out people without a code, as they couldn't be told apart.
      items={asList(items).filter(person => person[by])}
      read={read}
      renderItemText={({ hoTen, maNS, tenChucVu, tenChiNhanh }) =>
        [hoTen, maNS, tenChucVu, tenChiNhanh].filter(Boolean).join(', ')
      }
      renderItem={drawPerson}
      selectedItems={draft}
      checkSelected={isChosen}
      // A tap on the one chosen already keeps that person.
      onSelected={(next, person) => (several ? change(next) : onConfirm([person]))}
      multiple={several}
      onClear={chosen.length ? onClear : undefined}
      allowSearch
      header={
        <>
          {children}
          {several && (
            <View style={styles.chosen}>
              {draft.length > 0 ? (
                <CardStrip
                  cards={draft}
                  renderCard={person => (
                    <TouchableOpacity
                      style={styles.chip}
                      onPress={() => change(draft.filter(other => other !== person))}
                      role="button"
                      aria-label={phrase`Bỏ chọn ${person.hoTen}`}
                    >
                      <Text style={styles.name}>{person.hoTen}</Text>
                      <Icon name="close" size={16} color={AppColors.greyMVA} />
                    </TouchableOpacity>
                  )}
                  keyOf={person => String(person[by])}
                />
              ) : (
                <Text style={styles.nobody}>Chưa chọn ai</Text>
              )}
            </View>
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  // Keeps the rows in place when the first person is chosen.
  chosen: { height: scaleSize(40), justifyContent: 'center', marginBottom: scaleSize(10) },
  nobody: AppTexts.note,
  chip: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(20),
    columnGap: scaleSize(6),
    flexDirection: 'row',
    minHeight: scaleSize(40),
    paddingHorizontal: scaleSize(14),
  },
  name: font(13, 'medium'),
});
