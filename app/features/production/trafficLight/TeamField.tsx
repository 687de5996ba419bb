import { ChoiceField } from '@/components/select/ChoiceField';
import type { Clearing } from '@/components/select/clearing';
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

export const TeamField = ({ value, ...field }: Props & Entries<BoPhan> & Clearing) => (
  <ChoiceField
    label="Bộ phận"
    idOf={({ maBoPhan }) => maBoPhan}
    textOf={({ tenBoPhan }) => tenBoPhan}
    value={value.maBoPhan === noTeam.maBoPhan ? undefined : value}
    placeholder={noTeam.tenBoPhan}
    {...field}
  />
);
