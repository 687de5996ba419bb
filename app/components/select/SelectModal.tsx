import {
  memo,
  type ReactNode,
  type Ref,
  useCallback,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { SectionList, StyleSheet, Text } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { AppButton } from '../buttons/AppButton';
import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';
import { AppTextInput } from '../inputs/AppTextInput';
import { useInputRef } from '../inputs/typing';
import { BottomSheet } from '../layers/BottomSheet';
import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';
import { ClearButton } from './ClearButton';
import { type Entries, useEntriesRead } from './entries';
import { type CheckSelected, foldsOnce, type Row, rowsMatching, selectionAfterTap } from './selection';

export interface SelectHandle<Asked = undefined> {
  /** Opens the sheet. The argument says which row or field the choice is for, and is passed on to `onSelected`. */
  showModal: (...asked: undefined extends Asked ? [asked?: Asked] : [asked: Asked]) => void;
  hideModal: () => void;
}

export interface SelectOptions<T, Asked = undefined> {
  ref?: Ref<SelectHandle<Asked>>;
  /** Text of a row, in which the search looks, too. */
  renderItemText: (entry: T, index: number) => string;
  /** The content of a row, in place of its text. Define it outside the component where there can be many. */
  renderItem?: (entry: T, chosen: boolean) => ReactNode;
  selectedItems: T[];
  checkSelected: CheckSelected<T>;
  /** Greys out an entry. Pressing it still calls `onSelected`, but leaves the list open. */
  isOff?: (entry: T) => boolean;
  /** Groups the entries under this heading. */
  sectionOf?: (entry: T) => string;
  /** For long groups: one is open at a time, at first none. A search opens all. */
  folds?: boolean;
  /**
   * Called with each tap. Tapping the chosen entry again passes an empty selection, which `ChoiceField`
   * ignores.
   */
  onSelected: (selection: T[], entry: T, index: number, asked: Asked) => void;
  /** Each tap reports the whole selection; the sheet stays open until "OK". */
  multiple?: boolean;
  /** Called only by "OK". Closing the sheet in another way discards the choices: see `useUntilConfirmed`. */
  onConfirm?: () => void;
  /** Choices not confirmed with "OK" yet: closing the sheet asks about them first. */
  form?: { unsaved: boolean; reset: () => void };
  /** The button's label, in place of "OK". */
  confirmLabel?: string;
  /** Called by a button below the list that takes back the choice. */
  onClear?: () => void;
  allowSearch?: boolean;
  searchLabel?: string;
  searchPlaceholder?: string;
  /** Finds the words of a search one by one, in any order: few type all of a name. */
  byWords?: boolean;
  /** Tells how many entries there are, or have been found. */
  showsCount?: boolean;
  /**
   * Starts with the cursor in the search field. Turn it off if most users find their entry by tapping, as the
   * keyboard hides half of the list.
   */
  startsWithSearch?: boolean;
  enable?: boolean;
  title?: string;
  /** In place of the entries, where there are none, or where another choice comes first. */
  emptyText?: string;
  /** Above the list, such as a choice that changes its entries. */
  header?: ReactNode;
  /** Stays below the list, such as a way to go on without a choice. */
  footer?: ReactNode;
  /** Percent of the screen's height that it takes with a search. */
  height?: number;
}

export type SelectProps<T, Asked = undefined> = SelectOptions<T, Asked> & Entries<T>;

/** The sheet to choose from a list, opened through its handle. */
export function SelectModal<T, Asked = undefined>({
  ref,
  items,
  read,
  renderItemText,
  renderItem,
  selectedItems,
  checkSelected,
  isOff,
  sectionOf = () => '',
  folds = false,
  onSelected,
  multiple = false,
  onConfirm,
  form,
  confirmLabel = 'OK',
  onClear,
  allowSearch,
  searchLabel = Strings.common.buttonSearch,
  searchPlaceholder = 'Nhập từ khoá để tìm kiếm...',
  byWords,
  showsCount,
  startsWithSearch = true,
  enable = true,
  title,
  emptyText,
  header,
  footer,
  height = 90,
}: SelectProps<T, Asked>) {
  const [open, setOpen] = useState(false);
  const [asked, setAsked] = useState<Asked>();
  const [search, setSearch] = useState('');
  const [unfolded, setUnfolded] = useState<string>();
  const searchField = useInputRef();
  const entriesRead = useEntriesRead(items, read);
  const state = entriesRead?.state ?? 'loaded';

  const hideModal = () => setOpen(false);
  useImperativeHandle(ref, () => ({
    showModal: (value?: Asked) => {
      if (!enable) return;
      setAsked(() => value);
      setSearch('');
      setUnfolded(undefined);
      setOpen(true);
    },
    hideModal,
  }));

  const choose = (entry: T, index: number) => {
    onSelected(
      selectionAfterTap(selectedItems, entry, checkSelected, multiple),
      entry,
      index,
      asked as Asked,
    );
    if (!multiple && !isOff?.(entry)) hideModal();
  };

  const latest = useRef(choose);
  useEffect(() => {
    latest.current = choose;
  });
  const press = useCallback((entry: T, index: number) => latest.current(entry, index), []);

  // The field shows each letter at once, thousands of entries a little later.
  const sought = useDeferredValue(search);
  const [fold] = useState(foldsOnce);
  const found = open ? rowsMatching(items, renderItemText, sought, { fold, byWords }) : [];
  const sections = sectionsBy(found, ({ entry }) => sectionOf(entry));
  const isOpen = (title: string) => !folds || title === '' || search.trim() !== '' || title === unfolded;

  return (
    <BottomSheet
      visible={open}
      onClose={hideModal}
      onOpened={() => startsWithSearch && searchField.current?.focus()}
      form={form}
      title={title}
      scrolls={false}
      height={allowSearch ? height : undefined}
      style={styles.sheet}
    >
      {allowSearch && (
        <AppTextInput
          label={searchLabel}
          style={styles.search}
          inputProps={{
            ref: searchField,
            value: search,
            onChangeText: setSearch,
            placeholder: searchPlaceholder,
            autoCorrect: false,
          }}
        />
      )}
      <SectionList
        style={styles.list}
        sections={sections.map(section => (isOpen(section.title) ? section : { ...section, data: [] }))}
        keyExtractor={({ index }) => String(index)}
        initialNumToRender={15}
        windowSize={11}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        // Scrolls with the rows: beside a keyboard there is little room.
        ListHeaderComponent={
          <>
            {header}
            {showsCount && found.length > 0 && <Text style={styles.count}>{found.length} kết quả</Text>}
          </>
        }
        ListEmptyComponent={
          state === 'loaded' || state === 'unasked' ? (
            <Text style={styles.empty}>{emptyText ?? emptyTexts[state]}</Text>
          ) : undefined
        }
        ListFooterComponent={entriesRead && <LoadingOrRetry dataSource={entriesRead} />}
        renderSectionHeader={({ section: { title: name } }) =>
          name === '' ? null : (
            <Toggle
              style={styles.heading}
              disabled={!folds}
              onPress={() => setUnfolded(name === unfolded ? undefined : name)}
              role={folds ? 'button' : 'heading'}
              aria-expanded={folds ? isOpen(name) : undefined}
              aria-label={name}
            >
              <Text style={styles.headingText}>{name}</Text>
              {folds && (
                <Icon
                  name={isOpen(name) ? 'chevron-up' : 'chevron-down'}
                  size={18}
                  color={AppColors.greyMVA}
                />
              )}
            </Toggle>
          )
        }
        renderItem={({ item }) => (
          <Choice
            {...item}
            chosen={checkSelected(selectedItems, item.entry)}
            off={isOff?.(item.entry)}
            multiple={multiple}
            renderItem={renderItem}
            onPress={press}
          />
        )}
      />
      {footer}
      {onClear && (
        <ClearButton
          onPress={() => {
            hideModal();
            onClear();
          }}
        />
      )}
      {multiple && (
        <AppButton
          label={confirmLabel}
          onPress={() => {
            hideModal();
            onConfirm?.();
          }}
          style={styles.done}
        />
      )}
    </BottomSheet>
  );
}

interface ChoiceProps<T> extends Row<T>, Pick<SelectOptions<T>, 'multiple' | 'renderItem'> {
  chosen: boolean;
  off?: boolean;
  onPress: (entry: T, index: number) => void;
}

/** Re-renders only if it changes itself, not for each letter typed or for another choice. */
const Choice = memo(function Choice<T>({
  entry,
  text,
  index,
  chosen,
  off,
  multiple,
  renderItem,
  onPress,
}: ChoiceProps<T>) {
  return (
    <Toggle
      style={[styles.row, chosen && styles.chosen, off && styles.off]}
      onPress={() => onPress(entry, index)}
      role={multiple ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      aria-label={text}
    >
      {renderItem ? renderItem(entry, chosen) : <Text style={styles.text}>{text}</Text>}
    </Toggle>
  );
}) as <T>(props: ChoiceProps<T>) => ReactNode;

const emptyTexts = { loaded: Strings.common.emptyList, unasked: 'Vui lòng chọn các mục phía trên trước' };

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  search: { marginBottom: scaleSize(10) },
  list: { flexGrow: 0, flexShrink: 1 },
  heading: {
    alignItems: 'center',
    backgroundColor: AppColors.grey2,
    borderRadius: 5,
    flexDirection: 'row',
    marginBottom: scaleSize(6),
    minHeight: scaleSize(44),
    paddingHorizontal: AppMetrics.padding / 2,
  },
  headingText: { ...AppTexts.strong, flex: 1 },
  row: {
    backgroundColor: AppColors.white,
    borderRadius: 5,
    justifyContent: 'center',
    marginBottom: scaleSize(6),
    minHeight: scaleSize(44),
    padding: AppMetrics.padding / 2,
  },
  chosen: { backgroundColor: `${AppColors.primary}1a` },
  off: { backgroundColor: AppColors.grey1 },
  text: AppTexts.body,
  count: { ...AppTexts.aside, marginBottom: scaleSize(6), textAlign: 'right' },
  empty: {
    ...font(14, 'regular', AppColors.greyMVA),
    padding: AppMetrics.padding,
    textAlign: 'center',
  },
  done: { marginTop: scaleSize(10) },
});
