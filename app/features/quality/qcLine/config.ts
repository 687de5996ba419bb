import { Strings } from '@/i18n';

import { IN_LINE } from '../types';
import type { CumKCS, LineCluster, LineStaff, QCLineConfig } from './types';

const AFTER_IRONING = 7;
const AFTER_WASHING = 19;

/** Of a station that has a name of its own. */
export function stationTitle({ cumKCS }: Pick<QCLineConfig, 'cumKCS'>): string | undefined {
  const { titleSauLa, titleSauGiat } = Strings.screens.quality;
  if (cumKCS === AFTER_IRONING) return titleSauLa;
  return cumKCS === AFTER_WASHING ? titleSauGiat : undefined;
}

export function titleOf(config: Pick<QCLineConfig, 'qcType' | 'cumKCS'> | null | undefined): string {
  const { title, titleInLine, titleEndLine } = Strings.screens.quality;
  if (!config) return title;
  return stationTitle(config) ?? (config.qcType === IN_LINE ? titleInLine : titleEndLine);
}

/** Those that can be chosen. */
export const namedStations = (stations: readonly CumKCS[] = []) =>
  stations.flatMap(({ id, cumID, tenCum }) => {
    const known = id ?? cumID;
    return known && tenCum ? [{ id: known, name: tenCum }] : [];
  });

/** Whose garments are inspected: what is entered belongs to these alone. */
export const garmentsOf = ({ phongBanID, maHang, color, size, qcType, cumKCS }: QCLineConfig) => [
  phongBanID,
  maHang,
  color,
  size,
  qcType,
  cumKCS,
];

/** For whoever helps an inspector over the telephone. */
export const idsOf = (maNS: string | undefined, { donViID, phongBanID, maHang }: QCLineConfig) =>
  `MaNS: ${maNS}, DV: ${donViID}, PB: ${phongBanID}, MH: ${maHang}`;

/** The people of each cluster. Who belongs to none in particular is in every one, and is picked as one of it. */
export const staffByCluster = (clusters: readonly LineCluster[], staff: readonly LineStaff[]) =>
  clusters.flatMap(({ cumID, tenCum }) =>
    staff
      .filter(person => person.cumID === cumID || !person.cumID)
      .map(person => ({ ...person, cumID, tenCum })),
  );
