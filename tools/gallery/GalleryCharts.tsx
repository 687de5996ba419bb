import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';

import { figures } from './figures';

export default function GalleryCharts() {
  return (
    <FeatureScreen title="Charts">
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(figures).map(([name, figure]) => (
          <View key={name}>
            <Text style={styles.name}>{name}</Text>
            <FigureChart figure={figure} />
          </View>
        ))}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(28), padding: AppMetrics.padding / 2 },
  name: { ...AppTexts.aside, marginBottom: scaleSize(6) },
});
