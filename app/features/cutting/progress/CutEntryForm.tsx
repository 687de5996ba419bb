/*
 * Edits one roll as a `CutEntry` held by `useForm`. Typing and scanning both go through `change`:
 * linked fields by way of `typed`, a scanned roll by way of `scannedInto`. Saving checks the entry
 * with `refuseCut`, turns it into a record with `recordOf` and sends it; the ID that comes back is
 * kept for the next save. `cayCon` and `dauTam` are not typed but only displayed above the fields.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { useForm } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { AppTextInput } from '@/components/inputs/inputs';
import { NumberField } from '@/components/inputs/NumberField';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles, scaleSize } from '@/theme';
import { formatNumberWithDecimal } from '@/utils/numbers';

import { useRollScan } from '../rolls/useRollScan';
import { type CutEntry, recordOf, refuseCut, scannedInto, typed } from './cut';
import { onEditCuttingProgress, onScanQrCuttingProgress } from './requests';
import { CuttingProgressSlice } from './slice';
import type { CuttingProgressPlanItem, RollScanResult } from './types';

/**
 * A linked field hands the whole entry to `typed`, the others replace just their own value. The
 * order of words matters: `draw` looks for 'linked' at the start and 'whole' at the end, so
 * 'linked whole' is both.
 */
type Kind = 'text' | 'number' | 'whole' | 'linked' | 'linked whole';

/**
 * Leaves out what is not typed, so that `pairs` can't offer an input for it.
 */
type Field = Exclude<keyof CutEntry, 'dauTam' | 'cayCon' | 'scanned'>;

/** Side by side; the first ones are what every roll needs, mostly all that is typed. */
const pairs: [field: Field, label: string, kind: Kind][][] = [
  [
    ['soLaThucTe', 'Số lá thực tế *', 'linked whole'],
    ['thuTuBanCat', 'Thứ tự bàn cắt *', 'whole'],
  ],
  [
    ['soM', 'Số mét *', 'linked'],
    ['soYds', 'Số Yds *', 'linked'],
  ],
  [
    ['cayVai', 'Cây vải *', 'text'],
    ['soLot', 'Số lot *', 'text'],
  ],
  [
    ['chieuDai_SoDoMau', 'Dài sơ đồ (m) *', 'linked'],
    ['chieuDai_DauBan', 'Dài đầu bàn (m)', 'number'],
  ],
  [
    ['anhMau', 'Ánh màu', 'text'],
    ['khoVai', 'Khổ vải', 'text'],
  ],
  [
    ['thieuTrongCay_KhoBao', 'Thiếu kho báo', 'number'],
    ['thieuKhac', 'Thiếu khác', 'number'],
  ],
  [
    ['vaiLoi', 'Vải lỗi', 'number'],
    ['loiKhac', 'Lỗi khác', 'number'],
  ],
  [
    ['dinhMucKT', 'Định mức KT', 'number'],
    ['thanDoi', 'Thân đổi', 'number'],
  ],
  [['tenNguoiThucHien', 'Người cắt', 'text']],
  [['ghiChu', 'Ghi chú', 'text']],
];

const tellMissing = () =>
  AppGlobals.showToast({ type: 'error', text1: 'Bạn cần nhập đủ các thông tin bắt buộc' });

interface Props {
  plan: CuttingProgressPlanItem;
  /**
   * The values the form starts with.
   */
  opened: CutEntry;
  /** Of a roll that is stored already. */
  idTienDoCat?: number;
  /** Approved: only to be looked at. */
  isFixed: boolean;
}

/** One roll that was cut for a plan, mostly scanned: how many plies it gave, and what is left of it. */
export function CutEntryForm({ plan, opened, idTienDoCat, isFixed }: Props) {
  // Once stored, a new one is changed like any other.
  const [id, setId] = useState(idTienDoCat);
  const { value, change, refusals, sending, submit } = useForm(opened, {
    refuse: refuseCut,
    // `id` is undefined until the roll is stored, which is how `recordOf` gets to know a new one.
    send: (entry, refused) =>
      onEditCuttingProgress(recordOf(entry, plan, id), ({ results }) => {
        // An answer alone is no success: only a positive ID counts, and zero or less is reported
        // to the form through `refused`.
        if (results.idTienDoCat > 0) {
          // Without this, a second save of a new roll would go out without an ID again, like
          // another new roll.
          setId(results.idTienDoCat);
          AppGlobals.showToast({ type: 'success', text1: 'Cập nhật dữ liệu thành công' });
        } else {
          refused();
          AppGlobals.showToast({ type: 'error', text1: 'Cập nhật dữ liệu không thành công' });
        }
      }),
  });
  // The scanner gets the plan's `maHang` along with `itemOf`, which reads the same kind of code
  // from a scanned roll.
  const scan = useRollScan<RollScanResult>({
    maHang: plan.maHang,
    ask: (qrcode, answer) => onScanQrCuttingProgress(qrcode, ({ results }) => answer(results)),
    itemOf: ({ maHangScan }) => maHangScan,
    // Given as a function, so the roll is merged into the entry as it is when the answer comes,
    // with what was typed while waiting.
    onRoll: roll => change(entry => scannedInto(entry, roll)),
  });
  const save = () => {
    // The toast is only an addition: `submit` runs in either case, and the form, which has the
    // same `refuseCut`, supplies the refusals that `draw` puts at the fields.
    if (Object.keys(refuseCut(value)).length) tellMissing();
    submit();
  };

  const draw = ([field, label, kind]: (typeof pairs)[number][number]) => {
    // `soM`, for example, is 'linked' and goes through `typed` with the whole entry, while
    // `ghiChu` is 'text' and changes nothing but itself.
    const onChange = (text: string) =>
      change(entry => (kind.startsWith('linked') ? typed(entry, { [field]: text }) : { [field]: text }));
    return (
      <FormItem key={field} refusal={refusals[field]} style={styles.half}>
        {kind === 'text' ? (
          <AppTextInput
            label={label}
            inputProps={{ value: value[field], onChangeText: onChange, editable: !isFixed }}
          />
        ) : (
          <NumberField
            label={label}
            value={value[field]}
            onChange={onChange}
            whole={kind.endsWith('whole')}
            editable={!isFixed}
          />
        )}
      </FormItem>
    );
  };
  return (
    <FeatureScreen
      slice={CuttingProgressSlice}
      title={plan.tenSoDo}
      about={value.cayVai}
      right={
        !isFixed && <ButtonAction iconName="qr-code-outline" label="Quét mã QR cây vải" onPress={scan.open} />
      }
    >
      <FigureStrip
        figures={[
          { label: 'Cây con (m)', value: formatNumberWithDecimal(value.cayCon, 3) },
          { label: 'Đầu tấm (m)', value: formatNumberWithDecimal(value.dauTam, 3) },
        ]}
      />
      <FormScrollView contentContainerStyle={commonStyles.form}>
        {pairs.map(pair => (
          <View key={pair[0][0]} style={styles.pair}>
            {pair.map(draw)}
          </View>
        ))}
      </FormScrollView>
      {!isFixed && (
        <ButtonBar buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: save }]} />
      )}
      {scan.scanner}
    </FeatureScreen>
  );
}

/**
 * Equal shares of the row; a field that is alone in its pair, such as `ghiChu`, takes the full
 * width.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: scaleSize(10) },
  half: { flex: 1 },
});
