/*
 * Form for registering a truck that comes in. `useForm` holds one `TruckForm` value: each input
 * writes its part through `change`, and `submit` leads to `send`, which turns the value into a
 * request with `truckToSend`. Once that has succeeded, a toast appears, the form is emptied and
 * the screen closes. The driver's name and number can be typed or filled in from a scanned card,
 * and both ways write to the same two fields.
 */
import { useState } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { takenAsTyped, typedInCapitals } from '@/components/inputs/typing';
import { PhotoField } from '@/components/photos/PhotoField';
import { CheckRow } from '@/components/rows/CheckRow';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { readCard } from '@/features/account/updateCccd/card';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';

import { emptyTruck, truckToSend, validateTruck } from '../newTruck';
import { PHOTO } from '../photoSize';
import { directionOf, type Entry, leftoverOf, TRUCK_CARRIERS, TRUCK_GOODS_TYPES } from '../pickLists';
import { plateOf } from '../plate';
import { createTruckStart } from '../requests';
import { TruckSlice } from '../slice';

/**
 * Both readers stand outside the component, so the goods and carrier pickers share them and they
 * stay the same functions from one drawing to the next.
 */
const idOf = ({ id }: Entry) => id;
const textOf = ({ name }: Entry) => name;

export default function TruckCreate() {
  const leave = useCloseScreen();
  // `validateTruck` reports a missing load under `noiDung`, and that error is drawn around the
  // goods picker, not at the text field further down. Either one satisfies it: goods alone are
  // enough.
  const { value, change, setSaved, errors, sending, submit } = useForm(emptyTruck, {
    validate: validateTruck,
    // Another plate is another truck, not a repetition of one that got no response.
    partOf: ({ bienSo }) => plateOf(bienSo.trim()),
    // `truckToSend` joins carrier, goods, leftover and free text into a single `noiDung`. Goods 8
    // with the box ticked become "Nhập hàng giặt - Nhập hàng nhưng còn hàng khi ra".
    send: truck =>
      createTruckStart(truckToSend(truck), () => {
        AppGlobals.showToast({ type: 'success', text1: Strings.common.addNewTruck.title });
        // Comes before `leave()`, so that the form has already been set back to `emptyTruck` when
        // the screen is asked to close.
        setSaved(emptyTruck);
        leave();
      }),
  });
  const [scanning, setScanning] = useState(false);
  // Closes the popup whatever was read, so a wrong code means pressing the scan button again. The
  // form changes only at the very end, after the card has been understood and any question
  // answered.
  const readDriver = async ({ qr }: { qr: string }) => {
    setScanning(false);
    const card = readCard(qr);
    if (!card) return AppGlobals.showToast({ type: 'error', text1: 'Đây không phải là mã QR của CCCD' });
    const driver = { tenLaiXe: card.hoTen, soCMT: card.cccd };
    // One filled field is enough to count as typed. With a name entered and no number, the user is
    // still asked, because the card would replace the name.
    const typed = value.tenLaiXe || value.soCMT;
    const question = `${driver.tenLaiXe}\n${driver.soCMT}`;
    // The question is awaited only if something was typed; empty fields are filled at once. Name
    // and number are replaced together, so that they come from the same card, and a refusal leaves
    // both as they were.
    if (!typed || (await dialogs.ask('Thay lái xe đã nhập?', question, ['Thay', 'Giữ lại']))) change(driver);
  };
  // Derived from the goods at each drawing, so the checkbox appears and goes with them. The entry
  // itself is tested, not its id: goods 19 have a leftover entry with id 0, which must still be
  // shown.
  const leftover = leftoverOf(value.goods);
  // Choosing or clearing goods also resets `hasLeftover`, or a tick made for the previous goods
  // would carry over to the new ones. Photos are changed through a function of the current form
  // value, so an addition builds on the latest list and not on the one last drawn.
  return (
    <FeatureScreen slice={TruckSlice} title={Strings.screens.truck.addNewTruck}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <PhotoField
          photos={value.hinhAnh}
          onChange={next => change(({ hinhAnh }) => ({ hinhAnh: next(hinhAnh) }))}
          size={PHOTO}
        />
        <FormItem error={errors.bienSo}>
          <AppTextInput
            label="Biển số xe (*)"
            inputProps={{
              ...typedInCapitals,
              value: value.bienSo,
              onChangeText: bienSo => change({ bienSo }),
            }}
          />
        </FormItem>
        <FormItem error={errors.noiDung}>
          <ChoiceField
            label="Loại hàng (*)"
            items={TRUCK_GOODS_TYPES}
            value={value.goods}
            idOf={idOf}
            textOf={textOf}
            sectionOf={directionOf}
            onChange={goods => change({ goods, hasLeftover: false })}
            onClear={() => change({ goods: undefined, hasLeftover: false })}
          />
          {leftover && (
            <CheckRow
              title={leftover.name}
              checked={value.hasLeftover}
              onChange={hasLeftover => change({ hasLeftover })}
            />
          )}
        </FormItem>
        <ChoiceField
          label="Đơn vị vận chuyển"
          items={TRUCK_CARRIERS}
          value={value.carrier}
          idOf={idOf}
          textOf={textOf}
          onChange={carrier => change({ carrier })}
          onClear={() => change({ carrier: undefined })}
        />
        <AppTextInput
          label="Nội dung"
          grows
          inputProps={{ value: value.noiDung, onChangeText: noiDung => change({ noiDung }) }}
        />
        <AppButton label="Quét CCCD của lái xe" colorSet="secondary" onPress={() => setScanning(true)} />
        <AppTextInput
          label="Tên lái xe"
          inputProps={{
            autoCorrect: false,
            autoCapitalize: 'words',
            value: value.tenLaiXe,
            onChangeText: tenLaiXe => change({ tenLaiXe }),
          }}
        />
        <AppTextInput
          label="Số CCCD"
          inputProps={{
            ...takenAsTyped,
            inputMode: 'numeric',
            value: value.soCMT,
            // `inputMode` only asks for a numeric keyboard and doesn't restrict the input. The
            // number stays text, which preserves leading zeros.
            onChangeText: soCMT => change({ soCMT }),
          }}
        />
        <AppTextInput
          label="Ghi chú"
          grows
          inputProps={{ value: value.ghiChu, onChangeText: ghiChu => change({ ghiChu }) }}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]}
      />
      <ScanQRPopup
        isShow={scanning}
        onClose={() => setScanning(false)}
        onScanned={read => void readDriver(read)}
      />
    </FeatureScreen>
  );
}
