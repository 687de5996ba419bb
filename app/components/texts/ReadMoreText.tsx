import { useState } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

const LINES = 8;
const LINE = scaleSize(21);

interface Props {
  longText: string;
  styleView?: StyleProp<ViewStyle>;
  /** Called when the text itself is pressed. */
  onPress?: () => void;
}

/** A text of which only the beginning shows until the user wants to read on. */
export function ReadMoreText({ longText, styleView, onPress }: Props) {
  const [isLong, setLong] = useState(false);
  const [unfolded, setUnfolded] = useState(false);
  const count = (lines: number) => setLong(lines >= LINES);
  /**
   * Browsers don't report the number of lines, but there all lines have the same height. On phones the height
   * depends on the user's font size.
   */
  const countByHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    count(Math.round(nativeEvent.layout.height / LINE));
  return (
    <View style={styleView}>
      <Text
        style={styles.text}
        onPress={onPress}
        suppressHighlighting
        numberOfLines={unfolded ? undefined : LINES}
        onLayout={Platform.OS === 'web' ? countByHeight : undefined}
        onTextLayout={({ nativeEvent }) => count(nativeEvent.lines.length)}
      >
        {longText.trim()}
      </Text>
      {isLong && (
        <TouchableOpacity
          onPress={() => setUnfolded(!unfolded)}
          hitSlop={10}
          style={styles.link}
          role="button"
        >
          <Text style={styles.linkText}>{unfolded ? 'Thu gọn...' : 'Xem thêm...'}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...font(15), lineHeight: LINE },
  link: { alignSelf: 'flex-end', marginTop: scaleSize(7) },
  linkText: font(14, 'italic', AppColors.deepGrey),
});
