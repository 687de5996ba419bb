/*
 * Lets the user register a passage in steps: choose a direction, scan the code of the gate, give a
 * reason when leaving, confirm. The form holds direction, gate and reason, while `scanning` tells
 * whether the scanner is open. A scanned code is first checked by the back end, and its answer
 * puts the gate into the form. The rules for the reason and for what is sent are in `passage.ts`.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { CheckRow } from '@/components/rows/CheckRow';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { chosenOf, isOther, type PassageForm, passageOf, refusalOf, withOther } from '../passage';
import { getLastCheckInOut, getListLyDo, insertTrackingEmp, onCheckQr } from '../requests';
import { TrackingEmployeeSlice } from '../slice';
import { type Direction, LIST_REASON_OUT, TYPE_INOUT } from '../types';

const MOMENT = 'HH:mm:ss DD/MM/YYYY';
/**
 * Both the buttons and their order come from this list.
 */
const directions = [
  { status: TYPE_INOUT.OUT, label: 'RA CỔNG', color: AppColors.green },
  { status: TYPE_INOUT.IN, label: 'VÀO CỔNG', color: AppColors.secondary2 },
];

/** Whoever goes through a gate scans its code, and says why when leaving. */
export default function TrackingEmployee() {
  const ownReasons = useFetch(getListLyDo());
  // The built-in reasons serve while the back end's list is loading or has failed, so the user can
  // go on. "Khác" is added to the loaded list only.
  const reasons = ownReasons.data ? withOther(ownReasons.data.results) : LIST_REASON_OUT;
  const lastOne = useFetch(getLastCheckInOut());
  const last = lastOne.data?.results;
  const [scanning, setScanning] = useState(false);
  const ask = useLoadOnDemand();

  // The keys are written out with undefined so that spreading this object over a form overwrites
  // both fields.
  const none = { status: undefined, gate: undefined };
  const form = useForm<PassageForm>(
    { ...none, reason: undefined, other: '' },
    {
      matters: ({ gate }) => gate !== undefined,
      // Each scan is a passage of its own, not a repetition of one that got no response.
      partOf: ({ gate }) => gate?.scannedAt,
      // Looks the reason up in the current list first. A built-in reason that the loaded list
      // doesn't have counts as not chosen, and leaving is refused until another is picked.
      validate: value => refusalOf({ ...value, reason: chosenOf(reasons, value.reason) }),
      send: value => {
        // The stored reason will do here, since `passageOf` uses its name alone and `chosenOf`
        // finds reasons of the same name. Without direction or gate the passage is undefined, and
        // no request is made.
        const passage = passageOf(value);
        return (
          passage &&
          insertTrackingEmp(passage, ({ results }) => {
            // Replaces the last passage with the new one without another request. If the last
            // passage hasn't been loaded, there is nothing to replace, so it is fetched.
            if (lastOne.data) lastOne.change(() => ({ results }));
            else lastOne.reload();
            // Without direction and gate the screen is back at its first step, with the two
            // direction buttons.
            setSaved(none);
            AppGlobals.showToast({ type: 'success', text1: 'Xác nhận thành công' });
          })
        );
      },
    },
  );
  const { value, change, setSaved, sending, submit } = form;
  const { status, gate, other } = value;
  // The check marks below compare by identity, and `withOther` makes a new "Khác" on each render.
  // The one stored earlier is therefore another object, and has to be found again by id and name.
  const chosen = chosenOf(reasons, value.reason);

  // The scanner opens at once, as the gate is the next thing needed.
  const choose = (direction: Direction) => {
    change({ status: direction });
    setScanning(true);
  };
  /** Clears direction and gate, but keeps the reason, which is often the same the next time. */
  const cancel = () => setSaved({ ...value, ...none });
  const check = async (qrCode: string) => {
    // Closes the scanner directly and not through its `onClose`, which would also clear the
    // direction that was just chosen.
    setScanning(false);
    // The gate enters the form when the back end has accepted the code. Its name comes from the
    // reply, and the time is that of the device at that moment; as `scannedAt` it also tells one
    // scan from the next.
    const well = await ask(
      onCheckQr(qrCode, ({ results: { name } }) =>
        change({ gate: { qrCode, name, scannedAt: dayjs().toISOString() } }),
      ),
    );
    // Compares with false itself, so another result, such as undefined, leaves the form as it is.
    if (well === false) cancel();
  };
  // What is shown follows from `status` and `gate`. Without a direction there are the two buttons;
  // with one, its name stands in their place. A gate adds its name, the time and the button bar,
  // and the reasons appear only if the direction is OUT.
  return (
    <FeatureScreen slice={TrackingEmployeeSlice} title="Đăng ký ra cổng">
      <FormScrollView contentContainerStyle={styles.page}>
        {status ? (
          <Text style={styles.chosen}>BẠN ĐANG CHỌN {status === TYPE_INOUT.OUT ? 'RA' : 'VÀO'}</Text>
        ) : (
          <View style={styles.directions}>
            {directions.map(direction => (
              <TouchableOpacity
                key={direction.status}
                style={[styles.direction, { backgroundColor: direction.color }]}
                onPress={() => choose(direction.status)}
                role="button"
                aria-label={direction.label}
              >
                <Text style={styles.directionName}>{direction.label}</Text>
              </TouchableOpacity>
            ))}
          </View>
        )}
        {gate && (
          <View style={styles.gate}>
            <Text style={styles.gateName}>{gate.name}</Text>
            <Text style={styles.moment}>{formatDate(gate.scannedAt, MOMENT)}</Text>
          </View>
        )}
        {gate && status === TYPE_INOUT.OUT && (
          <View>
            <Text style={styles.heading}>LÝ DO RA NGOÀI</Text>
            {reasons.map((reason, index) => (
              <CheckRow
                key={index}
                title={reason.name}
                checked={reason === chosen}
                onChange={() => change({ reason })}
              />
            ))}
            {chosen && isOther(chosen) && (
              <AppTextInput
                grows
                inputProps={{
                  autoFocus: true,
                  style: styles.other,
                  placeholder: 'Nhập lý do khác',
                  value: other,
                  // Kept as typed, blanks included. `refusalOf` trims it just to see whether
                  // anything was entered.
                  onChangeText: text => change({ other: text }),
                }}
              />
            )}
            <LoadingOrRetry dataSource={ownReasons} failed="Chưa tải được danh sách lý do" />
          </View>
        )}
        {last && (
          <Text style={styles.last}>
            Lần cuối tại {last.qrCode} - {formatDate(last.createdAt, MOMENT)}
          </Text>
        )}
      </FormScrollView>
      {gate && (
        <ButtonBar
          buttons={[
            { label: 'Hủy', role: 'refuse', disabled: sending, onPress: cancel },
            { label: 'XÁC NHẬN', fill: AppColors.green, disabled: sending, onPress: () => submit() },
          ]}
        />
      )}
      <ScanQRPopup
        isShow={scanning}
        onClose={() => {
          // Closing the scanner without a scan also drops the direction, since a direction without
          // a gate would leave the user with no button to go on.
          setScanning(false);
          cancel();
        }}
        onScanned={({ qr }) => void check(qr)}
      />
    </FeatureScreen>
  );
}

/**
 * The page fills at least the height of the screen, so the automatic margin above `last` pushes
 * the last passage to the bottom when there is little else. With `flex: 1`, the two direction
 * buttons share the width equally.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: scaleSize(14), padding: scaleSize(14) },
  directions: { columnGap: scaleSize(12), flexDirection: 'row' },
  direction: {
    alignItems: 'center',
    borderRadius: scaleSize(12),
    flex: 1,
    height: scaleSize(140),
    justifyContent: 'center',
  },
  directionName: { ...font(20, 'bold', AppColors.white), textAlign: 'center' },
  chosen: { ...AppTexts.title, textAlign: 'center' },
  gate: { alignItems: 'center', rowGap: scaleSize(4) },
  gateName: { ...font(24, 'bold'), textAlign: 'center' },
  moment: font(16, 'bold', AppColors.red),
  heading: { ...AppTexts.heading, textDecorationLine: 'underline' },
  /** Room for three lines. */
  other: { minHeight: scaleSize(84), textAlignVertical: 'top' },
  last: { ...font(13, 'italic', AppColors.deepPink), marginTop: 'auto', textAlign: 'center' },
});
