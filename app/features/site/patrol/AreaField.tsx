import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';
import { Strings } from '@/i18n';

import type { Area } from './types';

/** Option for all areas. */
export const anyArea: Area = { id: 0, tenKhuVuc: 'Chọn khu vực' };

type Props = Entries<Area> & { value: Area; onChange: (area: Area) => void };

export const AreaField = ({ value, onChange, ...field }: Props) => (
  <ChoiceField
    {...field}
    label={Strings.screens.smartGuard.khuVuc}
    placeholder={anyArea.tenKhuVuc}
    value={value.id ? value : undefined}
    idOf={({ id }) => id}
    textOf={({ tenKhuVuc }) => tenKhuVuc}
    onChange={onChange}
    onClear={() => onChange(anyArea)}
  />
);
