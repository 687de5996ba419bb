import { StyleSheet, Text } from 'react-native';

import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { ReadSign } from '@/components/lists/ReadSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';

import { draftOf } from '../draft';
import { FindingForm } from '../FindingForm';
import { managesHandlers } from '../permissions';
import { getGembaDetail, updateGemba } from '../requests';
import { isHandled } from '../rules';
import { texts } from '../texts';

/** Changes a finding that isn't handled yet. */
export default function GembaWalkEdit() {
  const { id } = useParams<'GembaWalkEdit'>();
  const found = useReply(getGembaDetail(id), { reloads: false });
  const user = useUser();
  const leave = useLeave();
  return (
    <FeatureScreen title={texts.editTitle} about={found.reply?.detail.noiDung}>
      {found.reply && isHandled(found.reply.detail) ? (
        <Text style={styles.handled}>{texts.userFixedError}</Text>
      ) : found.reply ? (
        <FindingForm
          about={id}
          draft={draftOf(found.reply)}
          managesHandlers={managesHandlers(found.reply.detail, user)}
          send={(draft, _, known) =>
            updateGemba(id, draft, known, () => {
              AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessUpdate });
              leave();
            })
          }
        />
      ) : (
        <ReadSign of={found} failed="Chưa tải được gemba này" />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  handled: { ...AppTexts.alarm, padding: scaleSize(20), textAlign: 'center' },
});
