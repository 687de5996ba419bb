import { PeriodField } from '@/components/dates/PeriodField';
import type { FetchResult } from '@/components/hooks/useFetch';
import type { FormErrors } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { NumberField } from '@/components/inputs/NumberField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';

import type { LayForm } from './lay';
import { PeopleField } from './PeopleField';
import type { VatTuGocItem, Worker } from './types';

export function originText(item: VatTuGocItem | null) {
  const { itemColor, productColor } = Strings.screens.Spreading;
  return item
    ? `${item.tenChungLoaiVatTu}, ${itemColor}: ${item.tenMau_VatTu}, ${productColor}: ${item.tenMau_SanPham}`
    : '';
}

interface Props {
  value: LayForm;
  change: (next: Partial<LayForm>) => void;
  refusals: FormErrors;
  staff: FetchResult<Worker[]>;
  origins: FetchResult<VatTuGocItem[]>;
}

export function LayFields({ value, change, refusals, staff, origins }: Props) {
  const texts = Strings.screens.Spreading;
  return (
    <>
      <PeriodField
        required
        kind="day"
        label="Ngày trải"
        value={value.ngayTrai}
        onChange={ngayTrai => change({ ngayTrai })}
      />
      <FormItem error={refusals.thuTu}>
        <NumberField
          label={texts.spreadingNo}
          value={value.thuTu}
          onChange={thuTu => change({ thuTu })}
          whole
        />
      </FormItem>
      <FormItem error={refusals.vatTuGoc}>
        <ChoiceField
          required
          label={texts.originItem}
          items={origins.data}
          read={origins}
          value={value.vatTuGoc}
          idOf={({ id_NPL }) => id_NPL}
          textOf={originText}
          onChange={vatTuGoc => change({ vatTuGoc })}
        />
      </FormItem>
      <FormItem error={refusals.nguoiTrai}>
        <PeopleField
          label="Người trải"
          staff={staff}
          chosen={value.nguoiTrai ? [value.nguoiTrai] : []}
          onChange={([nguoiTrai]) => change({ nguoiTrai })}
        />
      </FormItem>
      <FormItem error={refusals.nguoiCat}>
        <PeopleField
          label="Người cắt"
          staff={staff}
          chosen={value.nguoiCat}
          onChange={nguoiCat => change({ nguoiCat })}
          several
        />
      </FormItem>
    </>
  );
}
