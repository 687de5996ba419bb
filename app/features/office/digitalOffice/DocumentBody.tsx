/*
 * Lays out one document: rows of its data, then its own text if it has an address, the approvers
 * and the attachments. The rows for the deadline and the note and the section for approvers
 * disappear when empty, while the attachments always keep their heading. Files open in two ways:
 * an attachment through the openAttachment action, the document's own text in a viewer whose state
 * is kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { FileRow } from '@/components/files/FileRow';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { Strings } from '@/i18n';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { openAttachment } from './actions';
import { kindName } from './DocumentCard';
import { fileNameOf, verdictOf } from './rules';
import type { VPSApprover, VPSDetailReply } from './types';
import { VPSDocumentModal } from './viewer/VPSDocumentModal';

interface ApproversProps {
  people: VPSApprover[];
  timeFormat: string;
}

/**
 * Keyed by what verdictOf returns, so a further verdict in the rules needs its text and colour
 * here, or Approvers has nothing to take them from.
 */
const verdicts = {
  waits: { text: 'Chưa duyệt', color: AppColors.deepGrey },
  approved: { text: 'Đã duyệt', color: AppColors.green },
  refused: { text: 'Từ chối', color: AppColors.danger },
};

/**
 * For an empty list the result is false, which React draws as nothing, so the heading goes as
 * well.
 */
const Approvers = ({ people, timeFormat }: ApproversProps) =>
  people.length > 0 && (
    <>
      <Text style={styles.heading}>NGƯỜI DUYỆT</Text>
      {people.map((person, index) => {
        // The wording and the colour come from one entry, so they can't contradict each other.
        const { text, color } = verdicts[verdictOf(person)];
        return (
          <View key={index} style={styles.box}>
            <Text style={AppTexts.rowTitle}>Họ tên: {person.NhanVienDuyet}</Text>
            <Text style={AppTexts.small}>Chức vụ: {person.ChucVuDuyet}</Text>
            <View style={styles.line}>
              <Text style={[AppTexts.small, styles.time]}>
                Ngày duyệt: {formatDate(person.ThoiGianDuyet, timeFormat)}
              </Text>
              <Text style={[styles.verdict, { color }]}>{text}</Text>
            </View>
          </View>
        );
      })}
    </>
  );

/**
 * An undefined list and an empty one are told apart: the first says that the files haven't been
 * loaded, the second that the document has none.
 */
function Attachments({ files }: { files: string[] | undefined }) {
  // One ask serves all the rows. Its result is discarded with void, so nothing here waits for a
  // file to open.
  const ask = useLoadOnDemand();
  return (
    <>
      <Text style={styles.heading}>TÀI LIỆU ĐÍNH KÈM</Text>
      {!files?.length && (
        <Text style={styles.none}>
          {files === undefined ? Strings.common.notLoaded : 'Không có tài liệu đính kèm'}
        </Text>
      )}
      {files?.map((address, index) => (
        <FileRow
          key={index}
          file={{ name: fileNameOf(address) }}
          button="Xem"
          onPress={() => void ask(openAttachment(address))}
        />
      ))}
    </>
  );
}

/** The document's own text, which is fetched when it is first opened. */
function OwnText({ address }: { address: string }) {
  // The viewer is given the address only while this is true and null otherwise, so it has no file
  // before the first press and loses it again on closing.
  const [open, setOpen] = useState(false);
  return (
    <>
      <FileRow file={{ name: 'Nội dung văn bản' }} button="Xem" onPress={() => setOpen(true)} />
      <VPSDocumentModal file={open ? address : null} isShow={open} onExitModal={() => setOpen(false)} />
    </>
  );
}

/**
 * The reply's detail and files are taken as they are. The format is for the approval times alone;
 * the document's own dates have fixed formats below, with the time for the sending date and
 * without it for the deadline.
 */
interface Props extends VPSDetailReply {
  timeFormat: string;
}

/** A document of the digital office: what it is, who decides on it and what is attached. */
export const DocumentBody = ({ detail, files, timeFormat }: Props) => (
  <>
    <RecordRows
      rows={[
        { label: 'Văn bản', value: detail.TenVanBan },
        { label: 'Nguồn', value: kindName(detail) },
        { label: 'Loại văn bản', value: detail.LoaiVanBan },
        { label: 'Bộ phận gửi', value: detail.BoPhanGui },
        { label: 'Người gửi', value: detail.NhanVienGui },
        { label: 'Ngày gửi', value: formatDate(detail.ThoiGianGui, 'DD/MM/YYYY HH:mm') },
        !!detail.HanXuLy && {
          label: 'Hạn xử lý',
          value: formatDate(detail.HanXuLy, 'DD/MM/YYYY'),
        },
        !!detail.GhiChu && { label: 'Ghi chú', value: detail.GhiChu },
      ]}
    />
    <View style={styles.page}>
      {!!detail.DuongDan && <OwnText address={detail.DuongDan} />}
      <Approvers people={detail.approvers} timeFormat={timeFormat} />
      <Attachments files={files} />
    </View>
  </>
);

/**
 * In verdict, fontWeight stands after the spread so that it wins over a weight that font may set.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: AppMetrics.padding / 2 },
  heading: {
    ...font(16, 'bold', AppColors.secondary2),
    marginBottom: scaleSize(6),
    marginTop: scaleSize(14),
  },
  box: {
    borderColor: AppColors.lightGray,
    borderRadius: 5,
    borderWidth: 1,
    gap: scaleSize(4),
    marginBottom: scaleSize(8),
    padding: scaleSize(10),
  },
  line: { columnGap: scaleSize(8), flexDirection: 'row' },
  time: { flex: 1 },
  verdict: { ...font(13, 'italic'), fontWeight: 'bold' },
  none: { ...AppTexts.aside, textAlign: 'center' },
});
