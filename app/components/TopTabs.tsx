import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppFonts, scaleSize } from '@/theme';

interface Tab<Key> {
  key: Key;
  label: string;
  /** How much waits there, ready to be read. */
  badge?: string;
}

interface Props<Key> {
  tabs: readonly Tab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
}

/** The bar over a page of several lists; the screen draws the chosen one underneath. */
export const TopTabs = <Key extends string>({ tabs, value, onChange }: Props<Key>) => (
  <View style={styles.bar} role="tablist">
    {tabs.map(({ key, label, badge }) => {
      const chosen = key === value;
      return (
        <TouchableOpacity
          key={key}
          style={[styles.tab, chosen && styles.chosen]}
          onPress={() => onChange(key)}
          role="tab"
          aria-selected={chosen}
          aria-label={badge ? `${label}, ${badge}` : label}
        >
          <Text style={[styles.label, chosen && styles.chosenLabel]} numberOfLines={1}>
            {label}
          </Text>
          {badge && <Text style={styles.badge}>{badge}</Text>}
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: scaleSize(44),
  },
  tab: {
    alignItems: 'center',
    borderBottomColor: AppColors.nothing,
    borderBottomWidth: 3,
    columnGap: scaleSize(3),
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(4),
  },
  chosen: { borderBottomColor: AppColors.secondary2 },
  label: { ...AppFonts.bold, color: AppColors.blackMVA, flexShrink: 1, fontSize: scaleSize(14) },
  chosenLabel: { color: AppColors.secondary2 },
  badge: {
    ...AppFonts.bold,
    backgroundColor: AppColors.danger,
    borderRadius: scaleSize(8),
    color: AppColors.white,
    fontSize: scaleSize(10),
    lineHeight: scaleSize(16),
    minWidth: scaleSize(16),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(4),
    textAlign: 'center',
    top: -scaleSize(8),
  },
});
