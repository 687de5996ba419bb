import { useState } from 'react';
import { View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import type { Loadable } from '@/components/hooks/useLoad';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { commonStyles } from '@/theme';

import { DepartmentSelectField } from './DepartmentSelectField';
import { sheetStyles } from './sheetStyles';
import type { VPSCatalogItem, VPSDepartment } from './types';

/** Missing choices stand for all. */
export interface OfficeFilter {
  nguonVB?: VPSCatalogItem;
  loaiVB?: VPSCatalogItem;
  donVi?: VPSDepartment;
}

interface CatalogProps {
  label: string;
  data: readonly VPSCatalogItem[];
  read: Loadable;
  value: VPSCatalogItem | undefined;
  onSelect: (choice: VPSCatalogItem | undefined) => void;
}

const CatalogSelectField = ({ label, data, read, value, onSelect }: CatalogProps) => (
  <ChoiceField
    // One is always chosen, if only all.
    required
    label={label}
    items={data}
    read={read}
    value={value ?? data[0]}
    idOf={({ ID }) => ID}
    textOf={({ TenDanhMuc }) => TenDanhMuc}
    placeholder={Strings.common.all}
    onChange={choice => onSelect(choice.ID === 0 ? undefined : choice)}
    onClear={value && (() => onSelect(undefined))}
  />
);

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Load state of the choices. */
  read: Loadable;
  onApply: (filter: OfficeFilter) => void;
}

/** What is chosen stays chosen when the sheet is closed, and counts from "Áp dụng" on. */
export function VPSFilterModal({ visible, onClose, read, onApply }: Props) {
  const { nguonVanBan, loaiVanBan, donViPhatHanh } = useAppSelector(state => state.VPS_Reducer.dm_filter);
  const [filter, setFilter] = useState<OfficeFilter>({});
  const change = (fields: OfficeFilter) => setFilter(held => ({ ...held, ...fields }));
  return (
    <BottomSheet visible={visible} onClose={onClose} title="Bộ lọc tìm kiếm">
      <View style={commonStyles.fields}>
        <CatalogSelectField
          label="Nguồn văn bản"
          data={nguonVanBan}
          read={read}
          value={filter.nguonVB}
          onSelect={nguonVB => change({ nguonVB })}
        />
        <CatalogSelectField
          label="Loại văn bản"
          data={loaiVanBan}
          read={read}
          value={filter.loaiVB}
          onSelect={loaiVB => change({ loaiVB })}
        />
        <DepartmentSelectField
          label="Đơn vị phát hành"
          departments={donViPhatHanh}
          read={read}
          value={filter.donVi ?? donViPhatHanh[0]}
          onChange={donVi => change({ donVi })}
        />
      </View>
      <AppButton
        label={Strings.common.buttonApply}
        onPress={() => {
          onClose();
          onApply(filter);
        }}
        style={sheetStyles.apply}
      />
    </BottomSheet>
  );
}
