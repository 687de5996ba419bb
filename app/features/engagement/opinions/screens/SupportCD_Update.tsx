import { Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppTexts, commonStyles } from '@/theme';
import { pick } from '@/utils/merge';

import { AnswerInputs } from '../AnswerInputs';
import { canTongHopYKienNguoiLaoDong } from '../permissions';
import { getSupportCongDoanDetail, putSupportCongDoanDetail } from '../requests';
import { SupportCongDoanSlice } from '../slice';
import type { AnswerField, AnswerTexts, WholeOpinion } from '../types';

/** Edits one of the texts that the union adds to an opinion. */
export default function SupportCD_Update() {
  const { id_Support, ...texts } = useParams<'SupportCD_Update'>();
  const leave = useCloseScreen();
  const textsOf = (reply: WholeOpinion): AnswerTexts => pick(reply, Object.keys(texts) as AnswerField[]);
  const { value, change, fillUntouched, sending, submit } = useForm<AnswerTexts>(texts, {
    send: (changed, _, known) =>
      putSupportCongDoanDetail(id_Support, changed, known, reply => {
        void showServerMessage(codeFirst(reply)).then(leave);
      }),
  });
  const opinion = useFetch<WholeOpinion>(
    answer =>
      getSupportCongDoanDetail(id_Support, reply => {
        fillUntouched(textsOf(reply));
        answer(reply);
      }),
    { reloads: false },
  );
  return (
    <FeatureScreen
      slice={SupportCongDoanSlice}
      title="Cập nhật ý kiến NLĐ"
      about={opinion.data?.noiDung_PhanAnh}
    >
      <FetchedForm dataSource={opinion} contentContainerStyle={commonStyles.form}>
        {opinion.data && <Text style={AppTexts.note}>{opinion.data.noiDung_PhanAnh}</Text>}
        <AnswerInputs value={value} change={change} autoFocus />
      </FetchedForm>
      {canTongHopYKienNguoiLaoDong() && (
        <ButtonBar
          buttons={[
            {
              label: Strings.common.buttonUpdate,
              disabled: sending || !opinion.data,
              onPress: () => submit(),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
