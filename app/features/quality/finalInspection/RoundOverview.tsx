import { StyleSheet, Text, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { InfoRow } from '@/components/rows/InfoRow';
import { AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { FoundDefects } from './DefectRows';
import { answerOf } from './ReportConfigForm';
import { entryDays, places, type RoundForm } from './round';
import { RoundDocuments } from './RoundDocuments';
import {
  type AskedRound,
  type InspectionRoundEntry,
  kindName,
  type PreFinalPlan,
  type RoundDetail,
  type Shipment,
} from './types';
import { VerdictStrip } from './VerdictStrip';

/** The round on the screen. */
export interface ShownRound {
  plan: PreFinalPlan;
  shipment: Shipment;
  detail: RoundDetail;
  /** Missing if the shipment has no round yet, as is `form`. */
  selected: InspectionRoundEntry | undefined;
  form: RoundForm | undefined;
}

interface Props extends ShownRound {
  onChoose: (round: AskedRound) => void;
  /** Missing if the shipments are read-only. */
  onShipments?: () => void;
}

const DAY = 'DD/MM/YYYY';

/** A shipment and one of its rounds, to be read. */
export function RoundOverview({ plan, shipment, detail, selected, form, onChoose, onShipments }: Props) {
  const rounds = detail.LoadLanKiemTra;
  return (
    <>
      <View style={styles.head}>
        <Text style={AppTexts.heading}>
          {phrase`${kindName(plan.loai_KiemTra)} · ${plan.maHang} · PO: ${plan.po}`}
        </Text>
        <Text style={AppTexts.note}>{phrase`${plan.tenKhachHang} · ${plan.tenChiNhanh}`}</Text>
      </View>
      <RecordRows
        rows={[
          {
            label: 'Lần xuất',
            value: shipment.lanXuat
              ? `${shipment.lanXuat}: ${formatNumber(shipment.soLuong_Xuat)} SP, ${formatDate(shipment.ngayXuatHang, DAY)}`
              : 'Chưa có',
            onPress: onShipments,
          },
        ]}
      />
      <View style={styles.rounds}>
        <ChoiceChips
          label="Lần kiểm"
          inLine
          entries={rounds.map(({ lanKiemTra, tenLanKiemTra }) => ({
            id: lanKiemTra,
            name: `Lần ${lanKiemTra}: ${tenLanKiemTra}`,
          }))}
          isChosen={id => id === selected?.lanKiemTra}
          onPress={id =>
            id !== selected?.lanKiemTra && onChoose(rounds.find(({ lanKiemTra }) => lanKiemTra === id)!)
          }
        />
      </View>
      {form ? <StoredRound detail={detail} form={form} /> : <EmptyState text="Chưa có lần kiểm nào" />}
      <InfoRow name="Kế hoạch" />
      <RecordRows
        rows={[
          { label: 'Số lượng kế hoạch', value: formatNumber(plan.soLuong_KeHoach) },
          { label: 'Tổ sản xuất', value: detail.LoadToSanXuat.map(({ tenBoPhan }) => tenBoPhan).join(',') },
          {
            label: 'Số ngày được phép nhập',
            value: entryDays(detail.Load_SoNgayChoPhep.soNgay, dayjs().isoWeekday() === 1),
          },
        ]}
      />
    </>
  );
}

function StoredRound({ detail, form }: { detail: RoundDetail; form: RoundForm }) {
  const [round] = detail.Load_DuLieu;
  const { reportConfig } = form;
  const failed = reportConfig.listCheck.filter(({ isSelected }) => isSelected !== true);
  return (
    <>
      <VerdictStrip round={form} sample={detail.LoadSoLuong_LayKiem} />
      <InfoRow name="Lỗi phát hiện" />
      <FoundDefects defects={form.defects} locations={detail.LoadDuLieu_ViTri} />
      <InfoRow name="Số lượng kiểm" />
      <RecordRows
        rows={[
          { label: 'Số lượng mẫu', value: round.soLuong_Mau },
          { label: 'Đạt', value: round.soLuong_Dat },
          { label: 'Không đạt', value: round.soLuong_KhongDat },
          { label: 'Tỉ lệ lỗi', value: `${round.tyLe_Loi}%` },
          { label: 'Nơi kiểm', value: places.find(({ id }) => id === round.noiKiemTra)?.name },
          { label: 'Người kiểm', value: round.ten_QC },
          { label: 'Tổng số thùng', value: round.soLuong_Thung },
          { label: 'Số thùng kiểm', value: round.soLuong_Thung_LayKiem },
          { label: 'Ký hiệu thùng kiểm', value: round.kh_SoThungLayKiem },
          { label: 'Kích thước thùng yêu cầu', value: round.kichThuocThung_YC },
          { label: 'Kích thước thùng thực tế', value: round.kichThuocThung_TT },
          { label: 'Ghi chú', value: round.ghiChu },
        ]}
      />
      <InfoRow name="Mô tả và đóng gói" />
      <RecordRows
        rows={[
          { label: 'Mô tả', value: reportConfig.moTa },
          reportConfig.isKiemSauGap && { label: 'Kiểm sau gấp', value: 'Có' },
          reportConfig.isKiemSauDongHom && { label: 'Kiểm sau đóng hòm', value: 'Có' },
          ...failed.map(({ name, isSelected }) => ({ label: name, value: answerOf(isSelected) })),
          { label: failed.length ? 'Các mục khác' : 'Tất cả các mục', value: answerOf(true) },
        ]}
      />
      <RoundDocuments documents={form.documents} />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: scaleSize(2), padding: scaleSize(10) },
  rounds: { paddingVertical: scaleSize(6) },
});
