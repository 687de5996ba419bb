/*
 * Gathers the select fields, sheets, headers and calendar on one page, with the search header
 * reporting its events as text at the top. Choices, Sheets and Period each own their state, so the
 * page component holds only that report. Inline fields are controlled by value and callback.
 * Overlays open in two ways: select modals through a ref and showModal, the other three through a
 * shared open state.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { DateRangeCalendar } from '@/components/dates/DateRangeCalendar';
import { Icon } from '@/components/icons/Icon';
import { RadioButton } from '@/components/inputs/RadioButton';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { AreaPickerModal } from '@/components/select/AreaPickerModal';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SearchableSelect } from '@/components/select/SearchableSelect';
import { SelectField } from '@/components/select/SelectField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppColors, AppFonts, AppMetrics, commonStyles, scaleSize } from '@/theme';

import { Headers, Rows } from './headersAndRows';
import { Section } from './Section';

interface Warehouse {
  id_Kho: number;
  ten_Kho: string;
}
/**
 * Ids come from the array index, so 'Kho vải' has id 0. That is a valid choice, and a truthiness
 * test on the id would mistake it for none.
 */
const warehouses = ['Kho vải', 'Kho phụ liệu', 'Kho thành phẩm'].map((ten_Kho, id_Kho) => ({
  id_Kho,
  ten_Kho,
}));

const people = ['Nguyễn Văn An', 'Trần Thị Bưởi', 'Lê Hoàng Đào', 'Phạm Quốc Khế', 'Võ Thanh Mai'];
const teams = ['Tổ may', 'Tổ cắt', 'Tổ hoàn thành'];
/**
 * Makes 3 teams × 5 people × 4 numbers = 60 entries, starting with 'Nguyễn Văn An 1 - Tổ may'. The
 * team must stay at the end of the text: Sheets picks the 20 members of a team with endsWith, so
 * no team's name may be the ending of another's.
 */
const staff = teams.flatMap(team =>
  people.flatMap(name => [1, 2, 3, 4].map(number => `${name} ${number} - ${team}`)),
);

const areas = ['Cổng chính', 'Nhà xưởng A', 'Bãi xe'].map((tenKhuVuc, id) => ({ id, tenKhuVuc }));
/**
 * The ids start at 0, matching the initial status in Choices, so 'Chờ duyệt' is selected at first.
 */
const statuses = [
  { id: 0, name: 'Chờ duyệt' },
  { id: 1, name: 'Đã duyệt' },
  { id: 2, name: 'Từ chối' },
];

export default function GalleryPickers() {
  // Typing appends to the report, while search, cancel and back replace it. Entering "a" and then
  // "ab" gives 'Chưa có gì | đổi "a" | đổi "ab"', and searching then leaves only 'tìm "ab"'.
  // Appending makes repeated or extra change events visible.
  const [heard, hear] = useState('Chưa có gì');
  return (
    <FeatureScreen
      header={
        <SearchHeader
          title="Danh sách phiếu"
          goBack={() => hear('goBack')}
          needSearch
          placeHolder="Tìm kiếm theo mã hàng"
          onChangeText={text => hear(before => `${before} | đổi "${text}"`)}
          onSearch={text => hear(`tìm "${text}"`)}
          onCancel={() => hear('bỏ')}
          navRight={<FilterIconButton />}
        />
      }
    >
      <Text style={styles.heard} testID="heard">
        {heard}
      </Text>
      <ScrollView contentContainerStyle={styles.page}>
        <Choices />
        <Sheets />
        <Headers />
        <Rows />
        <Section title="DateRangeCalendar">
          <Period />
        </Section>
      </ScrollView>
    </FeatureScreen>
  );
}

function Choices() {
  const [warehouse, setWarehouse] = useState<Warehouse>();
  // Counts calls of the warehouse field's onChange, not distinct values, so a callback that fires
  // twice for one choice would show up.
  const [changes, setChanges] = useState(0);
  const [member, setMember] = useState<string>();
  // Membership is tested by object identity, which relies on warehouses being created once at
  // module level.
  const [sources, setSources] = useState<Warehouse[]>([]);
  const [status, setStatus] = useState(0);
  // Holds the index of the answer, not its text: 0 is 'Có', which is therefore selected at the
  // start, and 1 is 'Không'.
  const [answer, setAnswer] = useState(0);
  return (
    <>
      <Section title="SegmentedHeader">
        <SegmentedHeader listItem={statuses} value={status} onSelectedItem={setStatus} />
      </Section>
      <Section title="ChoiceField">
        <ChoiceField
          required
          label="Kho"
          items={warehouses}
          value={warehouse}
          idOf={({ id_Kho }) => id_Kho}
          textOf={({ ten_Kho }) => ten_Kho}
          onChange={next => {
            setWarehouse(next);
            setChanges(changes + 1);
          }}
        />
        <Text style={styles.note}>Số lần đổi: {changes}</Text>
        <ChoiceField
          label="Nhân sự"
          items={staff}
          value={member}
          idOf={name => name}
          textOf={name => name}
          onChange={setMember}
          onClear={() => setMember(undefined)}
        />
        <SelectField label="" value="Không có nhãn" />
      </Section>
      <Section title="SearchableSelect">
        <SearchableSelect
          items={warehouses}
          selectedItems={sources}
          checkSelected={(selected, kho) => selected.includes(kho)}
          renderItemText={({ ten_Kho }) => ten_Kho}
          onSelected={setSources}
          searchLabel="Chọn kho xuất"
          placeholder="Chọn kho xuất"
        />
      </Section>
      <Section title="RadioButton">
        <View style={styles.wrap}>
          {['Có', 'Không'].map((text, id) => (
            <View key={text} style={commonStyles.row}>
              <RadioButton
                size={10}
                isSelected={answer === id}
                onPress={() => setAnswer(id)}
                label={text}
                animation="bounceIn"
                innerColor={AppColors.secondary2}
                outerColor={answer === id ? AppColors.secondary2 : AppColors.primary}
              />
              <Text style={styles.radioText}>{text}</Text>
            </View>
          ))}
        </View>
      </Section>
    </>
  );
}

function Sheets() {
  const participants = useRef<SelectHandle>(null);
  // The type argument is that of the value given to showModal. Here 'dòng 2' is passed on opening
  // and comes back as the fourth argument of onSelected, so one modal can serve many rows:
  // choosing the camera stores 'camera cho dòng 2'.
  const photoSource = useRef<SelectHandle<string>>(null);
  // Kept apart from team, which only decides who is offered. Switching from 'Tổ may' to 'Tổ cắt'
  // swaps the 20 names in the list and does not itself change the people chosen or their count.
  const [chosen, setChosen] = useState<string[]>([]);
  const [team, setTeam] = useState(teams[0]);
  const [source, setSource] = useState('');
  const [area, setArea] = useState('');
  // One value for three overlays, so at most one of them is visible, and undefined means none.
  // They can all share close for the same reason.
  const [open, setOpen] = useState<'areas' | 'form' | 'period'>();
  const close = () => setOpen(undefined);
  return (
    <Section title="SelectModal, AreaPickerModal, SlideUpModal">
      <AppButton label="Chọn người họp" onPress={() => participants.current?.showModal()} />
      <Text style={styles.note}>Người họp: {chosen.length}</Text>
      <SelectModal
        ref={participants}
        title="Người tham gia"
        multiple
        allowSearch
        header={
          <ChoiceField
            required
            label="Đơn vị"
            items={teams}
            value={team}
            idOf={name => name}
            textOf={name => name}
            onChange={setTeam}
            style={styles.inSheet}
          />
        }
        items={staff.filter(name => name.endsWith(team))}
        renderItemText={name => name}
        selectedItems={chosen}
        checkSelected={(selected, name) => selected.includes(name)}
        onSelected={setChosen}
      />
      <AppButton label="Ảnh cho dòng 2" onPress={() => photoSource.current?.showModal('dòng 2')} />
      <Text style={styles.note}>{source || 'Chưa chọn ảnh'}</Text>
      <SelectModal
        ref={photoSource}
        items={['camera', 'images']}
        renderItemText={icon => (icon === 'camera' ? 'Chụp ảnh' : 'Chọn từ thư viện')}
        renderItem={icon => (
          <View style={commonStyles.row}>
            <Icon name={icon} size={24} color={AppColors.secondary2} />
            <Text style={styles.radioText}>{icon === 'camera' ? 'Chụp ảnh' : 'Chọn từ thư viện'}</Text>
          </View>
        )}
        selectedItems={[]}
        checkSelected={() => false}
        onSelected={([icon], _entry, _index, row) => setSource(`${icon} cho ${row}`)}
      />
      <AppButton label="Chọn khu vực" onPress={() => setOpen('areas')} />
      <Text style={styles.note}>{area || 'Chưa chọn khu vực'}</Text>
      <AreaPickerModal
        isShow={open === 'areas'}
        title="Khu vực"
        lst={areas}
        onHideModal={close}
        onSelectedAction={({ item }) => {
          setArea(item.tenKhuVuc);
          // The picker's isShow follows open, so a choice must close it here. Only the area's name
          // is kept, since the text below needs nothing else.
          close();
        }}
      />
      <AppButton label="Mở biểu mẫu" onPress={() => setOpen('form')} />
      <SlideUpModal
        modalVisible={open === 'form'}
        title="Tạo lần xuất"
        titleRight="Lưu"
        onExitModal={close}
        onSaveModal={close}
        childComponent={<Text style={styles.note}>Nội dung biểu mẫu</Text>}
      />
      <View style={styles.space} />
      <AppButton label="Chọn thời gian" onPress={() => setOpen('period')} />
      <BottomSheet visible={open === 'period'} onClose={close} title="Thời gian">
        <Period />
      </BottomSheet>
    </Section>
  );
}

/**
 * Used both on the page and in the bottom sheet, and each use has its own range, so a period
 * picked in one does not appear in the other. The range is a pair of date strings in from, to
 * order, shown first as '2026-05-28 -> 2026-06-09'.
 */
function Period() {
  const [period, setPeriod] = useState(['2026-05-28', '2026-06-09']);
  return (
    <>
      <DateRangeCalendar initialRange={period} onSuccess={(from, to) => setPeriod([from, to])} />
      <Text style={styles.note}>{period.join(' -> ')}</Text>
    </>
  );
}

/**
 * Where AppFonts.regular is spread, it comes first, so the properties written after it win, such
 * as the smaller fontSize of heard.
 */
const styles = StyleSheet.create({
  heard: { ...AppFonts.regular, backgroundColor: AppColors.lightBlue1, fontSize: scaleSize(12), padding: 4 },
  page: { padding: AppMetrics.padding / 2 },
  note: { ...AppFonts.regular, padding: scaleSize(6) },
  wrap: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(14) },
  radioText: { ...AppFonts.regular, marginLeft: scaleSize(10) },
  inSheet: { marginBottom: scaleSize(10), marginHorizontal: 0 },
  space: { height: scaleSize(10) },
});
