import { Text, View } from 'react-native';

import type { Loadable } from '@/components/hooks/useLoad';
import { SearchableSelect } from '@/components/select/SearchableSelect';
import { AppMetrics, AppTexts } from '@/theme';
import type { MaybeList } from '@/utils/common';

interface Props<T> {
  label: string;
  items: MaybeList<T>;
  read: Loadable;
  chosen: T[];
  idOf: (entry: T) => number;
  textOf: (entry: T) => string;
  onChange: (chosen: T[]) => void;
}

/** Multiple choice, such as of places or people. */
export const SeveralField = <T,>({ label, items, read, chosen, idOf, textOf, onChange }: Props<T>) => (
  <View>
    <Text style={AppTexts.body}>{label}</Text>
    <SearchableSelect
      title={label}
      searchLabel={label}
      placeholder="Chưa chọn"
      items={items}
      read={read}
      multiple
      allowSearch={(items?.length ?? 0) > 10}
      renderItemText={textOf}
      selectedItems={chosen}
      checkSelected={(held, entry) => held.some(other => idOf(other) === idOf(entry))}
      onSelected={onChange}
      style={{ minHeight: AppMetrics.thumb }}
    />
  </View>
);
