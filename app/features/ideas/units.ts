import { useFetch } from '@/components/hooks/useFetch';
import { Endpoints } from '@/config/endpoints';
import { Strings } from '@/i18n';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import replaceChiNhanh from '@/utils/shorteners';

import { type DonViItem, PREFIX, units } from './types';

/** Choice that stands for all units. */
export const ALL_UNITS: DonViItem = { maDonVi: '00', tenDonVi: Strings.common.all };

export const getDS_ChiNhanh = requestsOf(PREFIX).readsInPlace('IDEAS_REPORT_GET_DS_CHI_NHANH', () =>
  responseAs(units, request(Endpoints.DONVI_PHONGBAN_NV)),
);

/** All units with short names; loaded only if `needed`. */
export function useUnits(needed: boolean) {
  const { data, ...read } = useFetch(needed ? getDS_ChiNhanh() : undefined, { reloads: false });
  return {
    units: data?.lst_donvi.map(({ maDonVi, tenDonVi }) => ({
      maDonVi,
      tenDonVi: replaceChiNhanh(tenDonVi),
    })),
    read,
  };
}
