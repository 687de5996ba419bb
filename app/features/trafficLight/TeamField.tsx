import { ChoiceField } from '@/components/select/ChoiceField';

import type { BoPhan } from './types';

interface Props {
  teams: readonly BoPhan[] | undefined;
  value: BoPhan;
  onChange: (team: BoPhan) => void;
}

export const noTeam: BoPhan = {
  maBoPhan: '00',
  tenBoPhan: 'Chọn bộ phận',
  maNghiepVu: '00',
  phongBanID: 0,
};

export const TeamField = ({ teams, ...field }: Props) => (
  <ChoiceField
    label="Bộ phận"
    items={teams}
    idOf={({ maBoPhan }) => maBoPhan}
    textOf={({ tenBoPhan }) => tenBoPhan}
    {...field}
  />
);
