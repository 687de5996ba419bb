import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { SearchBox } from '@/components/inputs/SearchBox';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { meansDecimals } from '@/components/quantities/decimals';
import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { postCreateLinhKienBaoDuong } from './requests';
import type { MaintenanceItem, OfferedPart } from './types';

interface Props {
  maintenance: MaintenanceItem;
  offered: OfferedPart[];
  onClose: () => void;
  onStored: () => void;
}

const rule: QuantityRule<OfferedPart> = { field: 'soLuong_YeuCau', limitsOf: () => [] };
const nameOf = ({ tenTaiSan }: OfferedPart) => tenTaiSan;
const unitOf = ({ donViTinh }: OfferedPart) => donViTinh;

const renderPart = ({ tenTaiSan, kyHieu, id_CapBD }: OfferedPart) => (
  <>
    <Text style={AppTexts.rowTitle}>{tenTaiSan}</Text>
    <Text style={AppTexts.aside}>{kyHieu}</Text>
    <Text style={AppTexts.aside}>Cấp: {id_CapBD}</Text>
  </>
);

/** Chooses how many of which spare parts go into a maintenance. What a search hides keeps its quantity. */
export function PartSheet({ maintenance, offered, onClose, onStored }: Props) {
  const [search, setSearch] = useState('');
  const form = useForm(
    { parts: offered },
    {
      about: maintenance.id_BaoDuong_CT,
      refuse: ({ parts }) =>
        quantitiesToSend(parts, rule).lines.length ? undefined : 'Vui lòng nhập số lượng phụ tùng',
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      send: async ({ parts }) => {
        const { lines } = quantitiesToSend(parts, rule);
        if (!(await meansDecimals(lines.map(line => line.soLuong_YeuCau)))) return;
        return postCreateLinhKienBaoDuong({ ...maintenance, listLinhKienYeuCau: lines }, () => {
          onClose();
          onStored();
        });
      },
    },
  );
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
        lines={form.value.parts}
        shows={({ tenTaiSan, kyHieu }) => tenTaiSan.includes(search) || kyHieu.includes(search)}
        rule={rule}
        renderLine={renderPart}
        labelOf={nameOf}
        placeholderOf={unitOf}
        onChange={change => form.change(({ parts }) => ({ parts: change(parts) }))}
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
