/*
 * Shows the department tree in SelectModal, which takes a flat list: treeRows turns the tree and
 * the folded IDs into rows that each carry their depth. Folding a branch changes the set, and the
 * next render works out the rows anew. The parent's ref gets a handle of its own around the inner
 * sheet, and a chosen row passes through asChosen before onSelected receives it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import type { Loadable } from '@/components/hooks/useLoad';
import { Icon } from '@/components/icons/Icon';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { asChosen, type TreeRow, treeRows } from './rules';
import type { VPSDepartment, VPSDepartmentItem } from './types';

interface Props {
  ref: Ref<SelectHandle>;
  title: string;
  /** The top of the tree. */
  items: readonly VPSDepartmentItem[];
  /** Names by ID: search results are shown without their parents, so a name may need one added. */
  names: ReadonlyMap<number, string>;
  read: Loadable;
  /**
   * Compared with the rows by ID alone, so it needn't be the same object as the one in the tree.
   */
  selected: VPSDepartment | undefined;
  onSelected: (department: VPSDepartment) => void;
}

/** The company's departments as a tree, all of which is unfolded at each opening. */
export function TreeSelectModal({ ref, title, items, names, read, selected, onSelected }: Props) {
  const sheet = useRef<SelectHandle>(null);
  // Holds the folded IDs and not the open ones, so the empty set stands for a fully open tree and
  // no IDs have to be gathered first.
  const [folded, setFolded] = useState<ReadonlySet<number>>(new Set());
  // Builds a new Set at each turn, because React ignores a state update that passes the same
  // object. From {3, 5}, turn(5) gives {3} and turn(7) gives {3, 5, 7}.
  const turn = (ID: number) =>
    setFolded(held => new Set(held.has(ID) ? [...held].filter(other => other !== ID) : [...held, ID]));
  // Opening must go through this handle: showing the inner sheet directly would leave the branches
  // folded as the user last had them.
  useImperativeHandle(ref, () => ({
    showModal: () => {
      setFolded(new Set());
      sheet.current?.showModal();
    },
    hideModal: () => sheet.current?.hideModal(),
  }));
  return (
    <SelectModal<TreeRow>
      ref={sheet}
      title={title}
      items={treeRows(items, folded)}
      read={read}
      renderItemText={({ department: { ID, TenBoPhan } }) => names.get(ID) ?? TenBoPhan}
      renderItem={({ department: { ID, TenBoPhan, idCapCha, children }, depth }) => (
        <View style={[styles.row, { paddingLeft: scaleSize(14) * depth }]}>
          <Text style={[styles.name, (children || idCapCha == null) && AppTexts.strong]}>
            {replaceChiNhanh(names.get(ID))}
          </Text>
          {children && (
            <Toggle
              style={styles.turn}
              hitSlop={10}
              onPress={() => turn(ID)}
              role="button"
              aria-expanded={!folded.has(ID)}
              aria-label={phrase`Bộ phận của ${TenBoPhan}`}
            >
              <Icon name={folded.has(ID) ? 'add' : 'remove'} size={16} color={AppColors.primary} />
            </Toggle>
          )}
        </View>
      )}
      selectedItems={selected ? [{ department: selected, depth: 0 }] : []}
      checkSelected={([held], { department }) => held?.department.ID === department.ID}
      onSelected={(_, { department }) => onSelected(asChosen(department))}
    />
  );
}

/**
 * The indentation is added in renderItem, as it depends on the row: depth 0 gets none, depth 2
 * gets twice scaleSize(14).
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  name: { ...AppTexts.body, flex: 1 },
  turn: {
    backgroundColor: AppColors.lightBlue,
    borderRadius: 3,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(5),
  },
});
