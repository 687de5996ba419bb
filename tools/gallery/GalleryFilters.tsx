import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppMetrics } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { Section } from './Section';

/** What filters are made of. */
export default function GalleryFilters() {
  return (
    <FeatureScreen title="Filters">
      <ScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Periods />
        <Groups />
      </ScrollView>
    </FeatureScreen>
  );
}

function Periods() {
  const [day, setDay] = useState<Day>();
  const [month, setMonth] = useState(() => dayjs('2026-05-01'));
  const [year, setYear] = useState(() => dayjs('2026-01-01'));
  const [range, setRange] = useState<Period>({ from: dayjs('2026-05-28'), to: dayjs('2026-06-09') });
  return (
    <Section title="PeriodField">
      <PeriodField kind="day" label="Ngày" value={day} max="today" onChange={setDay} />
      <PeriodField kind="month" label="Tháng" value={month} min={dayjs('2026-03-01')} onChange={setMonth} />
      <PeriodField kind="year" label="Năm" value={year} onChange={setYear} />
      <PeriodField kind="range" label="Thời gian" value={range} onChange={setRange} />
      <PeriodField kind="range" label="Kỳ báo cáo" value={range} withOK onChange={setRange} />
    </Section>
  );
}

const faults = ['Đường may', 'Vật liệu', 'Vệ sinh'].flatMap(nguyenNhan =>
  ['Đứt chỉ', 'Lệch màu', 'Dính dầu', 'Còn chỉ thừa'].map(loi => ({ nguyenNhan, loi })),
);
type Fault = (typeof faults)[number];
const nameOf = ({ nguyenNhan, loi }: Fault) => `${loi} (${nguyenNhan.toLowerCase()})`;

function Groups() {
  const sheet = useRef<SelectHandle>(null);
  const [fault, setFault] = useState<Fault>();
  const [found, setFound] = useState<Fault[]>([]);
  return (
    <Section title="SelectModal: sectionOf, folds">
      <ChoiceField
        label="Lỗi"
        items={faults}
        value={fault}
        idOf={nameOf}
        textOf={nameOf}
        sectionOf={({ nguyenNhan }) => nguyenNhan}
        onChange={setFault}
      />
      <AppButton label={`Lỗi đã chọn: ${found.length}`} onPress={() => sheet.current?.showModal()} />
      <SelectModal
        ref={sheet}
        title="Tìm kiếm lỗi"
        items={faults}
        renderItemText={nameOf}
        sectionOf={({ nguyenNhan }) => nguyenNhan}
        folds
        allowSearch
        multiple
        selectedItems={found}
        checkSelected={(held, one) => held.includes(one)}
        onSelected={setFound}
      />
    </Section>
  );
}
