import { Strings } from '@/i18n';

import { IN_LINE } from '../types';
import type { CumKCS, LineCluster, LineStaff, QCLineConfig } from './types';

const AFTER_IRONING = 7;
const AFTER_WASHING = 19;

/** Title for stations that have one of their own. */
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

/** Stations that have a name and an ID. */
export const namedStations = (stations: readonly CumKCS[] = []) =>
  stations.flatMap(({ id, cumID, tenCum }) => {
    const known = id ?? cumID;
    return known && tenCum ? [{ id: known, name: tenCum }] : [];
  });

/** Key of the drafts: input belongs only to garments that match in all of these. */
export const garmentsOf = ({ phongBanID, maHang, color, size, qcType, cumKCS }: QCLineConfig) => [
  phongBanID,
  maHang,
  color,
  size,
  qcType,
  cumKCS,
];

/** IDs that an inspector can read out to support by telephone. */
export const idsOf = (maNS: string | undefined, { donViID, phongBanID, maHang }: QCLineConfig) =>
  `MaNS: ${maNS}, DV: ${donViID}, PB: ${phongBanID}, MH: ${maHang}`;

/** Workers by cluster. Those without a cluster of their own are listed in every one. */
export const staffByCluster = (clusters: readonly LineCluster[], staff: readonly LineStaff[]) =>
  clusters.flatMap(({ cumID, tenCum }) =>
    staff
      .filter(person => person.cumID === cumID || !person.cumID)
      .map(person => ({ ...person, cumID, tenCum })),
  );
