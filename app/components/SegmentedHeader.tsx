import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors, AppFonts, scaleSize } from '@/theme';

interface Props<Id> {
  listItem: readonly { id: Id; name: string }[];
  value: Id | undefined;
  onSelectedItem: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/** Status tabs under the header of a list. Pressing the chosen one reports it too. */
export const SegmentedHeader = <Id extends string | number>({
  listItem,
  value,
  onSelectedItem,
  style,
}: Props<Id>) => (
  <View style={[styles.row, style]} role="tablist">
    {listItem.map(({ id, name }) => {
      const chosen = id === value;
      return (
        <TouchableOpacity
          key={id}
          style={[styles.tab, chosen && styles.chosen]}
          onPress={() => onSelectedItem(id)}
          role="tab"
          aria-selected={chosen}
          aria-label={name}
        >
          <Text
            style={[styles.name, listItem.length > 5 && styles.small, chosen && styles.chosenName]}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {name}
          </Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    height: scaleSize(40),
    marginBottom: scaleSize(4),
  },
  tab: {
    borderColor: AppColors.secondary2,
    borderWidth: 0.5,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleSize(4),
    paddingVertical: scaleSize(8),
  },
  chosen: { backgroundColor: AppColors.secondary2 },
  name: {
    ...AppFonts.medium600,
    color: AppColors.secondary2,
    fontSize: scaleSize(14),
    textAlign: 'center',
  },
  small: { fontSize: scaleSize(12) },
  chosenName: { color: AppColors.white },
});
