import { Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppTexts, commonStyles } from '@/theme';
import { pick } from '@/utils/merge';

import { AnswerInputs } from '../AnswerInputs';
import { canTongHopYKienNguoiLaoDong } from '../permissions';
import { getSupportCongDoanDetail, putSupportCongDoanDetail } from '../requests';
import { SupportCongDoanSlice } from '../slice';
import type { AnswerField, AnswerTexts, WholeOpinion } from '../types';

/** One of the texts that the union adds to an opinion. */
export default function SupportCD_Update() {
  const { id_Support, ...texts } = useParams<'SupportCD_Update'>();
  const leave = useLeave();
  const textsOf = (reply: WholeOpinion): AnswerTexts => pick(reply, Object.keys(texts) as AnswerField[]);
  const { value, change, fill, sending, submit } = useForm<AnswerTexts>(texts, {
    send: (changed, _, known) =>
      putSupportCongDoanDetail(id_Support, changed, known, reply => {
        void replyNotice(codeFirst(reply)).then(leave);
      }),
  });
  const opinion = useReply<WholeOpinion>(
    answer =>
      getSupportCongDoanDetail(id_Support, reply => {
        fill(textsOf(reply));
        answer(reply);
      }),
    { reloads: false },
  );
  return (
    <FeatureScreen
      slice={SupportCongDoanSlice}
      title="Cập nhật ý kiến NLĐ"
      about={opinion.reply?.noiDung_PhanAnh}
    >
      <ReplyForm of={opinion} contentContainerStyle={commonStyles.form}>
        {opinion.reply && <Text style={AppTexts.note}>{opinion.reply.noiDung_PhanAnh}</Text>}
        <AnswerInputs value={value} change={change} autoFocus />
      </ReplyForm>
      {canTongHopYKienNguoiLaoDong() && (
        <ButtonBar
          buttons={[
            {
              label: Strings.common.buttonUpdate,
              disabled: sending || !opinion.reply,
              onPress: () => submit(),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
