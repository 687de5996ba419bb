import { StyleSheet, Text } from 'react-native';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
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
  const found = useFetch(getGembaDetail(id), { reloads: false });
  const user = useUser();
  const leave = useCloseScreen();
  return (
    <FeatureScreen title={texts.editTitle} about={found.data?.detail.noiDung}>
      {found.data && isHandled(found.data.detail) ? (
        <Text style={styles.handled}>{texts.userFixedError}</Text>
      ) : found.data ? (
        <FindingForm
          about={id}
          draft={draftOf(found.data)}
          managesHandlers={managesHandlers(found.data.detail, user)}
          send={(draft, _, known) =>
            updateGemba(id, draft, known, () => {
              AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessUpdate });
              leave();
            })
          }
        />
      ) : (
        <LoadingOrRetry dataSource={found} failed="Chưa tải được gemba này" />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  handled: { ...AppTexts.alarm, padding: scaleSize(20), textAlign: 'center' },
});
