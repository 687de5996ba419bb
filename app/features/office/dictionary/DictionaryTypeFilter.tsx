/*
 * Offers the types held in the store as chips, with everyType in front, and hands the chosen one
 * to lookUp, which changes the filter or repeats the search.
 */
import type { Loadable } from '@/components/hooks/useLoad';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { useAppSelector } from '@/store/hooks';

import { lookUp } from './lookUp';
import { everyType } from './slice';

/** The fields of work, one of which can be chosen to look through. */
export function DictionaryTypeFilter({ read }: { read: Loadable }) {
  const { listTypes, itemFilter } = useAppSelector(state => state.DictionaryReducer);
  // everyType comes from the slice and not from the server, so there is a chip to choose even
  // while listTypes is empty.
  const types = [everyType, ...listTypes];
  return (
    <ChoiceChips
      label="Ngành"
      inLine
      read={read}
      entries={types.map(({ id_Dictionary_Type, name }) => ({ id: id_Dictionary_Type, name }))}
      isChosen={id => id === itemFilter.id_Dictionary_Type}
      onPress={id => lookUp({ itemFilter: types.find(type => type.id_Dictionary_Type === id) })}
    />
  );
}
