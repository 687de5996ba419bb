import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import type { Loadable } from '../hooks/useLoad';
import { distinctKeys } from '../lists/rowKeys';
import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';
import { useTouch } from '../unsaved/unsavedTracker';
import { ChipLine } from './ChipLine';

interface Props<Id> {
  label: string;
  entries: readonly { id: Id; name: string }[];
  /** Load state of the entries, from `useFetch` or `useLoad`, if they have to be loaded. */
  read?: Loadable;
  isChosen: (id: Id) => boolean;
  onPress: (id: Id) => void;
  /** Several can be chosen at once. */
  several?: boolean;
  /** Drawn in grey: pressing one tells why it can't be chosen. */
  isOff?: (id: Id) => boolean;
  /** One row that scrolls sideways, for filters above a list; only screen readers get the label. */
  inLine?: boolean;
}

/** A few choices, all in view and one tap away; nothing at all where there are none with a name. */
export const ChoiceChips = <Id extends string | number>({
  label,
  entries: all,
  read,
  isChosen,
  onPress,
  several,
  isOff,
  inLine,
}: Props<Id>) => {
  const touch = useTouch();
  const entries = all.filter(({ name }) => name);
  const isToCome = read?.state === 'loading' || read?.state === 'failed';
  if (!entries.length && !isToCome) return null;
  const keyOf = distinctKeys(entries, ({ id }) => String(id));
  const chips = entries.map((entry, index) => {
    const { id, name } = entry;
    const chosen = isChosen(id);
    const key = keyOf(entry, index);
    const chip = (
      <Toggle
        key={key}
        style={[styles.chip, chosen && styles.chosen, isOff?.(id) && styles.off]}
        onPress={() => {
          touch();
          onPress(id);
        }}
        role={several ? 'checkbox' : 'radio'}
        aria-checked={chosen}
        aria-label={name}
      >
        <Text style={[styles.name, chosen && styles.chosenName]}>{name}</Text>
      </Toggle>
    );
    return { key, chosen, chip };
  });
  const sign = read && <LoadingOrRetry dataSource={read} label={inLine ? label : undefined} />;
  return (
    <View role={several ? 'group' : 'radiogroup'} aria-label={label}>
      {inLine ? (
        <ChipLine chips={chips}>{sign}</ChipLine>
      ) : (
        <>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.chips}>{chips.map(({ chip }) => chip)}</View>
          {sign}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  label: { ...AppTexts.strong, marginBottom: scaleSize(6) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  chip: {
    alignItems: 'center',
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: scaleSize(44),
    minWidth: scaleSize(60),
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(6),
  },
  chosen: { backgroundColor: AppColors.secondary2, borderColor: AppColors.secondary2 },
  off: { backgroundColor: AppColors.grey1 },
  name: AppTexts.label,
  chosenName: { color: AppColors.white },
});
