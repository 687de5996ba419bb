import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { PhotoField } from '@/components/photos/PhotoField';
import { dialogs } from '@/notices/dialogs';
import { scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';
import type { Photo } from '@/utils/photos';

import { vs_add_KhacPhuc_ThietBi, vs_update_KhacPhuc } from './requests';
import { type Chosen, staffDependents, StaffFields } from './StaffFields';
import type { WCFixRecord } from './types';

interface Props {
  fix: WCFixRecord;
  /** Receives the fields that were saved. */
  onDone: (stored: Partial<WCFixRecord>) => void;
}

const showError = (refusal: string) => void dialogs.tell('DR_00', refusal, 'error');
const SIZE = { side: 600, quality: 0.3 };

/** Who mends the device, and until when. */
export function AssignForm({ fix, onDone }: Props) {
  const { value, change, submit, sending } = useForm<Chosen & { han?: Day }>(
    {},
    {
      about: fix.id_KiemTra_ChiTiet,
      name: 'assignment',
      dependents: staffDependents,
      validate: ({ nhanSu, han }) =>
        !nhanSu?.maNS_ID ? 'Vui lòng chọn người khắc phục' : han ? undefined : 'Vui lòng chọn hạn khắc phục',
      tell: showError,
      send: ({ nhanSu, han }) =>
        vs_add_KhacPhuc_ThietBi(
          fix,
          {
            thoiGian_KetThuc: han!.format('YYYY-MM-DD [00:00:00]'),
            maNS_KhacPhuc: nhanSu!.maNS_ID,
            title: 'Kiểm tra vệ sinh 5s',
            message: 'Khắc phục thiết bị!',
          },
          () => onDone({ tenNS_KhacPhuc: nhanSu!.hoTen }),
        ),
    },
  );
  return (
    <View style={styles.form}>
      <StaffFields label="Người khắc phục" value={value} onChange={change} />
      <PeriodField
        required
        kind="day"
        label="Hạn khắc phục"
        value={value.han}
        onChange={han => change({ han })}
      />
      <AppButton label="Giao khắc phục" role="do" disabled={sending} onPress={() => submit()} />
    </View>
  );
}

/** What was done about it, with a photo of that. */
export function ReportForm({ fix, onDone }: Props) {
  const reported = { bienPhap: fix.bienPhap, photos: [] as Photo[] };
  const { value, change, submit, sending } = useForm(reported, {
    about: fix.id_KiemTra_ChiTiet,
    name: 'report',
    // A second report starts with the text of the first.
    newest: reported,
    validate: ({ photos }) => (photos.length ? undefined : 'Vui lòng chụp ảnh khắc phục'),
    tell: showError,
    send: ({ bienPhap, photos: [hinhAnh] }) =>
      vs_update_KhacPhuc(fix, hinhAnh, bienPhap.trim(), () => onDone({ bienPhap: bienPhap.trim() })),
  });
  return (
    <View style={styles.form}>
      <AppTextInput
        label="Biện pháp khắc phục"
        inputProps={{
          value: value.bienPhap,
          onChangeText: bienPhap => change({ bienPhap }),
          placeholder: 'Đã làm gì để khắc phục?',
        }}
      />
      <PhotoField
        photos={value.photos}
        onChange={next => change(held => ({ photos: next(held.photos) }))}
        limit={1}
        size={SIZE}
      />
      <AppButton label="Lưu" role="do" disabled={sending} onPress={() => submit()} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: scaleSize(12) } });
