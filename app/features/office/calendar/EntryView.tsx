/*
 * Lays out one calendar entry as a scrolling page: labelled rows for its fields, then its invitees
 * and its photos. The entry supplies the plain values, while useEntryParts supplies the invitees,
 * room and photos belonging to it. Where one of these parts isn't known, a text from `unknown`
 * takes its place, so that the page never passes off missing data as an empty list.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { RowsInView } from '@/components/lists/RowsInView';
import { PhotoField } from '@/components/photos/PhotoField';
import { InfoRow } from '@/components/rows/InfoRow';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { repeats, TIME } from './form';
import { InviteeRow } from './InviteeRow';
import type { CalendarEntry } from './types';
import { useEntryParts } from './useEntryParts';

/** Another user's entry, read-only. */
export function EntryView({ entry }: { entry: CalendarEntry }) {
  // In these parts, empty and missing differ. An empty list of invites or images hides its
  // section, but a missing one keeps the heading and shows the text from `unknown`, since
  // undefined?.length !== 0 is true. Likewise a null room drops the row, and an undefined one
  // shows unknown.room.
  const { invites, room, images, unknown } = useEntryParts(entry);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RecordRows
        rows={[
          { label: 'Tên công việc', value: entry.tieuDe },
          { label: 'Bắt đầu', value: formatDate(entry.thoiGianBatDau, TIME) },
          { label: 'Kết thúc', value: formatDate(entry.thoiGianKetThuc, TIME) },
          Boolean(entry.lapLai) && { label: 'Lặp lại', value: repeats[entry.lapLai!] },
          Boolean(entry.diaDiem) && { label: 'Địa điểm', value: entry.diaDiem },
          room !== null && { label: 'Phòng họp', value: room?.tenPhongHop ?? unknown.room },
          { label: 'Người tạo', value: entry.userCreate?.hoTen },
          Boolean(entry.ghiChu) && { label: 'Ghi chú', value: entry.ghiChu },
        ]}
      />
      {invites?.length !== 0 && (
        <>
          <InfoRow name="Người tham gia" />
          <View style={styles.part}>
            {!invites && <Text style={AppTexts.aside}>{unknown.invites}</Text>}
            <RowsInView
              rows={invites ?? []}
              renderRow={invitee => <InviteeRow key={invitee.maNS_ID} {...invitee} />}
            />
          </View>
        </>
      )}
      {images?.length !== 0 && (
        <>
          <InfoRow name="Ảnh" />
          <View style={styles.part}>
            {!images && <Text style={AppTexts.aside}>{unknown.images}</Text>}
            <PhotoField photos={(images ?? []).map(({ id, image }) => ({ id: id!, uri: image ?? '' }))} />
          </View>
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(20) },
  part: { padding: scaleSize(10) },
});
