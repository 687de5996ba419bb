import type { ReactNode } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type SceneRendererProps, TabView } from 'react-native-tab-view';

import { AppColors, font, scaleSize } from '@/theme';

interface Tab<Key> {
  key: Key;
  label: string;
  /** Number of entries that wait on the page, already formatted. */
  badge?: string;
  /** Picture before the label. `name` then describes both to screen readers. */
  picture?: ReactNode;
  name?: string;
}

interface BarProps<Key> {
  tabs: readonly Tab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
}

const Bar = <Key extends string>({
  tabs,
  value,
  onChange,
  position,
  layout,
}: BarProps<Key> & Pick<SceneRendererProps, 'position' | 'layout'>) => (
  <View style={styles.bar} role="tablist">
    {tabs.map(({ key, label, badge, picture, name = label }) => {
      const chosen = key === value;
      return (
        <TouchableOpacity
          key={key}
          style={styles.tab}
          onPress={() => onChange(key)}
          role="tab"
          aria-selected={chosen}
          aria-label={badge ? `${name}, ${badge}` : name}
        >
          {picture}
          <Text style={[styles.label, chosen && styles.chosenLabel]} numberOfLines={2}>
            {label}
          </Text>
          {badge && <Text style={styles.badge}>{badge}</Text>}
        </TouchableOpacity>
      );
    })}
    <Animated.View
      style={[
        styles.line,
        {
          width: layout.width / tabs.length,
          transform: [{ translateX: Animated.multiply(position, layout.width / tabs.length) }],
        },
      ]}
    />
  </View>
);

/** Several lists on one page, changed by a tap on their names or by a swipe. Each is drawn once it was shown. */
export const TabPages = <Key extends string>({
  renderPage,
  ...bar
}: BarProps<Key> & { renderPage: (key: Key) => ReactNode }) => (
  <TabView
    lazy
    navigationState={{ index: bar.tabs.findIndex(({ key }) => key === bar.value), routes: [...bar.tabs] }}
    onIndexChange={index => bar.onChange(bar.tabs[index].key)}
    renderTabBar={({ position, layout }) => <Bar {...bar} position={position} layout={layout} />}
    renderScene={({ route }) => renderPage(route.key as Key)}
  />
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: scaleSize(44),
  },
  tab: {
    alignItems: 'center',
    columnGap: scaleSize(3),
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(4),
  },
  line: { backgroundColor: AppColors.secondary2, bottom: 0, height: 3, left: 0, position: 'absolute' },
  label: { ...font(14, 'bold', AppColors.blackMVA), flexShrink: 1, textAlign: 'center' },
  chosenLabel: { color: AppColors.secondary2 },
  badge: {
    ...font(10, 'bold', AppColors.white),
    backgroundColor: AppColors.danger,
    borderRadius: scaleSize(8),
    flexShrink: 0,
    lineHeight: scaleSize(16),
    minWidth: scaleSize(16),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(4),
    textAlign: 'center',
    top: -scaleSize(8),
  },
});
