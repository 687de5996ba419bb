import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { Reply } from '@/components/hooks/useReply';
import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { AppColors, font, scaleSize } from '@/theme';

import type { LineCounters } from './types';

interface Props {
  counters: Pick<Reply<LineCounters>, 'reply' | 'state'>;
  onReload: () => void;
}

/** The figures of the line, in view whatever the inspector does. */
export function Counters({ counters: { reply, state }, onReload }: Props) {
  const { daKiem, dat, biLoi, daSua, loaiBo } = Strings.screens.quality;
  if (state === 'failed')
    return (
      <TouchableOpacity style={[styles.bar, styles.failed]} onPress={onReload} role="button">
        <Icon name="reload" size={scaleSize(20)} color={AppColors.danger} />
        <Text style={styles.failure}>Chưa tải được số liệu của chuyền. Chạm để tải lại.</Text>
      </TouchableOpacity>
    );
  const figures: [string, keyof LineCounters, string][] = [
    [daKiem, 'tongKiem', AppColors.primary],
    [dat, 'kiemDat', AppColors.deepAccent],
    [biLoi, 'kiemLoi', AppColors.danger],
    [daSua, 'daSua', AppColors.navyBlue],
    [loaiBo, 'huyBo', AppColors.deepGrey],
  ];
  return (
    <View style={styles.bar}>
      {figures.map(([name, field, color]) => (
        <View key={field} style={styles.figure} accessible aria-label={`${name}: ${reply?.[field] ?? 0}`}>
          <Text style={[styles.number, { color }]} numberOfLines={1} adjustsFontSizeToFit>
            {reply?.[field] ?? 0}
          </Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    minHeight: scaleSize(56),
    paddingHorizontal: scaleSize(6),
  },
  figure: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  number: font(22, 'bold'),
  name: font(11, 'regular', AppColors.deepGrey),
  failed: { alignItems: 'center', gap: scaleSize(8), justifyContent: 'center' },
  failure: font(13, 'italic', AppColors.danger),
});
