/*
 * Shows period fields, a sectioned select, a filter sheet and person pickers, each in its own
 * section with its own state. The controls hold no final value themselves: a section passes its
 * value down and stores what the change or confirm callback returns. Option lists are built once
 * at module level from small name arrays. The sections share those constants but no state, so
 * changing one leaves the others alone.
 */
import { useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { PersonPicker } from '@/components/people/PersonPicker';
import { PersonRow } from '@/components/people/PersonRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppMetrics } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { Section } from './Section';

/** Components for filters. */
export default function GalleryFilters() {
  return (
    <FeatureScreen title="Filters">
      <ScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Periods />
        <Groups />
        <Filter />
        <People />
      </ScrollView>
    </FeatureScreen>
  );
}

function Periods() {
  // Only the day may be empty: it starts undefined and its field has an onClear that returns it
  // there. The required fields always have a value. The two range fields share one state, so a
  // period set in either appears in both, and they differ only in label and withOK.
  const [day, setDay] = useState<Day>();
  const [month, setMonth] = useState(() => dayjs('2026-05-01'));
  const [year, setYear] = useState(() => dayjs('2026-01-01'));
  const [range, setRange] = useState<Period>({ from: dayjs('2026-05-28'), to: dayjs('2026-06-09') });
  return (
    <Section title="PeriodField">
      <PeriodField
        kind="day"
        label="Ngày"
        value={day}
        max="today"
        onChange={setDay}
        onClear={() => setDay(undefined)}
      />
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        min={dayjs('2026-03-01')}
        onChange={setMonth}
      />
      <PeriodField required kind="year" label="Năm" value={year} onChange={setYear} />
      <PeriodField required kind="range" label="Thời gian" value={range} onChange={setRange} />
      <PeriodField required kind="range" label="Kỳ báo cáo" value={range} withOK onChange={setRange} />
    </Section>
  );
}

/**
 * Pairs each of 3 causes with 4 faults, giving 12 entries. Entries of one cause stand next to each
 * other, in the order in which the lists group them by nguyenNhan.
 */
const faults = ['Đường may', 'Vật liệu', 'Vệ sinh'].flatMap(nguyenNhan =>
  ['Đứt chỉ', 'Lệch màu', 'Dính dầu', 'Còn chỉ thừa'].map(loi => ({ nguyenNhan, loi })),
);
type Fault = (typeof faults)[number];
/**
 * Serves as both the id and the visible text. The fault alone would not do as an id, since 'Đứt
 * chỉ' occurs under three causes; with the cause added it becomes 'Đứt chỉ (đường may)', which is
 * unique.
 */
const nameOf = ({ nguyenNhan, loi }: Fault) => `${loi} (${nguyenNhan.toLowerCase()})`;

function Groups() {
  const sheet = useRef<SelectHandle>(null);
  const [fault, setFault] = useState<Fault>();
  // Selection is tested with includes, which compares object identity. That works because faults
  // is built once, outside the component; rebuilding it on each render would make equal-looking
  // entries count as unselected.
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
        onClear={() => setFault(undefined)}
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

const units = ['Xưởng may 1', 'Xưởng may 2'];
/**
 * Gives 6 teams, three for each unit, such as 'Xưởng may 1 - Tổ 1'. The unit is kept as a field so
 * that the team list can be narrowed without parsing the name.
 */
const teams = units.flatMap(unit => [1, 2, 3].map(number => ({ unit, name: `${unit} - Tổ ${number}` })));

interface TeamFilter {
  /**
   * A cleared field is undefined rather than an empty text. JSON.stringify drops undefined keys,
   * so clearing both fields and applying prints {}.
   */
  unit?: string;
  team?: string;
}

function Filter() {
  const [open, setOpen] = useState(false);
  // Holds the applied filter, while the fields in the sheet read and change the draft that the
  // sheet hands to its child function. Teams are offered by the draft's unit, so they follow a
  // unit that is not applied yet, and with no unit the team list is empty. The dependents entry
  // ties team to unit, because a team of one unit does not occur in the other's list.
  const [filter, setFilter] = useState<TeamFilter>({ unit: units[0], team: teams[0].name });
  return (
    <Section title="FilterSheet">
      <AppButton label="Lọc" onPress={() => setOpen(true)} />
      <Text testID="filter">{JSON.stringify(filter)}</Text>
      <FilterSheet
        visible={open}
        onClose={() => setOpen(false)}
        value={filter}
        onApply={setFilter}
        dependents={{ unit: ['team'] }}
      >
        {(draft, change) => (
          <>
            <ChoiceField
              label="Xưởng"
              items={units}
              value={draft.unit}
              idOf={unit => unit}
              textOf={unit => unit}
              onChange={unit => change({ unit })}
              onClear={() => change({ unit: undefined })}
            />
            <ChoiceField
              label="Tổ"
              items={teams.filter(({ unit }) => unit === draft.unit).map(({ name }) => name)}
              value={draft.team}
              idOf={team => team}
              textOf={team => team}
              onChange={team => change({ team })}
              onClear={() => change({ team: undefined })}
            />
          </>
        )}
      </FilterSheet>
    </Section>
  );
}

/**
 * Crosses 5 names with 2 units into 10 people. 'Nguyễn Thị Bưởi' is there twice on purpose of the
 * index: in the first unit the two become QEL0000, a worker, and QEL0003, a team leader, because 3
 * % 2 is 1. Only maNS tells people apart, so keys must use it and not the name.
 */
const staff = [
  'Nguyễn Thị Bưởi',
  'Trần Văn Đào',
  'Lê Thị Khế',
  'Nguyễn Thị Bưởi',
  'Võ Hoàng Phương Thảo Nguyên',
].flatMap((hoTen, index) =>
  units.map((tenChiNhanh, unit) => ({
    maNS: `QEL00${unit}${index}`,
    hoTen,
    tenChucVu: index % 2 ? 'Tổ trưởng' : 'Công nhân may',
    tenChiNhanh,
  })),
);
type Person = (typeof staff)[number];

function People() {
  const several = useRef<SelectHandle>(null);
  const single = useRef<SelectHandle>(null);
  const [unit, setUnit] = useState(units[0]);
  // Kept apart from unit, so choosing another unit changes who is offered without itself touching
  // those already invited. The performer is an array too, although its picker lacks the several
  // flag, since both pickers take chosen as a list.
  const [invited, setInvited] = useState<Person[]>([]);
  const [performer, setPerformer] = useState<Person[]>([]);
  return (
    <Section title="PersonPicker">
      <AppButton label="Người tham gia" onPress={() => several.current?.showModal()} />
      <Text testID="invited">{invited.map(({ maNS }) => maNS).join(' ') || 'Không có ai'}</Text>
      <AppButton label="Người thực hiện" onPress={() => single.current?.showModal()} />
      {performer.map(person => (
        <PersonRow key={person.maNS} person={person} />
      ))}
      <PersonPicker
        ref={several}
        title="Người tham gia"
        items={staff.filter(({ tenChiNhanh }) => tenChiNhanh === unit)}
        chosen={invited}
        onConfirm={setInvited}
        several
      >
        <ChoiceField
          required
          label="Đơn vị"
          items={units}
          value={unit}
          idOf={name => name}
          textOf={name => name}
          onChange={setUnit}
        />
      </PersonPicker>
      <PersonPicker
        ref={single}
        title="Người thực hiện"
        items={staff}
        chosen={performer}
        onConfirm={setPerformer}
        onClear={() => setPerformer([])}
      />
    </Section>
  );
}
