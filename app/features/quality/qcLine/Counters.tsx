import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import type { FetchResult } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { LineCounters } from './types';

interface Props {
  counters: Pick<FetchResult<LineCounters>, 'data' | 'state'>;
  onReload: () => void;
}

/** The figures of the line, in view whatever the inspector does. */
export function Counters({ counters: { data, state }, onReload }: Props) {
  const { daKiem, dat, biLoi, daSua, loaiBo } = Strings.screens.quality;
  if (state === 'failed')
    return (
      <TouchableOpacity style={styles.failed} onPress={onReload} role="button">
        <Icon name="reload" size={scaleSize(20)} color={AppColors.danger} />
        <Text style={AppTexts.alarm}>Chưa tải được số liệu của tổ. Bấm để tải lại.</Text>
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
    <FigureStrip
      figures={figures.map(([label, field, color]) => ({
        label,
        value: data?.[field],
        color,
      }))}
    />
  );
}

const styles = StyleSheet.create({
  failed: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    gap: scaleSize(8),
    justifyContent: 'center',
    minHeight: scaleSize(56),
    paddingHorizontal: scaleSize(6),
  },
});
