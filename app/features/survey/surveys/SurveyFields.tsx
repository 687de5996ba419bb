/*
 * Renders the inputs for a survey's kind, title, content, receiving units, month and photo. The
 * values live in the form that useSurveyForm returns: each input reads from value, writes through
 * change and has its error shown by the FormItem around it. Choosing a kind goes through choose
 * instead of change, because more than one field may follow from it.
 */
import { Text } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { PhotoField } from '@/components/photos/PhotoField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { UnitTreeField } from '@/components/select/UnitTreeField';
import { commonStyles } from '@/theme';
import dayjs from '@/utils/dates';

import { kindName, mayAdd } from './kinds';
import { canAddSurvey_All, canAdminSurvey } from './permissions';
import { SURVEY_MEAL } from './types';
import type { useSurveyForm } from './useSurveyForm';

/**
 * Taken from the hook's return type, so a change to what the hook returns shows up here as a type
 * error.
 */
type Props = Pick<
  ReturnType<typeof useSurveyForm>,
  'form' | 'types' | 'kind' | 'units' | 'storedNames' | 'choose'
>;

/** Fields of a survey, apart from its questions. The kind comes first, as choosing it can fill in the others. */
export function SurveyFields({ form, types, kind, units, storedNames, choose }: Props) {
  // change takes either the fields to replace or a function of the current draft; the photos use
  // the latter, as PhotoField hands over an update instead of a list. The month is held as year
  // and month only: a first day is appended for the date field, and formatting cuts it off again.
  const { value, change, errors } = form;
  return (
    <>
      <FormItem error={errors.idTypeSurvey}>
        <ChoiceField
          required
          label="Chọn loại khảo sát"
          items={types.data?.results.loai.filter(mayAdd)}
          read={types}
          value={kind}
          chosenId={value.idTypeSurvey}
          idOf={({ id }) => id}
          textOf={kindName}
          onChange={choose}
          placeholder="Bấm chọn phân loại khảo sát"
          repeats
          stacked
        />
      </FormItem>
      <FormItem error={errors.tieuDe}>
        <AppTextInput
          label="Tiêu đề"
          grows
          inputProps={{
            placeholder: 'Tiêu đề khảo sát < 150 ký tự',
            value: value.tieuDe,
            // The length named in the placeholder isn't enforced while typing; a message for this
            // field comes through errors.tieuDe.
            onChangeText: tieuDe => change({ tieuDe }),
          }}
        />
      </FormItem>
      <FormItem error={errors.noiDung}>
        <AppTextInput
          label="Nội dung"
          grows
          inputProps={{
            placeholder: 'Nội dung khảo sát < 1500 ký tự',
            value: value.noiDung,
            // As with the title, the input itself sets no limit.
            onChangeText: noiDung => change({ noiDung }),
          }}
        />
      </FormItem>
      <FormItem error={errors.units}>
        <UnitTreeField
          {...units}
          label="Đơn vị tiếp nhận"
          placeholder="Bấm chọn đơn vị tiếp nhận"
          value={value.units}
          onChange={chosen => change({ units: chosen })}
          mayChooseAll={canAdminSurvey() || canAddSurvey_All()}
          withAll
          storedNames={storedNames}
        />
      </FormItem>
      <FormItem error={errors.month}>
        <PeriodField
          required
          kind="month"
          label="Thời gian khảo sát"
          placeholder="Chọn tháng - năm chạy khảo sát"
          value={value.month ? dayjs(`${value.month}-01`) : undefined}
          onChange={month => change({ month: month.format('YYYY-MM') })}
          stacked
        />
      </FormItem>
      {(kind?.tenVietTat === SURVEY_MEAL || value.photos.length > 0) && (
        <FormItem>
          <Text style={commonStyles.label}>Chọn ảnh (nếu có)</Text>
          <PhotoField
            photos={value.photos}
            onChange={changed => change(({ photos }) => ({ photos: changed(photos) }))}
            limit={1}
          />
        </FormItem>
      )}
    </>
  );
}
