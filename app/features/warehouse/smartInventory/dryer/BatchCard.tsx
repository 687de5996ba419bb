import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { useMinute } from '@/components/hooks/useMinute';
import { useReply } from '@/components/hooks/useReply';
import { useLateReload } from '@/components/hooks/useShown';
import { Icon } from '@/components/icons/Icon';
import { ReadSign } from '@/components/lists/ReadSign';
import { RowsInView } from '@/components/lists/RowsInView';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { perform } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, commonStyles, font, inkOn, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { nameOf } from './pieces';
import { forgetIfEmpty } from './reminder';
import { deleteMauCo, getMaHangDetail, recordOf } from './requests';
import { mayDelete, nextStep, stateOf, type Step } from './states';
import type { DryerBatchLine, DryerBatchRecord, DryerLocationGroup } from './types';

interface Props {
  batch: DryerLocationGroup;
  open: boolean;
  onTurn: () => void;
  onMove: () => void;
  /** Something of it was deleted. */
  onChanged: () => void;
}

/** One drying batch on a place. */
export function BatchCard({ batch: { detail, items }, open, onTurn, onMove, onChanged }: Props) {
  const lines = items.filter(({ soLuongNhap }) => soLuongNhap > 0);
  return (
    <View style={[commonStyles.card, styles.card]}>
      <TouchableOpacity style={styles.head} onPress={onTurn} role="button" aria-expanded={open}>
        <View style={commonStyles.flex}>
          <Text style={styles.item}>{detail.maHang}</Text>
          {detail.pO !== '' && <Text style={styles.po}>PO: {detail.pO}</Text>}
        </View>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={scaleSize(22)} color={AppColors.white} />
      </TouchableOpacity>
      {open && lines.length > 0 && (
        <OpenBatch detail={detail} lines={lines} onMove={onMove} onChanged={onChanged} />
      )}
    </View>
  );
}

const stepNames = () => {
  const { checkItem, updateItem, export: leave } = Strings.screens.dryer;
  return { early: checkItem, check: checkItem, update: updateItem, export: leave };
};

type Detail = DryerLocationGroup['detail'];

const steps: Record<Step, (detail: Detail, record: DryerBatchRecord) => void> = {
  early: async (detail, record) => {
    const question = 'Chưa đủ thời gian sấy để kiểm tra, Bạn vẫn muốn kiểm tra?';
    if (await dialogs.ask('Warning', question)) steps.check(detail, record);
  },
  check: ({ id_LoSay }) => navigate('DryerCheckItem', { id_LoSay }),
  update: ({ id_LoSay }) => navigate('DryerUpdateItem', { id_LoSay }),
  export: ({ id_LoSay, maHang, pO, tenViTri }, { doAmThucTe }) =>
    navigate('DryerExportItem', { id_LoSay, maHang, pO, tenViTri, doAmThucTe }),
};

interface OpenProps extends Pick<Props, 'onMove' | 'onChanged'> {
  detail: Detail;
  lines: DryerBatchLine[];
}

function OpenBatch({ detail, lines, onMove, onChanged }: OpenProps) {
  const { id_LoSay } = detail;
  useMinute();
  const now = Date.now();
  const records = useReply(getMaHangDetail(id_LoSay));
  const record = recordOf(id_LoSay, records.reply);
  const step = record && nextStep(record, now);
  const goOn = () => {
    const next = record && nextStep(record, Date.now());
    if (next) steps[next](detail, record);
  };
  const onDeleted = () => {
    onChanged();
    forgetIfEmpty(id_LoSay);
  };
  return (
    <>
      <RowsInView
        rows={lines}
        renderRow={line => (
          <Line
            key={line.id_LoSayChiTiet}
            line={line}
            now={now}
            onPress={step && goOn}
            onDeleted={onDeleted}
          />
        )}
      />
      <ReadSign of={records} failed={Strings.common.notKnown} />
      {record && !step && (
        <Text style={styles.note}>
          Đã kiểm tra, làm tiếp được sau {formatDate(record.thoiGianKetThucThucTe, 'HH:mm DD/MM')}
        </Text>
      )}
      <View style={styles.foot}>
        <AppButton label="Chuyển vị trí " role="other" onPress={onMove} style={styles.button} />
        {step && (
          <AppButton
            label={stepNames()[step]}
            role={step === 'early' ? 'other' : 'do'}
            onPress={goOn}
            style={styles.button}
          />
        )}
      </View>
    </>
  );
}

interface LineProps {
  line: DryerBatchLine;
  now: number;
  onPress: (() => void) | undefined;
  onDeleted: () => void;
}

function Line({ line, now, onPress, onDeleted }: LineProps) {
  const state = stateOf(line, now);
  const name = nameOf(line);
  const reloadLate = useLateReload();
  const remove = async () => {
    if (!mayDelete(line, Date.now())) return void dialogs.tell('Lỗi', 'Đã quá thời gian để xoá!', 'error');
    if (!(await dialogs.ask('Warning', 'Bạn có chắc muốn xoá không?'))) return;
    const deleted = await perform(
      deleteMauCo(line.id_LoSayChiTiet, () => void dialogs.tell('Success', 'Xoá thành công!', 'success')),
    );
    if (!deleted) return;
    reloadLate();
    onDeleted();
  };
  return (
    <View style={styles.line}>
      <TouchableOpacity
        style={styles.facts}
        onPress={onPress}
        disabled={!onPress}
        role={onPress && 'button'}
        aria-label={phrase`${name}, ${`${line.soLuongNhap} SP`}, ${state?.name}`}
      >
        <View style={commonStyles.flex}>
          <Text style={AppTexts.strong}>{name}</Text>
          <Text style={AppTexts.note}>
            {formatDate(line.thoiGian_BatDau, 'HH:mm DD/MM')} –{' '}
            {formatDate(line.thoiGian_KetThucTe, 'HH:mm DD/MM')}
          </Text>
        </View>
        <View style={styles.side}>
          <Text style={styles.quantity}>{formatNumber(line.soLuongNhap)}</Text>
          {state && (
            <Text style={[styles.state, { backgroundColor: state.color, color: inkOn(state.color) }]}>
              {state.name}
            </Text>
          )}
        </View>
      </TouchableOpacity>
      {mayDelete(line, now) && <RemoveButton label={`Xóa ${name}`} onPress={() => void remove()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  head: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    flexDirection: 'row',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(6),
  },
  item: font(16, 'bold', AppColors.white),
  po: AppTexts.onColour,
  line: { ...commonStyles.linedRow, minHeight: AppMetrics.thumb, paddingLeft: scaleSize(12) },
  facts: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    paddingRight: scaleSize(12),
    paddingVertical: scaleSize(8),
  },
  side: { alignItems: 'flex-end', gap: scaleSize(4) },
  quantity: AppTexts.title,
  state: {
    ...font(12, 'bold'),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(3),
  },
  note: { ...AppTexts.note, padding: scaleSize(12), textAlign: 'center' },
  foot: { flexDirection: 'row', gap: scaleSize(8), padding: scaleSize(10) },
  button: { flex: 1, minHeight: AppMetrics.thumb },
});
