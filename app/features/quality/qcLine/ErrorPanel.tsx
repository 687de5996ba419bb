import { type Ref, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { FormScrollView } from '@/platform/keyboard';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { BigButton } from './BigButton';
import { CauseSheet } from './CauseSheet';
import { idsOf } from './config';
import { ChosenErrors } from './ErrorRows';
import { ErrorSheets } from './ErrorSheets';
import { LabelledText } from './LabelledText';
import { panelStyles } from './panelStyles';
import { PhotoFrame } from './PhotoFrame';
import type { QCLineConfig } from './types';
import type { ErrorForm } from './useErrorEntry';
import { useGarmentPhoto } from './useGarmentPhoto';
import type { Line } from './useLine';

interface Props {
  config: QCLineConfig;
  itemName: string | undefined;
  line: Line;
  form: ErrorForm;
  /** Opens the choice of an error. */
  errorSheets: Ref<SelectHandle>;
  onAddError: () => void;
  onScan: () => void;
}

/** A garment with errors is being noted. */
export function ErrorPanel({ config, itemName, line, form, errorSheets, onAddError, onScan }: Props) {
  const texts = Strings.screens.quality;
  const { maNS } = useUser();
  const [choosesCauses, setChoosesCauses] = useState(false);
  const { value: entry, change } = form;
  const { takePhoto, busy } = useGarmentPhoto(image => change({ image, showsLabel: false }));
  return (
    <>
      <FormScrollView contentContainerStyle={panelStyles.page}>
        <LabelledText label="Mã hàng" text={itemName} />
        <LabelledText label="Màu/Cỡ" text={phrase`${config.color} / ${config.size}`} />
        {entry.chosen.length > 0 && (
          <ChosenErrors
            errors={entry.chosen}
            onRemove={error =>
              change(({ chosen }) => ({ chosen: chosen.filter(({ id }) => id !== error.id) }))
            }
          />
        )}
        <View style={commonStyles.row}>
          <BigButton
            label="Thêm lỗi"
            icon="add-circle-outline"
            color={AppColors.secondary2}
            onPress={onAddError}
          />
        </View>
        <View style={styles.garment}>
          <PhotoFrame uri={entry.image?.uri} label="Ảnh sản phẩm" onPress={takePhoto} />
          <View style={styles.aside}>
            <LabelledText label={texts.qrcode} text={entry.qrCode} />
            <BigButton
              label={texts.scanQRCode}
              icon="qr-code-outline"
              quiet
              color={AppColors.secondary2}
              onPress={onScan}
            />
            <BigButton
              label={entry.image ? texts.tryImage : texts.addImage}
              icon={entry.image ? 'repeat' : 'add'}
              quiet
              color={AppColors.secondary2}
              disabled={busy}
              onPress={takePhoto}
            />
          </View>
        </View>
        <SelectField
          label="Nguyên nhân"
          value={entry.causes.solutions.map(({ giaiPhap }) => giaiPhap).join(', ') || 'Chưa chọn'}
          onPress={() => setChoosesCauses(true)}
        />
        {line.machines.length > 0 && (
          <ChoiceField
            label="Máy"
            items={line.machines}
            value={entry.machine}
            idOf={({ soTheTaiSan }) => soTheTaiSan}
            textOf={({ soTheTaiSan, nhanSu }) => phrase`${soTheTaiSan} - ${nhanSu?.hoTen}`}
            onChange={machine => change({ machine })}
            onClear={() => change({ machine: undefined })}
          />
        )}
        <AppTextInput
          label={texts.note}
          grows
          inputProps={{
            value: entry.note,
            onChangeText: note => change({ note }),
            placeholder: texts.addNoteError,
            style: styles.note,
          }}
        />
        <Text style={AppTexts.aside}>{idsOf(maNS, config)}</Text>
      </FormScrollView>
      <View style={panelStyles.bar}>
        <BigButton
          label={Strings.common.buttonCancel}
          color={AppColors.greyMVA}
          disabled={form.sending}
          onPress={form.leave}
        />
        <BigButton
          label={Strings.common.buttonAccept}
          icon="checkmark"
          color={AppColors.primary}
          // A restored draft may be shown before the counters, which the request needs, have loaded.
          disabled={form.sending || !line.counters.data}
          onPress={() => form.submit()}
          style={styles.accept}
        />
      </View>
      <ErrorSheets
        ref={errorSheets}
        line={line}
        onPicked={error => change(({ chosen }) => ({ chosen: [...chosen, error] }))}
      />
      <CauseSheet
        visible={choosesCauses}
        onClose={() => setChoosesCauses(false)}
        garment={entry.id}
        value={entry.causes}
        config={config}
        read={line.read.causes}
        onApply={causes => change({ causes })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  garment: { flexDirection: 'row', gap: scaleSize(12) },
  aside: { flex: 1, gap: scaleSize(8) },
  note: { minHeight: scaleSize(100), paddingVertical: scaleSize(10), textAlignVertical: 'top' },
  accept: { flex: 2 },
});
