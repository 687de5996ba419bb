import { useRead } from '@/components/hooks/useRead';
import { type Reply, useReply } from '@/components/hooks/useReply';
import type { AppAction } from '@/store/createReducer';
import { asList } from '@/utils/common';

import { onGetListNguyenNhan_GiaiPhap } from '../qa_leader/actions';
import {
  getConfigDanChuyen,
  getDetails,
  getDSNhanSu,
  getListErrors,
  getTestingData,
  getTestingError,
} from './actions';
import { readCounters } from './results';
import type * as T from './types';

/** Read once: coming back from the scanner must not keep the inspector waiting. */
const once = { reloads: false };

/** What is known of the chosen line, and of what was found on it. */
export function useLine(config: T.QCLineConfig | null | undefined) {
  const useOfItem = <R>(ask: (item: T.SewnItem, answer: (reply: R) => void) => AppAction): Reply<R> =>
    useReply<R>(
      answer =>
        config ? ask({ danChuyenID: config.maHang, phongBanID: config.phongBanID }, answer) : undefined,
      once,
    );
  const counters = useOfItem<T.LineCounters>((item, answer) =>
    getTestingData(item, config!.qcType, reply => answer(readCounters(reply))),
  );
  const tally = useOfItem<T.TallyEntry[]>((item, answer) =>
    getTestingError(item, entries => answer([...asList(entries)])),
  );
  const setUp = useOfItem<T.LineSetUp>(getConfigDanChuyen);
  const staff = useOfItem<T.LineStaff[]>(getDSNhanSu);
  const parts = useOfItem<T.ChiTietItem[]>(getDetails);
  const catalogue = useReply<T.CatalogueError[]>(getListErrors, once);
  const causes = useRead(onGetListNguyenNhan_GiaiPhap(), once);
  const all = [counters, tally, setUp, staff, parts, catalogue];
  return {
    counters,
    tally,
    clusters: asList(setUp.reply?.dsCum),
    machines: asList(setUp.reply?.dsTaiSan),
    needsStaff: setUp.reply?.batBuocNhanSu ?? false,
    staff: asList(staff.reply),
    parts: asList(parts.reply),
    catalogue: asList(catalogue.reply),
    /** How the last three are read, and the causes of errors. */
    read: { staff, parts, catalogue, causes },
    /** It may have grown since the last line. */
    renewCatalogue: catalogue.reload,
    reload: () => all.forEach(({ reload }) => reload()),
    /** Reads again what didn't load. */
    complete: () => all.forEach(({ state, reload }) => state === 'failed' && reload()),
  };
}

export type Line = ReturnType<typeof useLine>;
