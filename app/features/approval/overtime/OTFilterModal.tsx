import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { SearchableSelect } from '@/components/select/SearchableSelect';
import { Strings } from '@/i18n';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import dayjs, { parseDate } from '@/utils/dates';

import type { DonViItem, OTListFilter } from './types';

const ALL: DonViItem = { donViID: 0, tenDonVi: 'TẤT CẢ' };
const FORMAT = 'DD/MM/YYYY';

export interface FilterHandle {
  showModal: () => void;
}

interface Props {
  ref: Ref<FilterHandle>;
  /** The one in force, which each opening starts from. */
  filter: OTListFilter;
  units: DonViItem[];
  onApply: (filter: OTListFilter) => void;
}

/** Chooses period and unit; nothing changes until "Áp dụng". */
export function OTFilterModal({ ref, filter, units, onApply }: Props) {
  const [open, setOpen] = useState(false);
  const [draft, setDraft] = useState(filter);
  useImperativeHandle(ref, () => ({
    showModal: () => {
      setDraft(filter);
      setOpen(true);
    },
  }));
  const day = (text: string) => parseDate(text, FORMAT) ?? dayjs();
  const unit = units.find(({ donViID }) => donViID === draft.donViID) ?? ALL;
  return (
    <BottomSheet
      visible={open}
      onClose={() => setOpen(false)}
      title={Strings.screens.Approval.filter}
      titleColor={AppColors.red}
      titleStyle={styles.title}
    >
      <Text style={commonStyles.label}>{Strings.common.time}</Text>
      <PeriodField
        kind="range"
        label=""
        title={Strings.common.time}
        value={{ from: day(draft.fromDate), to: day(draft.toDate) }}
        onChange={({ from, to }) =>
          setDraft({ ...draft, fromDate: from.format(FORMAT), toDate: to.format(FORMAT) })
        }
        style={styles.field}
      />
      <Text style={commonStyles.label}>Đơn vị</Text>
      <SearchableSelect
        items={[ALL, ...units]}
        selectedItems={[unit]}
        checkSelected={([held], { donViID }) => held?.donViID === donViID}
        renderItemText={({ tenDonVi }) => tenDonVi}
        searchLabel="Chọn đơn vị"
        placeholder="Chọn đơn vị"
        onSelected={(_, { donViID }) => setDraft({ ...draft, donViID: donViID || null })}
        style={styles.unit}
      />
      <AppButton
        label={Strings.common.buttonApply}
        onPress={() => {
          setOpen(false);
          onApply(draft);
        }}
        style={styles.apply}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { color: AppColors.blackMVA },
  field: { borderColor: AppColors.lightGrey, borderRadius: 5, margin: 0, marginBottom: scaleSize(12) },
  unit: { alignItems: 'center', minHeight: scaleSize(42) },
  apply: { marginTop: scaleSize(20) },
});
