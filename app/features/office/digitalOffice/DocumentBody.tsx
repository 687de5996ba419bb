import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { FileRow } from '@/components/files/FileRow';
import { useAsk } from '@/components/hooks/useAsk';
import { Strings } from '@/i18n';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { openAttachment } from './actions';
import { kindName } from './DocumentCard';
import { verdictOf } from './rules';
import type { VPSApprover, VPSAttachment, VPSDetailReply } from './types';
import { VPSDocumentModal } from './viewer/VPSDocumentModal';

interface ApproversProps {
  title: string;
  people: VPSApprover[];
  timeFormat: string;
}

const verdicts = {
  waits: { text: 'Chưa duyệt', color: AppColors.deepGrey },
  approved: { text: 'Đã duyệt', color: AppColors.green },
  refused: { text: 'Từ chối', color: AppColors.danger },
};

const Approvers = ({ title, people, timeFormat }: ApproversProps) =>
  people.length > 0 && (
    <>
      <Text style={styles.heading}>{title.toUpperCase()}</Text>
      {people.map((person, place) => {
        const { text, color } = verdicts[verdictOf(person)];
        return (
          <View key={place} style={styles.box}>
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

const nameOf = ({ TenFile, DuongDan }: VPSAttachment) => TenFile || DuongDan.split('/').at(-1);

function Attachments({ files }: { files: VPSAttachment[] | undefined }) {
  const ask = useAsk();
  return (
    <>
      <Text style={styles.heading}>TÀI LIỆU ĐÍNH KÈM</Text>
      {!files?.length && (
        <Text style={styles.none}>
          {files === undefined ? Strings.common.notLoaded : 'Không có tài liệu đính kèm'}
        </Text>
      )}
      {files?.map((file, place) => {
        const { DuongDan } = file;
        const open = DuongDan ? () => void ask(openAttachment(DuongDan)) : undefined;
        return <FileRow key={place} file={{ name: nameOf(file) }} button={open && 'Xem'} onPress={open} />;
      })}
    </>
  );
}

/** The document's own text, which is fetched when it is first opened. */
function OwnText({ address }: { address: string }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FileRow file={{ name: 'Nội dung văn bản' }} button="Xem" onPress={() => setOpen(true)} />
      <VPSDocumentModal file={open ? address : null} isShow={open} onExitModal={() => setOpen(false)} />
    </>
  );
}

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
        { label: 'Số văn bản', value: detail.SoVanBan },
        { label: 'Ngày văn bản', value: formatDate(detail.NgayVanBan, 'DD/MM/YYYY') },
        { label: 'Loại văn bản', value: detail.LoaiVanBan },
        { label: 'Bộ phận gửi', value: detail.BoPhanGui },
        { label: 'Người gửi', value: detail.NhanVienGui },
        { label: 'Độ khẩn', value: detail.DoKhan },
        !!detail.HanXuLy && {
          label: 'Hạn xử lý',
          value: formatDate(detail.HanXuLy, 'DD/MM/YYYY'),
        },
        !!detail.GhiChu && { label: 'Ghi chú', value: detail.GhiChu },
      ]}
    />
    <View style={styles.page}>
      {!!detail.TrichYeu && (
        <>
          <Text style={styles.heading}>TRÍCH YẾU</Text>
          <Text style={AppTexts.body} selectable>
            {detail.TrichYeu}
          </Text>
        </>
      )}
      {!!detail.DuongDan && <OwnText address={detail.DuongDan} />}
      <Approvers title="Người duyệt" people={detail.DanhSachDuyet} timeFormat={timeFormat} />
      <Approvers title="Chuyển tiếp" people={detail.DanhSachChuyenTiep} timeFormat={timeFormat} />
      <Attachments files={files} />
    </View>
  </>
);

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
