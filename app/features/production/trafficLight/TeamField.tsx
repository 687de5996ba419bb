import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';

import type { BoPhan } from './types';

interface Props {
  value: BoPhan;
  onChange: (team: BoPhan) => void;
}

export const noTeam: BoPhan = {
  maBoPhan: '00',
  tenBoPhan: 'Chọn bộ phận',
  maNghiepVu: '00',
  phongBanID: 0,
};

export const TeamField = (field: Props & Entries<BoPhan>) => (
  <ChoiceField
    label="Bộ phận"
    idOf={({ maBoPhan }) => maBoPhan}
    textOf={({ tenBoPhan }) => tenBoPhan}
    {...field}
  />
);
