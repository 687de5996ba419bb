import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';

import { GembaCreatorRow } from '../CreatorRow';
import { getListGembaReport } from '../requests';
import { byCreator, isHandled, periodText, progressTabs } from '../rules';
import { texts } from '../texts';
import { unitName, usePlaces } from '../usePlaces';

/** What was found in a branch in a week or year, by who found it. */
export default function GembaWalkBranch() {
  const { donVi, week, year, loaiGemba } = useParams<'GembaWalkBranch'>();
  const [processed, setProcessed] = useState(0);
  const findings = useReply(getListGembaReport(week, year, donVi.donViID, loaiGemba));
  const { lstDonVi } = usePlaces();
  return (
    <FeatureScreen title={`${texts.reportBranch} ${donVi.tenDonVi}`}>
      <Text style={styles.period}>{periodText(week, year)}</Text>
      <SegmentedHeader listItem={progressTabs} value={processed} onSelectedItem={setProcessed} />
      <ReplyScroll of={findings}>
        {found => {
          const groups = byCreator(
            found.filter(
              finding => finding.trangThai !== undefined && Number(isHandled(finding)) === processed,
            ),
          );
          if (!groups.length) return <Text style={styles.empty}>{Strings.common.emptyList}</Text>;
          return groups.map(({ nguoiTao, data }) => (
            <GembaCreatorRow
              key={nguoiTao.maNS_ID}
              creator={nguoiTao}
              findings={data}
              placeOf={({ donViID }) => unitName(lstDonVi, donViID)}
              onPress={({ id }) => navigate('GembaWalkDetail', { id })}
            />
          ));
        }}
      </ReplyScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  period: { ...AppTexts.strong, padding: scaleSize(8), textAlign: 'center' },
  empty: { ...AppTexts.aside, padding: scaleSize(24), textAlign: 'center' },
});
