import { useEffect, useEffectEvent, useRef } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { useToday } from '@/components/hooks/useToday';
import { formatDate } from '@/utils/dates';

import { onGetListNguyenNhan_GiaiPhap } from '../qaLeader/actions';
import { getMachines } from '../staffReports/requests';
import {
  getConfigDanChuyen,
  getDetails,
  getDSNhanSu,
  getListErrors,
  getTestingData,
  getTestingError,
} from './requests';
import type { QCLineConfig } from './types';

/** Read once: coming back from the scanner must not keep the inspector waiting. */
const once = { reloads: false };
/** Another inspector may be counting on the same line. */
const counted = { ...once, followsOthers: true };

/** What is known of the chosen line, and of what was found on it. */
export function useLine(config: QCLineConfig | null | undefined) {
  const item = config ? { danChuyenID: config.maHang, phongBanID: config.phongBanID } : undefined;
  const counters = useFetch(item && getTestingData(item, config!.qcType), counted);
  const tally = useFetch(item && getTestingError(item), counted);
  // Reloads the counters if the screen stays open past midnight.
  const day = formatDate(useToday(), 'DD/MM/YYYY');
  const countedOn = useRef(day);
  const countAnew = useEffectEvent(() => [counters, tally].forEach(({ reload }) => reload()));
  useEffect(() => {
    if (countedOn.current !== day) countAnew();
    countedOn.current = day;
  }, [day]);
  const setUp = useFetch(item && getConfigDanChuyen(item), once);
  const positions = useFetch(item && getMachines(item.phongBanID), once);
  const staff = useFetch(item && getDSNhanSu(item), once);
  const parts = useFetch(item && getDetails(item), once);
  const catalogue = useFetch(getListErrors(), once);
  const causes = useLoad(onGetListNguyenNhan_GiaiPhap(), once);
  const all = [counters, tally, setUp, positions, staff, parts, catalogue];
  return {
    counters,
    tally,
    clusters: setUp.data?.dsCum ?? [],
    machines: positions.data?.filter(({ soTheTaiSan }) => soTheTaiSan) ?? [],
    needsStaff: setUp.data?.batBuocNhanSu ?? false,
    staff: staff.data ?? [],
    parts: parts.data ?? [],
    catalogue: catalogue.data ?? [],
    /** Load states of staff, parts, errors and causes. */
    read: { staff, parts, catalogue, causes },
    /** Reloads the catalogue of errors, which may have grown. */
    renewCatalogue: catalogue.reload,
    reload: () => all.forEach(({ reload }) => reload()),
    /** Reloads what failed to load. */
    complete: () => {
      // If machines fail to load, their state is "loaded", but without data.
      for (const { state, data, reload } of all)
        if (state === 'failed' || (state === 'loaded' && !data)) reload();
    },
  };
}

export type Line = ReturnType<typeof useLine>;
