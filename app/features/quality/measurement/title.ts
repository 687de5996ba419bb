/*
 * Picks a screen title: a general one without a config, otherwise the station's own, and failing
 * that one by `qcType`, where anything but `IN_LINE` counts as end-line.
 */
import { Strings } from '@/i18n';

import { stationTitle } from '../qcLine/config';
import type { QCLineConfig } from '../qcLine/types';
import { IN_LINE } from '../types';

export function titleOf(config: Pick<QCLineConfig, 'qcType' | 'cumKCS'> | undefined): string {
  const { kiemThongSo, titleMeasureInLine, titleMeasureEndLine } = Strings.screens.quality;
  if (!config) return kiemThongSo;
  return stationTitle(config) ?? (config.qcType === IN_LINE ? titleMeasureInLine : titleMeasureEndLine);
}
