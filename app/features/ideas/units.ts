import { useReply } from '@/components/hooks/useReply';
import { Endpoints } from '@/config/endpoints';
import { Strings } from '@/i18n';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
import replaceChiNhanh from '@/utils/shorteners';

import { type DonViItem, PREFIX, units } from './types';

/** In place of a unit. */
export const ALL_UNITS: DonViItem = { maDonVi: '00', tenDonVi: Strings.common.all };

export const getDS_ChiNhanh = requestsOf(PREFIX).readsInPlace('IDEAS_REPORT_GET_DS_CHI_NHANH', () =>
  told(units, request(Endpoints.DONVI_PHONGBAN_NV)),
);

/** All units by their short names, for whoever may look beyond his own. */
export function useUnits(needed: boolean) {
  const { reply, ...read } = useReply(needed ? getDS_ChiNhanh() : undefined, { reloads: false });
  return {
    units: reply?.lst_donvi.map(({ maDonVi, tenDonVi }) => ({
      maDonVi,
      tenDonVi: replaceChiNhanh(tenDonVi),
    })),
    read,
  };
}
