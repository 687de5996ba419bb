/*
 * Shows a drying batch as a card that folds open to its pieces and the next step of its treatment.
 * The parent holds the open state; opening mounts `OpenBatch`, which fetches the batch's record
 * and derives the step from it and the current time. The step picks the button's label and the
 * screen to open, and pressing a piece does the same as the button. Each piece can be deleted for
 * a limited time, after which the parent is told through `onChanged`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Toggle } from '@/components/buttons/Toggle';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { useLateReload } from '@/components/hooks/useReloadListener';
import { Icon } from '@/components/icons/Icon';
import { RowsInView } from '@/components/lists/RowsInView';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, commonStyles, font, inkOn, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { nameOf } from './pieces';
import { forgetIfEmpty } from './reminder';
import { deleteMauCo, getMaHangDetail, recordOf } from './requests';
import { mayDelete, nextStep, stateOf, type Step } from './states';
import type { Batch, DryerBatchLine, DryerBatchRecord, DryerLocationGroup, PhongSayItem } from './types';

interface Props {
  batch: DryerLocationGroup;
  tenViTri: string;
  /** Undefined until it is loaded; the next step of a batch isn't available before. */
  room: PhongSayItem | undefined;
  /**
   * The card doesn't switch this itself: `onTurn` asks the parent to do it.
   */
  open: boolean;
  onTurn: () => void;
  onMove: () => void;
  /** Called after pieces of the batch were deleted. */
  onChanged: () => void;
}

/** One drying batch on a place. */
export function BatchCard({ batch: { detail, items }, tenViTri, room, open, ...actions }: Props) {
  // Pieces without a quantity are left out. If none remain, an open card shows only its head and
  // its record isn't fetched.
  const lines = items.filter(({ soLuongNhap }) => soLuongNhap > 0);
  return (
    <View style={[commonStyles.card, styles.card]}>
      <Toggle style={styles.head} onPress={actions.onTurn} role="button" aria-expanded={open}>
        <View style={commonStyles.flex}>
          <Text style={styles.item}>{detail.maHang}</Text>
          {detail.pO && <Text style={styles.po}>PO: {detail.pO}</Text>}
        </View>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={scaleSize(22)} color={AppColors.white} />
      </Toggle>
      {open && lines.length > 0 && (
        <OpenBatch {...actions} batch={{ ...detail, tenViTri }} room={room} lines={lines} />
      )}
    </View>
  );
}

/**
 * A function, so the texts are read when a button is rendered, not when the module loads. `export`
 * is renamed because a reserved word can't be a variable.
 */
const stepNames = () => {
  const { checkItem, updateItem, export: leave } = Strings.screens.dryer;
  return { early: checkItem, check: checkItem, update: updateItem, export: leave };
};

/**
 * Has an entry for every `Step`, so the type checker reports a new step without an action. `early`
 * leads to the same screen as `check`, but only after the user confirms.
 */
const steps: Record<Step, (batch: Batch, record: DryerBatchRecord) => void> = {
  early: async (batch, record) => {
    const question = 'Chưa đủ thời gian sấy để kiểm tra, Bạn vẫn muốn kiểm tra?';
    if (await dialogs.ask('Warning', question)) steps.check(batch, record);
  },
  check: batch => navigate('DryerCheckItem', batch),
  update: batch => navigate('DryerUpdateItem', batch),
  // The only step that takes a value from the record: the screen gets `doAmThucTe` besides the
  // batch.
  export: (batch, { doAmThucTe }) => navigate('DryerExportItem', { ...batch, doAmThucTe }),
};

interface OpenProps extends Pick<Props, 'room' | 'onMove' | 'onChanged'> {
  /**
   * Lacks the room's fields, as the room may still be loading; `goOn` adds the needed ones.
   */
  batch: Omit<Batch, keyof PhongSayItem>;
  lines: DryerBatchLine[];
}

function OpenBatch({ batch, room, lines, onMove, onChanged }: OpenProps) {
  const { id_LoSay, id_ViTri, tenViTri, maHang, pO } = batch;
  // Renders the batch again as time passes. Without it, `now` would go stale, and with it the
  // step, the states of the pieces and their delete buttons.
  useMinuteTick();
  const now = Date.now();
  const records = useFetch(getMaHangDetail(id_LoSay));
  const record = recordOf(id_LoSay, records.data);
  const step = record && nextStep(record, now);
  // Undefined until both the record and the room are there, so neither the button nor the pieces
  // can open a screen with incomplete data.
  const goOn =
    record &&
    room &&
    (() => {
      const { id_PhongSay, tenPhongSay, maChiNhanh } = room;
      const place = { id_ViTri, tenViTri, id_PhongSay, tenPhongSay, maChiNhanh };
      // Determined again at the press, as the rendered step may be some time old. If no step is
      // possible any more, nothing happens.
      const next = nextStep(record, Date.now());
      if (next) steps[next]({ id_LoSay, maHang, pO, ...place }, record);
    });
  // Runs only after a successful deletion. The batch may have lost its last piece, hence the call
  // of `forgetIfEmpty`.
  const onDeleted = () => {
    onChanged();
    forgetIfEmpty(id_LoSay);
  };
  // The pieces and the button for moving don't wait for the record. The note appears only if the
  // record is loaded and offers no step; while it is loading or has failed, `LoadingOrRetry`
  // stands in its place.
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
      <LoadingOrRetry dataSource={records} failed={Strings.common.notKnown} />
      {record && !step && (
        <Text style={styles.note}>
          Đã kiểm tra. Có thể làm tiếp từ {formatDate(record.thoiGianKetThucThucTe, 'HH:mm [ngày] DD/MM')}.
        </Text>
      )}
      <View style={styles.foot}>
        <AppButton label="Chuyển vị trí " role="other" onPress={onMove} style={styles.button} />
        {step && goOn && (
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
  /**
   * Undefined makes the piece a plain, disabled row without the role of a button.
   */
  onPress: (() => void) | undefined;
  onDeleted: () => void;
}

function Line({ line, now, onPress, onDeleted }: LineProps) {
  // May be undefined; then the badge is left out.
  const state = stateOf(line, now);
  const name = nameOf(line);
  const reloadLate = useLateReload();
  const remove = async () => {
    // Checks with the current time, because the delete button was rendered with an older `now` and
    // the period may have ended since.
    if (!mayDelete(line, Date.now())) return void dialogs.tell('Lỗi', 'Đã quá thời gian để xoá!', 'error');
    if (!(await dialogs.ask('Warning', 'Bạn có chắc muốn xoá không?'))) return;
    // Waits for the outcome: after a failure the function stops below, so neither the reload nor
    // the parent's update is triggered for a piece that still exists.
    const deleted = await dispatchAndWait(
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

/**
 * In `state`, `overflow` is needed on iOS, where a text's background otherwise ignores the rounded
 * corners. The buttons in `foot` share the width equally, so a lone one fills the row.
 */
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
