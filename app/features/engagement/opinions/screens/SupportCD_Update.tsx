import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { commonStyles } from '@/theme';

import { AnswerInputs } from '../AnswerInputs';
import { canTongHopYKienNguoiLaoDong } from '../permissions';
import { getSupportCongDoanDetail, putSupportCongDoanDetail } from '../requests';
import { SupportCongDoanSlice } from '../slice';
import type { AnswerField } from '../types';

/** One of the texts that the union adds to an opinion. */
export default function SupportCD_Update() {
  const { id_Support, ...texts } = useParams<'SupportCD_Update'>();
  const leave = useLeave();
  const opinion = useReply(getSupportCongDoanDetail(id_Support), { reloads: false });
  const { value, change, sending, submit } = useForm<Partial<Record<AnswerField, string>>>(texts, {
    send: changed =>
      putSupportCongDoanDetail(id_Support, changed, reply => {
        void replyNotice(codeFirst(reply)).then(leave);
      }),
  });
  return (
    <FeatureScreen
      slice={SupportCongDoanSlice}
      title="Cập nhật ý kiến NLĐ"
      about={opinion.reply?.noiDung_PhanAnh}
    >
      <ReplyForm of={opinion} contentContainerStyle={commonStyles.form}>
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
