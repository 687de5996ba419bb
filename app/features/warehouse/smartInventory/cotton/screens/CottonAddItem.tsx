/*
 * Enters a new roll for a receipt or edits an existing one, depending on whether the route carries
 * `itemRoll`. All input ends up in the one form value: typed texts, the chosen material, the
 * scanned code and the fields copied from the previous roll. A scanned code passes through `take`,
 * which has it checked before it gets into the form. Saving sends the whole value by one of two
 * requests, and on success a message is shown before the screen closes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { movesOnTo, useInputRef } from '@/components/inputs/typing';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import type { NormalizedError } from '@/services/normalizeError';
import { AppTexts, commonStyles, scaleSize } from '@/theme';

import { addCayBong, checkQRCode, updateCayBong } from '../requests';
import { RollCode } from '../RollCode';
import { codeOf, nameOf, typedOf } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { CottonMaterialLine } from '../types';

/** ID of the department that receives cotton. */
const COTTON_DEPARTMENT = 1838;

/**
 * Must give the same ID that the form keeps in `id_LoaiVatTu`, because the chosen line is found by
 * comparing the two.
 */
const idOf = ({ id_LoaiVatTu }: CottonMaterialLine) => id_LoaiVatTu;
/**
 * Puts the quantity on a second line: 'Bông tấm 80 g' with '1200' gives 'Bông tấm 80 g' above 'Số
 * lượng: 1200'. If the roll's type isn't among the items, the roll itself stands in with an empty
 * quantity, as its own quantity isn't that of a receipt line.
 */
const textOf = ({ tenLoaiVatTu, soLuong }: CottonMaterialLine) => `${tenLoaiVatTu}\nSố lượng: ${soLuong}`;

/** Adds a roll with its label to a receipt, or changes one. */
export default function CottonAddItem() {
  // `last` is the roll to copy from. `CottonDetailItem` passes it only for a new roll, and it is
  // undefined while the receipt has no rolls, which hides the copy button.
  const { id_NhapKho_ThanhPham, items, itemRoll, last } = useParams<'CottonAddItem'>();
  const leave = useCloseScreen();
  const ask = useLoadOnDemand();
  const [scans, setScans] = useState(false);
  // Targets for moving on from one input to the next: name to quantity, then quantity to size.
  const [quantity, size] = [useInputRef(), useInputRef()];

  // Returns a callback instead of telling at once, so that the request can call it when the roll
  // is stored. `leave` waits for the dialog's promise; called directly, it would close the screen
  // while the message is still up.
  const tellStored = (title: string, text: string) => () =>
    void dialogs.tell(title, text, 'success').then(leave);
  // The form starts from the roll's values, or from empty ones for a new roll. `known` is handed
  // on for a change only, as a new roll has no earlier state.
  const { value, change, sending, submit } = useForm(() => typedOf(itemRoll), {
    newest: itemRoll && typedOf(itemRoll),
    // No validation here: the back end decides whether anything is missing.
    send: (entered, _, known) => {
      // `id` is the ID of the receipt here, not of the roll, which `updateCayBong` gets as a
      // separate argument. `entered` is spread last and would win over the two fixed fields, so a
      // form field must not be named `id` or `maBoPhan`.
      const roll = { id: id_NhapKho_ThanhPham, maBoPhan: COTTON_DEPARTMENT, ...entered };
      return itemRoll
        ? updateCayBong(roll, itemRoll.id, known, tellStored('Cập nhật thành công!', ''))
        : addCayBong(roll, tellStored('SUCCESS', 'Thêm cây bông thành công!'));
    },
  });

  // Takes a scanned code into the form unless the check refuses it or gives no result. The form
  // keeps its former code in both of those cases.
  const take = async (qrcode: string) => {
    // Comes before the first await, so that the scanner is told to close before any dialog about
    // the code opens.
    setScans(false);
    // Set by the callback of `checkQRCode` while the request runs, so it may be read only after
    // the await below.
    let refusal: NormalizedError | undefined;
    const isChecked =
      // The roll's own label isn't checked, as the back end would reject it as being in use.
      (itemRoll && qrcode === codeOf(itemRoll)) ||
      (await ask(checkQRCode(qrcode, reply => (refusal = reply.refusal))));
    // Must stay ahead of the refusal: without a result nothing is told here and the form is left
    // as it is.
    if (isChecked === undefined) return;
    if (refusal) return void dialogs.tell(refusal.code, refusal.message, 'error');
    // Runs before the message, so the new label is already in the form while the dialog is open.
    change({ qrcode });
    if (isChecked) void dialogs.tell('Thành công', 'Mã QR hợp lệ', 'success');
  };

  const { cotton } = Strings.screens;
  return (
    <FeatureScreen
      slice={CottonDiagramSlice}
      title={itemRoll ? cotton.titleUpdate : cotton.titleInput}
      about={itemRoll && nameOf(itemRoll)}
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <View style={styles.code}>
          {value.qrcode !== '' && (
            <View style={styles.picture}>
              <RollCode code={value.qrcode} />
              <Text style={AppTexts.note}>{value.qrcode}</Text>
            </View>
          )}
          <AppButton label="Quét QR" role="other" onPress={() => setScans(true)} style={commonStyles.flex} />
        </View>
        {last && (
          <AppButton
            label="Giống cây trước"
            role="other"
            onPress={() => {
              // Quantity and code are left out on purpose of the copy: whatever was entered for
              // them stays, and each roll needs a code of its own.
              const { id_LoaiVatTu, tenMau_VatTu, kichThuoc } = last;
              change({ id_LoaiVatTu, tenMau_VatTu, kichThuoc });
            }}
          />
        )}
        <ChoiceField
          label="Vật tư"
          items={items}
          value={
            items.find(line => idOf(line) === value.id_LoaiVatTu) ??
            (itemRoll && { ...itemRoll, soLuong: '' })
          }
          // Only a new roll can be saved without a material.
          {...(itemRoll ? { required: true } : { onClear: () => change({ id_LoaiVatTu: undefined }) })}
          idOf={idOf}
          textOf={textOf}
          onChange={({ id_LoaiVatTu }) => change({ id_LoaiVatTu })}
        />
        <AppTextInput
          label="Tên cây bông"
          inputProps={{
            value: value.tenMau_VatTu,
            onChangeText: tenMau_VatTu => change({ tenMau_VatTu }),
            ...movesOnTo(quantity),
          }}
        />
        <AppTextInput
          ref={quantity}
          label="Số lượng"
          inputProps={{
            value: value.soLuong,
            // Kept as the text that was typed. `totalOf` later reads such texts as numbers and
            // counts one that yields no number as 0.
            onChangeText: soLuong => change({ soLuong }),
            // As in a `NumberField`: a 61 typed over the 60 must not become 6061.
            selectTextOnFocus: true,
            ...movesOnTo(size),
          }}
        />
        <AppTextInput
          ref={size}
          label="Kích thước"
          inputProps={{ value: value.kichThuoc, onChangeText: kichThuoc => change({ kichThuoc }) }}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: itemRoll ? 'Cập nhật' : 'Thêm', disabled: sending, onPress: () => submit() }]}
      />
      <QRScanModal
        visible={scans}
        onRequestClose={() => setScans(false)}
        onSuccess={({ data }) => void take(data)}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(16) },
  picture: { alignItems: 'center', gap: scaleSize(4) },
});
