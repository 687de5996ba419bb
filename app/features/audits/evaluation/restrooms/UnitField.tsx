import type { StyleProp, ViewStyle } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceField } from '@/components/select/ChoiceField';

import { vs_getDS_DonVi } from './requests';
import type { WCUnit } from './types';

interface Props {
  value: WCUnit | undefined;
  onChange: (unit: WCUnit) => void;
  style?: StyleProp<ViewStyle>;
}

export function UnitField(choice: Props) {
  const units = useFetch(vs_getDS_DonVi(), { reloads: false });
  return (
    <ChoiceField
      required
      label="Đơn vị"
      title="Danh sách đơn vị"
      placeholder="Chọn đơn vị"
      items={units.data}
      read={units}
      idOf={({ donViID }) => donViID}
      textOf={({ tenDonVi }) => tenDonVi}
      {...choice}
    />
  );
}
