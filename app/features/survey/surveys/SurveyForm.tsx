/*
 * Lets a user write a new survey or change a stored one, including its questions, and sends it.
 * useForm holds the draft, while local state tracks the question being edited, the kind whose
 * samples are offered and the fields that a template filled in. Choosing a kind first takes back
 * what an earlier template brought, then loads the meal template or offers samples; either result
 * passes through take, which asks before it replaces written content. Saving checks the draft,
 * warns if answers would be lost, and leaves the screen once the success message is closed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { IconButton } from '@/components/buttons/IconButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useAsk } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FormItem } from '@/components/inputs/FormItem';
import { AppTextInput } from '@/components/inputs/inputs';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { PhotoField } from '@/components/photos/PhotoField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { unitNames } from '@/components/select/units';
import { UnitTreeField } from '@/components/select/UnitTreeField';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/hooks';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { usePlanUnits } from '../plans/usePlanUnits';
import type { QuestionKinds } from './answers';
import {
  type Brought,
  broughtBy,
  draftOf,
  draftRefusals,
  draftToSend,
  emptyDraft,
  newId,
  replacesWritten,
  withoutBrought,
} from './draft';
import { kindName, mayAdd } from './kinds';
import { canAddSurvey_All, canAdminSurvey } from './permissions';
import { QuestionAnswers } from './QuestionAnswers';
import { QuestionSheet } from './QuestionSheet';
import {
  getDetailByUserSurvey,
  getList_Type_Survey,
  onAddSurvey,
  onEditSurvey,
  surveyRequests,
} from './requests';
import { SurveySlice } from './slice';
import {
  SAMPLE_SURVEY,
  SURVEY_MEAL,
  type SurveyKind,
  type SurveyQuestionItem,
  type WholeSurvey,
} from './types';

interface Props {
  /** The survey that is changed. */
  stored: WholeSurvey | undefined;
  kinds: QuestionKinds;
}

/**
 * The question is blank until the sheet saves it. Its kind 0 matches none of the usual kinds 1 to
 * 3, so no kind is chosen at first. The id is made from those in use, since saving tells a new
 * question from an existing one by id.
 */
const questionAfter = (questions: readonly SurveyQuestionItem[]): SurveyQuestionItem => ({
  ...{ idQuestion: newId(questions.map(({ idQuestion }) => idQuestion)), question: '' },
  ...{ typeQuestion: 0, isRequire: false, listResponse: [] },
});

export function SurveyForm({ stored, kinds }: Props) {
  const leave = useLeave();
  const ask = useAsk();
  const from = usePlanUnits(surveyRequests);
  const types = useReply(getList_Type_Survey(), { reloads: false });
  // Both lists are empty until the reply is there, so the lookups below simply find nothing.
  const { loai = [], mau = [] } = types.reply?.results ?? {};
  // Built once and then kept: send compares the draft's units with this very object, which would
  // fail if the start were built anew on each render.
  const [start] = useState(() => (stored ? draftOf(stored) : emptyDraft));
  // What the last template or sample put into the draft. It lets choose take that back and lets
  // take tell it from what the user wrote.
  const [brought, setBrought] = useState<Brought>({});
  // Id of the kind whose samples are offered; undefined closes the sheet with the samples.
  const [offered, setOffered] = useState<number>();
  // A new question is held here alone and joins the draft only when it is saved.
  const [edited, setEdited] = useState<SurveyQuestionItem>();
  const { value, change, refusals, sending, submit } = useForm(start, {
    refuse: draftRefusals,
    send: draft => {
      // The names of units that are stored aren't known before the tree is there.
      const isSame = stored && draft.units === start.units;
      // Compared by reference: the units are the same as long as the draft still holds the array
      // it started with. Then the stored names are sent again; otherwise they are looked up in the
      // tree.
      const names = isSame ? stored.survey.txtBoPhanTiepNhan : unitNames(draft.units, from.units);
      const sent = draftToSend(draft, stored?.survey.idSurvey, names, kinds);
      // Returns a callback, so the text is fixed now and the message appears when the request
      // calls it.
      const done = (text: string) => () => {
        // A new one doesn't run: there it stands.
        if (!stored) dispatch(SurveySlice.actions.updateSurveyState({ isRunning: false }));
        // Leaving waits for the dialog, so the message is read before the screen goes.
        void dialogs.tell('THÔNG BÁO', text, 'success').then(leave);
      };
      // The field takes one photo at most, so the first is the only one; without a photo this is
      // undefined.
      return stored
        ? onEditSurvey(sent, draft.photos[0], done('Sửa khảo sát thành công'))
        : onAddSurvey(sent, draft.photos[0], done('Thêm mới khảo sát thành công'));
    },
  });
  // False while the kinds are loading. A photo already in the draft still shows its field, and so
  // can be removed even under another kind.
  const isMeal = loai.find(({ id }) => id === value.idTypeSurvey)?.tenVietTat === SURVEY_MEAL;
  const samples = mau.filter(({ idLoaiSurvey }) => idLoaiSurvey === offered);

  // Puts the content of a template or sample into the draft. The caller passes in held what was
  // brought before, so that replacing it needs no question but replacing the user's own writing
  // does. If the user declines, neither the draft nor brought changes.
  const take = async (whole: WholeSurvey, isSample: boolean, held: Brought) => {
    const next = broughtBy(whole, isSample);
    const question = 'Mẫu sẽ thay nội dung bạn đã nhập. Dùng mẫu?';
    if (
      replacesWritten(value, held, next) &&
      !(await dialogs.ask('CẢNH BÁO', question, ['Dùng mẫu', 'Giữ lại']))
    )
      return;
    // Recorded together with the change below; if the two differed, the next choice of a kind
    // would take back the wrong fields.
    setBrought(next);
    change(next);
    if (isSample)
      void dialogs.tell('CẢNH BÁO', 'Vui lòng kiểm tra lại mẫu trước khi lưu khảo sát', 'warning');
  };
  const choose = ({ id, tenVietTat }: SurveyKind) => {
    // The earlier template's fields go before the new kind is set, so that they don't linger under
    // a kind they weren't meant for.
    change(draft => ({ ...withoutBrought(draft, brought), idTypeSurvey: id }));
    setBrought({});
    if (tenVietTat === SURVEY_MEAL) {
      // The callback keeps the value and brought of the render in which the kind was chosen. The
      // two belong together, so take gets this brought although the state has been emptied above.
      // The loaded survey is given the id of the chosen kind in place of its own.
      const template = getDetailByUserSurvey(stored?.survey.idSurvey, '', SURVEY_MEAL, whole => {
        void take({ ...whole, survey: { ...whole.survey, idTypeSurvey: id } }, false, brought);
      });
      // Other kinds load nothing by themselves: the sheet opens if at least one sample belongs to
      // the kind, otherwise only the kind changes.
      void ask(template);
    } else if (mau.some(({ idLoaiSurvey }) => idLoaiSurvey === id)) setOffered(id);
  };
  const save = async () => {
    // The same check that useForm gets as refuse, run here because the dialogs need its result at
    // once.
    const faults = Object.values(draftRefusals(value));
    const count = stored?.survey.countAnswerUser;
    const question = `Đã có ${count} người trả lời. Lưu sẽ thay tất cả câu hỏi, và những câu trả lời đó không còn.`;
    // Asked only for a draft without faults, as a faulty one isn't going to replace anything yet.
    // A new survey has no count and a stored one may have 0; both go on without the question.
    if (!faults.length && count && !(await dialogs.ask('CẢNH BÁO', question, ['Lưu', 'Huỷ']))) return;
    // Called with faults too, since the refusals shown at the fields come from useForm. The dialog
    // then lists the same faults, one to a line.
    submit();
    if (faults.length) void dialogs.tell('LỖI', faults.map(fault => `- ${fault}`).join('\n'), 'error');
  };
  const remove = async (question: SurveyQuestionItem) => {
    if (!(await dialogs.ask('CẢNH BÁO', `Bạn có chắc muốn xoá câu hỏi: ${question.question}`))) return;
    // Works on the questions held when the dialog is answered, and removes by identity, not by
    // text.
    change(({ questions }) => ({ questions: questions.filter(other => other !== question) }));
  };
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem refusal={refusals.idTypeSurvey}>
          <ChoiceField
            label="Chọn loại khảo sát"
            items={loai.filter(mayAdd)}
            read={types}
            value={loai.find(({ id }) => id === value.idTypeSurvey)}
            chosenId={value.idTypeSurvey}
            idOf={({ id }) => id}
            textOf={kindName}
            onChange={choose}
            placeholder="Bấm chọn phân loại khảo sát"
            repeats
            stacked
          />
        </FormItem>
        <FormItem refusal={refusals.tieuDe}>
          <AppTextInput
            label="Tiêu đề"
            grows
            inputProps={{
              placeholder: 'Tiêu đề khảo sát < 150 ký tự',
              value: value.tieuDe,
              onChangeText: tieuDe => change({ tieuDe }),
            }}
          />
        </FormItem>
        <FormItem refusal={refusals.noiDung}>
          <AppTextInput
            label="Nội dung"
            grows
            inputProps={{
              placeholder: 'Nội dung khảo sát < 1500 ký tự',
              value: value.noiDung,
              onChangeText: noiDung => change({ noiDung }),
            }}
          />
        </FormItem>
        <FormItem refusal={refusals.units}>
          <UnitTreeField
            {...from}
            label="Đơn vị tiếp nhận"
            placeholder="Bấm chọn đơn vị tiếp nhận"
            value={value.units}
            onChange={units => change({ units })}
            mayChooseAll={canAdminSurvey() || canAddSurvey_All()}
            withAll
            storedNames={stored?.survey.txtBoPhanTiepNhan}
          />
        </FormItem>
        <FormItem refusal={refusals.month}>
          <PeriodField
            kind="month"
            label="Thời gian khảo sát"
            placeholder="Chọn tháng - năm chạy khảo sát"
            value={value.month ? dayjs(`${value.month}-01`) : undefined}
            onChange={month => change({ month: month.format('YYYY-MM') })}
            stacked
          />
        </FormItem>
        {(isMeal || value.photos.length > 0) && (
          <FormItem>
            <Text style={commonStyles.label}>Chọn ảnh (nếu có)</Text>
            <PhotoField
              photos={value.photos}
              onChange={changed => change(({ photos }) => ({ photos: changed(photos) }))}
              limit={1}
            />
          </FormItem>
        )}
        <FormItem refusal={refusals.questions}>
          <Text style={AppTexts.heading} role="heading">
            Câu hỏi ({value.questions.length})
          </Text>
        </FormItem>
        {value.questions.map((question, place) => (
          <View key={place} style={[commonStyles.card, styles.question]}>
            <QuestionAnswers question={question} place={place + 1} kinds={kinds} given={[]} marksReasons />
            <View style={styles.signs}>
              <IconButton
                icon="create-outline"
                label={`Sửa câu ${place + 1}`}
                onPress={() => setEdited(question)}
              />
              <RemoveButton label={`Xoá câu ${place + 1}`} onPress={() => void remove(question)} />
            </View>
          </View>
        ))}
      </FormScrollView>
      <ButtonBar
        buttons={[
          { label: 'Thêm câu hỏi', role: 'other', onPress: () => setEdited(questionAfter(value.questions)) },
          { label: 'Lưu khảo sát', disabled: sending, onPress: () => void save() },
        ]}
      />
      <QuestionSheet
        question={edited}
        kinds={kinds}
        onClose={() => setEdited(undefined)}
        onSave={saved => {
          setEdited(undefined);
          // Replaces the question with the same id in its place, or appends it if there is none:
          // with ids 1 and 2, saving 2 swaps the second and saving 3 adds a third.
          change(({ questions }) => ({
            questions: questions.some(({ idQuestion }) => idQuestion === saved.idQuestion)
              ? questions.map(held => (held.idQuestion === saved.idQuestion ? saved : held))
              : [...questions, saved],
          }));
        }}
      />
      <ChoiceSheet
        visible={offered !== undefined}
        title="Chọn câu hỏi mẫu"
        onClose={() => setOffered(undefined)}
        entries={samples.map(({ idSurveyMau, tenMau }) => ({
          icon: 'document-text-outline',
          text: tenMau,
          // Nothing is passed as brought before, because choose emptied it ahead of offering the
          // samples; whatever the draft holds now is treated as the user's.
          onPress: () =>
            void ask(
              getDetailByUserSurvey(idSurveyMau, '', SAMPLE_SURVEY, whole => void take(whole, true, {})),
            ),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { padding: scaleSize(12) },
  signs: { flexDirection: 'row', justifyContent: 'flex-end' },
});
