/*
 * Shows the offered spare parts with a quantity for each and sends the chosen ones for one
 * maintenance. What the user types lives in the form under `entered`, and `useTypedLines` joins it
 * with `offered` into `parts`, which the list shows and `send` reads. Submitting either stops with
 * a message or a declined question, or yields the request action. Its callback closes the sheet
 * and then tells the caller that the parts are stored.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { SearchBox } from '@/components/inputs/SearchBox';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { meansDecimals } from '@/components/quantities/decimals';
import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { type Entered, useTypedLines } from '@/components/quantities/useTypedLines';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { postCreateLinhKienBaoDuong } from './requests';
import type { MaintenanceId, MaintenanceItem, OfferedPart } from './types';

interface Props {
  id: MaintenanceId;
  /**
   * Sent as a whole together with the parts, not just by its id.
   */
  maintenance: MaintenanceItem;
  offered: OfferedPart[];
  onClose: () => void;
  onStored: () => void;
}

/**
 * The quantity is read from `soLuong_YeuCau`. `limitsOf` returns an empty list, so no part gets a
 * limit here.
 */
const rule: QuantityRule<OfferedPart> = { field: 'soLuong_YeuCau', limitsOf: () => [] };
/**
 * Ties a typed quantity to its part by `kyHieu` instead of by its position in the list.
 */
const keyOf = ({ kyHieu }: OfferedPart) => kyHieu;
const nameOf = ({ tenTaiSan }: OfferedPart) => tenTaiSan;
const unitOf = ({ donViTinh }: OfferedPart) => donViTinh;

const renderPart = ({ tenTaiSan, kyHieu, id_CapBD }: OfferedPart) => (
  <>
    <Text style={AppTexts.rowTitle}>{tenTaiSan}</Text>
    <Text style={AppTexts.aside}>{kyHieu}</Text>
    <Text style={AppTexts.aside}>Cấp: {id_CapBD}</Text>
  </>
);

/** Chooses spare parts for a maintenance, and how many of each. Parts that the search hides keep their quantity. */
export function PartSheet({ id, maintenance, offered, onClose, onStored }: Props) {
  const [search, setSearch] = useState('');
  const form = useForm<{ entered: Entered<OfferedPart> }>(
    { entered: {} },
    {
      about: id.id_BaoDuong_CT,
      name: 'parts',
      // Returning undefined means that there is nothing to send; the sheet stays open with the
      // quantities typed so far.
      send: async (): Promise<AppAction | undefined> => {
        // `parts` is declared further down. That works because `send` runs on submit, when the
        // render has already initialized it.
        const { lines } = quantitiesToSend(parts, rule);
        if (!lines.length) return void dialogs.tell('Lỗi', 'Vui lòng nhập số lượng phụ tùng', 'error');
        // Checks only the quantities that are about to be sent, before the request is built.
        if (!(await meansDecimals(lines.map(line => line.soLuong_YeuCau)))) return undefined;
        return postCreateLinhKienBaoDuong(maintenance, id, lines, () => {
          onClose();
          onStored();
        });
      },
    },
  );
  const [parts, setParts] = useTypedLines(form, 'entered', offered, { keyOf });
  // `key={search}` mounts the lines anew whenever the search text changes, which is possible
  // because the quantities are held in the form above them. The filter is case-sensitive and looks
  // at the name and `kyHieu`; an empty search shows every part, as `includes('')` is true.
  return (
    <BottomSheet
      visible
      onClose={onClose}
      title="Danh sách phụ tùng"
      form={form}
      header={
        <SearchBox
          value={search}
          placeHolder="Search"
          onChangeText={setSearch}
          onSubmit={() => {}}
          onClear={() => setSearch('')}
          style={styles.search}
        />
      }
    >
      <QuantityLines
        key={search}
        lines={parts}
        shows={({ tenTaiSan, kyHieu }) => tenTaiSan.includes(search) || kyHieu.includes(search)}
        rule={rule}
        renderLine={renderPart}
        labelOf={nameOf}
        placeholderOf={unitOf}
        onChange={setParts}
      />
      <View style={styles.foot}>
        <AppButton label="Thêm mới" role="do" disabled={form.sending} onPress={() => form.submit()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  search: {
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(5),
    borderWidth: 1,
    flexBasis: AppMetrics.thumb,
    flexGrow: 0,
    flexShrink: 0,
    marginLeft: 0,
  },
  foot: { marginTop: scaleSize(14) },
});
