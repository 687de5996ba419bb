import { Platform, StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { EmployeeUnitRow } from '@/components/people/EmployeeUnitRow';
import { PhotoField } from '@/components/photos/PhotoField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { FormScrollView } from '@/platform/keyboard';
import { useUser } from '@/store/hooks';
import { commonStyles, scaleSize } from '@/theme';
import { collectErrors } from '@/utils/validation';

import { addIdeas, editIdeas } from '../requests';
import { type IdeaForm, photosOf } from '../rules';
import { IdeasDetailSlice } from '../slice';
import { SAU_YTUONG, TRUOC_YTUONG } from '../types';

const groups = [
  { field: 'before', title: 'Ảnh, video trước khi có ý tưởng' },
  { field: 'after', title: 'Ảnh, video khi áp dụng ý tưởng' },
] as const;

/**
 * Whether videos can be recorded here. An iPhone's recordings become MP4 only when they are picked from the
 * library.
 */
const films = Platform.OS !== 'ios';

/** Leaves out videos that aren't MP4, as the back end doesn't accept them. */
function playable(picked: PickedFile[]) {
  const files = picked.filter(({ type }) => !type.includes('video') || type.includes('mp4'));
  const refused = picked.length - files.length;
  if (refused)
    void dialogs.tell(
      Strings.common.defaultErrorTitle,
      `Có ${refused} video không dùng được. Vui lòng chọn video MP4.`,
      'error',
    );
  return files;
}

/** Writes an idea, or changes one that nobody has graded yet. */
export default function IdeasAdd() {
  const { editData } = useParams<'IdeasAdd'>() ?? {};
  const leave = useCloseScreen();
  const [edited] = editData?.idea ?? [];
  const begun: IdeaForm = {
    tieuDe: edited?.tieude ?? '',
    noiDung: edited?.noidung ?? '',
    before: photosOf(editData?.files ?? [], TRUOC_YTUONG),
    after: photosOf(editData?.files ?? [], SAU_YTUONG),
    others: photosOf(editData?.files ?? []),
  };
  const { value, change, errors, sending, submit } = useForm(begun, {
    newest: edited && begun,
    about: edited?.id_Ytuong ?? 'new',
    validate: ({ tieuDe, noiDung }) =>
      collectErrors({
        tieuDe: [!tieuDe.trim(), 'Vui lòng nhập tiêu đề'],
        noiDung: [!noiDung.trim(), 'Vui lòng nhập nội dung'],
      }),
    send: form => {
      const tell = (done: string) => () =>
        void dialogs.tell(Strings.common.defaultSuccessTitle, done, 'success').then(leave);
      return edited
        ? editIdeas(form, edited.id_Ytuong, tell('Đã sửa ý tưởng'))
        : addIdeas(form, tell('Đã gửi ý tưởng'));
    },
  });
  return (
    <FeatureScreen
      slice={IdeasDetailSlice}
      title={edited ? 'Sửa ý tưởng' : 'Thêm ý tưởng'}
      about={edited?.tieude}
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <EmployeeUnitRow data={useUser()} />
        <FormItem error={errors.tieuDe}>
          <AppTextInput
            label="Tiêu đề *"
            inputProps={{ value: value.tieuDe, onChangeText: tieuDe => change({ tieuDe }) }}
          />
        </FormItem>
        <FormItem error={errors.noiDung}>
          <AppTextInput
            label="Nội dung *"
            grows
            inputProps={{
              value: value.noiDung,
              onChangeText: noiDung => change({ noiDung }),
              style: styles.text,
            }}
          />
        </FormItem>
        {groups.map(({ field, title }) => (
          <FormItem key={field}>
            <Text style={commonStyles.label}>{title}</Text>
            <PhotoField
              photos={value[field]}
              onChange={changed => change(held => ({ [field]: changed(held[field]) }))}
              size={{ height: 500 }}
              taken={playable}
              videos
              films={films}
            />
          </FormItem>
        ))}
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ text: { minHeight: scaleSize(150), textAlignVertical: 'top' } });
