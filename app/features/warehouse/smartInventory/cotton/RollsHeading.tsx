import { StyleSheet, Text } from 'react-native';

import { InfoRow } from '@/components/rows/InfoRow';
import { AppTexts, scaleSize } from '@/theme';

/** Heading for the rolls of a document; says so if there are none. */
export const RollsHeading = ({ count }: { count: number }) => (
  <>
    <InfoRow
      name="Danh sách cuộn bông"
      description={count ? `${count} cuộn` : undefined}
      style={styles.band}
    />
    {!count && <Text style={styles.none}>Không có cuộn bông nào</Text>}
  </>
);

const styles = StyleSheet.create({
  band: { marginBottom: scaleSize(8) },
  none: { ...AppTexts.note, padding: scaleSize(20), textAlign: 'center' },
});
