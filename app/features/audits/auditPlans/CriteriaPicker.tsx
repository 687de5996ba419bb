/*
 * Lets the user choose a set of criteria and leave some of them out. The choice lives in the
 * caller's form, which holds the set and the ids that were deselected, so a newly chosen set
 * starts with everything selected. Choosing a set reads its criteria, the check rows turn one
 * criterion, a section or all of them, and OK hands over the ids that remain. Choosing another set
 * empties the deselected ids, as they belong to the old one.
 */
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type FetchAction, type FetchResult, useFetch } from '@/components/hooks/useFetch';
import type { useForm } from '@/components/hooks/useForm';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { CheckRow } from '@/components/rows/CheckRow';
import { ChoiceField } from '@/components/select/ChoiceField';
import { dialogs } from '@/notices/dialogs';
import { AppColors, scaleSize } from '@/theme';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { isAllIn, turned } from './picked';
import type { CriteriaSet, SetCriterion } from './types';

export interface Picked {
  set?: CriteriaSet;
  /** IDs of the criteria in the set that the user has deselected. */
  out: readonly number[];
}

/**
 * The starting value for a form: no set, and nothing deselected.
 */
export const nothingPicked: Picked = { out: [] };

interface Props {
  /** The form that holds the choice; it may have other fields too. */
  form: Pick<ReturnType<typeof useForm<Picked>>, 'value' | 'change' | 'sending'>;
  readSets: () => FetchAction<CriteriaSet[]>;
  readCriteria: (boTieuChiID: number) => FetchAction<SetCriterion[]>;
  /** Code shown as the title of the message that nothing was selected. */
  noneCode: string;
  /**
   * Gets the ids that are still selected, not those left out, and at least one of them.
   */
  onPicked: (boTieuChiID: number, listTC: number[]) => void;
}

/**
 * Criteria are grouped under this text, which is also the heading of their section.
 */
const sectionOf = ({ tenYeuCau }: SetCriterion) => tenYeuCau;

/** What an audit checks: a set of criteria, or a part of it. */
export function CriteriaPicker({ form, readSets, readCriteria, noneCode, onPicked }: Props) {
  const sets = useFetch(readSets(), { reloads: false });
  const { set, out } = form.value;
  // Depends on the chosen set: as long as there is none, there is no action to read with.
  const criteria: FetchResult<SetCriterion[]> = useFetch(set && readCriteria(set.boTieuChiID), {
    reloads: false,
  });
  // An empty list stands in until the criteria are there, which also hides the row that selects
  // all of them.
  const all = criteria.data ?? [];
  // One function for all three kinds of row, which differ in how many criteria they pass. It works
  // from the held value, so quick presses build on each other.
  const turn = (some: readonly SetCriterion[]) => form.change(held => ({ out: turned(held.out, some) }));
  const finish = () => {
    // Of criteria 4, 5 and 6 with `out` at [5], this leaves [4, 6], in the order they were read.
    const ids = all.map(({ tieuChiID }) => tieuChiID).filter(id => !out.includes(id));
    // Deselecting everything is possible in the list, so it is refused here with a message and
    // `onPicked` isn't called.
    if (!set || !ids.length) return void dialogs.tell(noneCode, 'Chưa chọn tiêu chí', 'warning');
    onPicked(set.boTieuChiID, ids);
  };

  return (
    <>
      <ChoiceField
        required
        label="Bộ tiêu chí"
        placeholder="Chọn bộ tiêu chí"
        items={sets.data}
        read={sets}
        value={set}
        idOf={({ boTieuChiID }) => boTieuChiID}
        textOf={({ tenBoTieuChi }) => tenBoTieuChi}
        onChange={next => form.change({ set: next, out: [] })}
      />
      {all.length > 0 && (
        <CheckRow
          title="TIÊU CHÍ"
          value="ĐC"
          checked={isAllIn(out, all)}
          onChange={() => turn(all)}
          style={styles.row}
        />
      )}
      {set && (
        <AppSectionList<SetCriterion, Section<SetCriterion>>
          data={sectionsBy(all, sectionOf)}
          sectionHeader={({ section: { title, data } }) => (
            <CheckRow
              title={title}
              checked={isAllIn(out, data)}
              onChange={() => turn(data)}
              style={[styles.row, styles.heading]}
            />
          )}
          renderItem={({ item }) => (
            <CheckRow
              title={item.tenTieuChi}
              value={item.diemChuan}
              checked={isAllIn(out, [item])}
              onChange={() => turn([item])}
              style={styles.row}
            />
          )}
          keyExtractor={({ tieuChiID }) => String(tieuChiID)}
          renderItemSeparator={() => null}
          dataSource={criteria}
          emptyText="Không có tiêu chí nào"
        />
      )}
      {set && (
        <ButtonBar buttons={[{ label: 'OK', disabled: form.sending || !criteria.data, onPress: finish }]} />
      )}
    </>
  );
}

/**
 * The heading adds a background to the same row style, so section titles and criteria share their
 * padding.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12), paddingVertical: scaleSize(6) },
  heading: { backgroundColor: AppColors.grey1 },
});
