/*
 * Lets an administrator find employees, collect them as chips and reset their passwords together.
 * Typing feeds `useEmployeeSearch`, whose results cover the chips until one is picked or the
 * keyword gets too short. A pick switches the employee in or out of `selected` and clears the
 * search. The reset sends the whole selection, then `afterReset` decides who stays and what the
 * dialog says. Selection and search live in the screen's own state and are gone when it unmounts.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped } from '@/components/inputs/typing';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { afterReset } from '../afterReset';
import { ChipItem } from '../ChipItem';
import { searchUser, submitResetPassword } from '../requests';
import { AdminPasswordSlice } from '../slice';
import type { EmployeeSuggestion } from '../types';

/**
 * Counted after trimming: " 12345 " has five characters and sends nothing.
 */
const SHORTEST_KEYWORD = 6;

/** The keyword and the employees found; `undefined` until the response arrives. */
function useEmployeeSearch() {
  const [keyword, setKeyword] = useState('');
  const [suggestions, setSuggestions] = useState<EmployeeSuggestion[]>();
  // The trimmed keyword asked for last. It is a ref because `show` runs later and must compare
  // with the present value, not with the one of the render that sent the request.
  const latest = useRef('');
  const search = (text: string) => {
    const next = text.trim();
    latest.current = next;
    // The field keeps the text untrimmed; otherwise a space typed at the end would vanish before
    // the next word.
    setKeyword(text);
    // The ref is already updated here, so a reply to an earlier, longer keyword is dropped and
    // can't reopen the list.
    if (next.length < SHORTEST_KEYWORD) return setSuggestions(undefined);
    // An empty result of the previous keyword mustn't count for the new one.
    setSuggestions(held => (held?.length ? held : undefined));
    // The reply may come when the field has been emptied.
    const show = (found?: EmployeeSuggestion[]) => latest.current === next && setSuggestions(found);
    // A failed search calls `show` without a result, which leaves `undefined`. The "nobody found"
    // text needs an empty list, so it doesn't appear after a failure.
    dispatch(searchUser(next, show, () => show()));
  };
  return { keyword, suggestions, search };
}

export default function AdminPassword() {
  const { keyword, suggestions, search } = useEmployeeSearch();
  // Personnel codes in the order they were picked. They serve as keys of the chips, so each may
  // occur once; `pick` sees to that.
  const [selected, setSelected] = useState<string[]>([]);
  // One colour for all chips: red after a reset that left someone over, until a later reset
  // succeeds for everybody.
  const [chipColor, setChipColor] = useState<string>(AppColors.disable);

  const remove = (maNS: string) => setSelected(selected.filter(other => other !== maNS));
  // Works as a switch, since the list also shows employees who are already selected: picking such
  // a one takes the chip away.
  const pick = (maNS: string) => {
    if (selected.includes(maNS)) remove(maNS);
    else setSelected([...selected, maNS]);
    // Empties the field and, as an empty keyword is too short, closes the list that covers the
    // chips.
    search('');
  };
  // The reply is compared with the selection that was sent. If A, B and C were sent and A and C
  // come back, B stays as a red chip and the dialog reports an error; if all three come back, the
  // chips disappear and it reports success.
  const reset = () =>
    dispatch(
      submitResetPassword(selected, done => {
        const { remaining, message } = afterReset(selected, done);
        setSelected(remaining);
        setChipColor(remaining.length ? AppColors.red : AppColors.disable);
        dialogs.tell('', message, remaining.length ? 'error' : 'success');
      }),
    );

  return (
    <FeatureScreen slice={AdminPasswordSlice} title={Strings.screens.admin.resetPassword}>
      <View style={styles.page}>
        <AppTextInput
          inputProps={{
            value: keyword,
            onChangeText: search,
            // Searches again with the submitted text, even if it hasn't changed since the last key
            // press.
            onSubmitEditing: ({ nativeEvent }) => search(nativeEvent.text),
            placeholder: Strings.screens.auth.mans,
            returnKeyType: 'search',
            ...takenAsTyped,
          }}
        />
        {suggestions?.length === 0 && (
          <Text style={styles.nobody} role="status">
            Không tìm thấy nhân sự
          </Text>
        )}
        <View style={commonStyles.flex}>
          <ScrollView contentContainerStyle={styles.chips} keyboardShouldPersistTaps="handled">
            {selected.map(maNS => (
              <ChipItem key={maNS} label={maNS} color={chipColor} onDelete={remove} />
            ))}
          </ScrollView>
          {suggestions && suggestions.length > 0 && (
            <View style={[StyleSheet.absoluteFill, styles.suggestions]}>
              <AppFlatList
                data={suggestions}
                keyExtractor={({ maNS }) => maNS}
                renderItem={({ item }) => (
                  <Suggestion employee={item} selected={selected.includes(item.maNS)} onPress={pick} />
                )}
                renderItemSeparator={() => null}
              />
            </View>
          )}
        </View>
        <AppButton
          label={Strings.screens.admin.resetPassword}
          role="do"
          disabled={!selected.length}
          onPress={reset}
        />
      </View>
    </FeatureScreen>
  );
}

interface SuggestionProps {
  employee: EmployeeSuggestion;
  selected: boolean;
  onPress: (maNS: string) => void;
}

/**
 * The check mark is always rendered and turns white when not selected, so it blends into the white
 * list and the row's layout stays the same.
 */
const Suggestion = ({ employee: { hoTen, maNS, soCMT }, selected, onPress }: SuggestionProps) => (
  <Toggle
    style={styles.suggestion}
    onPress={() => onPress(maNS)}
    role="checkbox"
    aria-checked={selected}
    aria-label={phrase`${hoTen}, ${maNS}`}
  >
    <View style={commonStyles.flex}>
      <Text style={styles.name}>{hoTen}</Text>
      <Text style={styles.detail}>{maNS}</Text>
      <Text style={styles.detail}>{soCMT}</Text>
    </View>
    <Icon
      set="fa"
      name="check"
      size={scaleSize(20)}
      color={selected ? AppColors.secondary2 : AppColors.white}
    />
  </Toggle>
);

const styles = StyleSheet.create({
  nobody: { ...AppTexts.note, marginTop: scaleSize(10) },
  page: { flex: 1, padding: AppMetrics.padding },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8), paddingVertical: scaleSize(20) },
  suggestions: { backgroundColor: AppColors.white },
  suggestion: {
    alignItems: 'center',
    borderBottomColor: AppColors.lightGrey,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    paddingVertical: scaleSize(10),
  },
  name: AppTexts.strong,
  detail: AppTexts.body,
});
