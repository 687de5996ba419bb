import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Tooltip } from '@/components/layers/Tooltip';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';

const LINE = scaleSize(18);

/** A remark on one line; where it is longer, the rest is a tap away. */
export function ShortText({ label, text }: { label: string; text: string }) {
  const [isLong, setLong] = useState(false);
  return (
    <View style={styles.row}>
      <Text
        style={styles.text}
        numberOfLines={isLong ? 1 : 2}
        // Browsers don't report the number of lines, so it is derived from the height.
        onLayout={({ nativeEvent }) => nativeEvent.layout.height > 1.5 * LINE && setLong(true)}
      >
        {text}
      </Text>
      {isLong && (
        <Tooltip lines={[[label, text]]} style={styles.more}>
          <Text style={AppTexts.link}>Xem</Text>
        </Tooltip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  text: { ...AppTexts.aside, flexShrink: 1, lineHeight: LINE },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: AppMetrics.thumb,
    minWidth: AppMetrics.thumb,
  },
});
