import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { useForm } from '@/components/hooks/useForm';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import type { SelectHandle } from '@/components/select/SelectModal';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { UNCONFIRMED } from '@/store/outcomes';
import { AppColors, commonStyles } from '@/theme';

import { BigButton } from './BigButton';
import { ColorSizeBlock } from './ColorSizeBlock';
import { garmentsOf } from './config';
import { MeasuredTable } from './MeasuredTable';
import { panelStyles } from './panelStyles';
import { PassButton } from './PassButton';
import { causesFigure } from './results';
import { StaffPicker } from './StaffPicker';
import type { QCLineConfig } from './types';
import { useGarmentPhoto } from './useGarmentPhoto';
import type { IgnoredPress } from './useIgnoredPress';
import type { Line } from './useLine';
import type { Results } from './useResults';

interface Props {
  config: QCLineConfig;
  itemName: string | undefined;
  line: Line;
  results: Results | undefined;
  ignored: IgnoredPress;
  onError: () => void;
  onScanRepaired: () => void;
}

/** Between two garments: how the line does, and what the next one is. */
export function MainPanel({ config, itemName, line, results, ignored, onError, onScanRepaired }: Props) {
  const staffPicker = useRef<SelectHandle>(null);
  /** Form for a garment that is discarded. */
  const form = useForm<{ photo?: PickedFile }>(
    { photo: undefined },
    {
      about: garmentsOf(config),
      name: 'cancelled',
      send: ({ photo }) => photo && results?.cancel(photo, () => form.setSaved({ photo: undefined })),
    },
  );
  const { takePhoto } = useGarmentPhoto(photo => {
    form.change({ photo });
    form.submit();
  });
  const askToCancel = async () => {
    if (form.sending) return AppGlobals.showToast({ type: 'info', text1: 'Đang gửi kết quả, vui lòng chờ' });
    const title = 'Loại bỏ sản phẩm này?';
    if (!form.value.photo) {
      const reason = 'Sản phẩm không sửa được sẽ bị loại. Chụp ảnh để xác nhận.';
      if (await dialogs.ask(title, reason, ['Chụp ảnh', 'Không'])) takePhoto();
    } else if (form.unconfirmed) {
      // Only the inspector knows whether this is the garment of the unconfirmed request, or another one.
      if (!(await dialogs.ask(title, UNCONFIRMED, ['Sản phẩm khác', 'Gửi lại']))) return form.submit();
      form.reset();
      takePhoto();
    } else if (await dialogs.ask(title, 'Ảnh vừa chụp chưa gửi được.', ['Gửi lại', 'Bỏ'])) form.submit();
    else form.reset();
  };
  const disabled = !results;
  return (
    <View style={commonStyles.flex}>
      <ScrollView contentContainerStyle={panelStyles.page} refreshControl={pullToRefresh(line.reload)}>
        <ColorSizeBlock config={config} />
        <FigureChart figure={causesFigure(line.tally.data ?? [])} emptyText="" />
        <MeasuredTable key={config.maHang} config={config} itemName={itemName} />
      </ScrollView>
      <View style={panelStyles.bar}>
        <BigButton
          label="Loại bỏ"
          icon="trash-outline"
          color={AppColors.danger}
          disabled={disabled}
          onPress={askToCancel}
        />
        <BigButton
          label="Đạt theo người"
          icon="people-outline"
          color={AppColors.navyBlue}
          disabled={disabled}
          onPress={() => staffPicker.current?.showModal()}
        />
        <BigButton
          label="Kiểm hàng sửa"
          icon="qr-code-outline"
          color={AppColors.navyBlue}
          disabled={disabled}
          onPress={onScanRepaired}
        />
      </View>
      <View style={[panelStyles.bar, panelStyles.below]}>
        <BigButton
          huge
          label="Lỗi"
          icon="close-circle-outline"
          color={AppColors.mangoTango}
          disabled={disabled}
          onPress={onError}
        />
        <PassButton results={results} ignored={ignored} />
      </View>
      <StaffPicker ref={staffPicker} line={line} onConfirm={staff => results?.passStaff(staff)} />
    </View>
  );
}
