import { StyleSheet, Text, View } from 'react-native';

import { AppMetrics, AppTexts, scaleSize } from '@/theme';

import { IconButton } from '../buttons/IconButton';

interface Props {
  search: string | undefined;
  onEnd?: () => void;
}

/** Shows the active search above a list whose search field is folded. */
export const SearchSign = ({ search, onEnd }: Props) =>
  search ? (
    <View style={styles.sign}>
      <Text style={styles.text} numberOfLines={1}>
        Đang tìm: {search}
      </Text>
      {onEnd && <IconButton icon="close" label="Bỏ tìm" size={20} onPress={onEnd} />}
    </View>
  ) : null;

const styles = StyleSheet.create({
  sign: { alignItems: 'center', flexDirection: 'row', paddingLeft: AppMetrics.padding },
  text: { ...AppTexts.note, flex: 1, paddingVertical: scaleSize(6) },
});
