import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { FormerEmployer, Line, ProfileSection, RelationKind, Relative } from './types';

const sexOf = ({ gioiTinh }: Relative) => (gioiTinh === undefined ? '' : gioiTinh ? 'Nam' : 'Nữ');

const linesOfRelative = (relative: Relative, relations: readonly RelationKind[]): Line[] => [
  { label: 'Quan hệ', value: relations.find(({ id }) => id === relative.quanHeID)?.tenQuanHe ?? '' },
  { label: 'Ngày sinh', value: relative.ngaySinh },
  { label: 'Giới tính', value: sexOf(relative) },
  { label: 'Số điện thoại', value: relative.dienThoai },
  { label: 'Số CCCD', value: relative.soCMT },
  { label: 'Địa chỉ', value: relative.diaChi },
];

const linesOfEmployer = (employer: FormerEmployer): Line[] => [
  { label: 'Công việc', value: employer.congViec },
  { label: 'Thời gian', value: phrase`${employer.tuNgay} - ${employer.denNgay}` },
  { label: 'Lý do nghỉ', value: employer.lyDoNghi },
];

const Lines = ({ lines }: { lines: readonly Line[] }) =>
  lines
    .filter(({ value }) => value)
    .map(({ label, value }, index) => (
      <View key={`${index} ${label}`} style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value} selectable>
          {value}
        </Text>
      </View>
    ));

interface Props<Entry> {
  data: ProfileSection;
  /** The kinds there are, once they have been read. */
  relations: readonly RelationKind[] | undefined;
  /** Whether the user may change this section. */
  canAdd: boolean;
  onAdd: () => void;
  onEdit: (entry: Entry) => void;
  onDelete: (entry: Entry) => void;
}

/** A section of somebody's personnel record. */
export function ProfileSectionBlock({
  data: section,
  relations = [],
  canAdd,
  onAdd,
  onEdit,
  onDelete,
}: Props<Relative | FormerEmployer>) {
  const entries =
    section.type === 'family'
      ? section.data.map(entry => ({ entry, name: entry.hoTen, lines: linesOfRelative(entry, relations) }))
      : section.type === 'companies'
        ? section.data.map(entry => ({ entry, name: entry.tenCongTy, lines: linesOfEmployer(entry) }))
        : undefined;
  /** One that says nothing could only be emptied. */
  const told = entries?.filter(({ name }) => name);
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          {section.title}
        </Text>
        {canAdd && (
          <TouchableOpacity
            style={styles.add}
            onPress={onAdd}
            role="button"
            aria-label={phrase`Thêm ${section.title.toLowerCase()}`}
          >
            <Icon name="add" size={scaleSize(18)} color={AppColors.secondary2} />
            <Text style={styles.addText}>Thêm</Text>
          </TouchableOpacity>
        )}
      </View>
      {!section.data.length && <Text style={styles.empty}>Chưa có thông tin</Text>}
      {!!entries?.length && !told?.length && <Text style={styles.empty}>{Strings.common.notKnown}</Text>}
      {told ? (
        told.map(({ entry, name, lines }, index) => (
          <View key={`${index} ${entry.id}`} style={styles.entry}>
            <View style={styles.head}>
              <Text style={styles.name}>{name}</Text>
              {canAdd && (
                <>
                  <IconButton icon="create-outline" label={`Sửa ${name}`} onPress={() => onEdit(entry)} />
                  <RemoveButton label={`Xóa ${name}`} onPress={() => onDelete(entry)} />
                </>
              )}
            </View>
            <Lines lines={lines} />
          </View>
        ))
      ) : (
        <Lines lines={section.data as Line[]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: scaleSize(16), paddingVertical: scaleSize(12), rowGap: scaleSize(8) },
  head: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
  title: { ...font(15, 'bold', AppColors.secondary), flex: 1 },
  add: {
    alignItems: 'center',
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(18),
    borderWidth: 1,
    columnGap: scaleSize(2),
    flexDirection: 'row',
    minHeight: scaleSize(36),
    paddingHorizontal: scaleSize(12),
  },
  addText: AppTexts.link,
  empty: { ...AppTexts.aside, textAlign: 'center' },
  entry: {
    backgroundColor: AppColors.grey2,
    borderRadius: scaleSize(8),
    padding: scaleSize(10),
    rowGap: scaleSize(4),
  },
  name: { ...AppTexts.strong, flex: 1, minWidth: 0 },
  line: { columnGap: scaleSize(10), flexDirection: 'row', justifyContent: 'space-between' },
  label: { ...AppTexts.note, flexShrink: 0, maxWidth: '45%' },
  value: { ...AppTexts.label, flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
