/*
 * Shows one error of a sewing team, split by the parts of the garments. The route carries both the
 * error's own row and the filters: the row fills the small table on top without waiting, while the
 * filters go into the read for the list below.
 */
import { StyleSheet, Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';

import { queryOf } from '../choice';
import { countColumns } from '../countColumns';
import { getChiTietMaLoi } from '../requests';
import type { ErrorDetail } from '../types';

/**
 * The route's params are themselves the single row, hence the type. The widths add up to 100.
 */
const head: Column<App.Routes['QCLineChiTietMaLoi']>[] = [
  { title: 'TỔ MAY', width: 30, align: 'center', text: ({ tenPhongBan }) => tenPhongBan },
  { title: 'TÊN LỖI', width: 48, align: 'center', text: ({ tenLoi }) => tenLoi },
  { title: 'SỐ LỖI', width: 22, align: 'center', text: ({ soLoi }) => soLoi },
];

/**
 * The part's name also serves as the row's ID below, so a reply should name each part once.
 */
const columns = countColumns<ErrorDetail>('tenChiTiet', ({ tenChiTiet }) => tenChiTiet);

/** On which parts of its garments a sewing team makes an error. */
export default function QCLineChiTietMaLoi() {
  const params = useParams<'QCLineChiTietMaLoi'>();
  // The route calls the kind `loaiKiem`, while `queryOf` expects `type`.
  const { phongBanID, loaiKiem: type, fromDate, toDate, cumKCS, maLoi, tenLoi } = params;
  // `maLoi` is filled into the address; the team and the filters go along as the query.
  const details = useFetch(
    getChiTietMaLoi(maLoi, { phongBanID, ...queryOf({ fromDate, toDate, type, cumKCS }) }),
  );
  return (
    <FeatureScreen title={Strings.screens.quality.titleErrorDetail} about={tenLoi}>
      <DataTable columns={head} rows={[params]} idOf={() => maLoi} textSize={14} />
      <Text style={styles.title} role="heading">
        DANH SÁCH CHI TIẾT LỖI
      </Text>
      <FetchedScroll dataSource={details}>
        {found => (
          <DataTable
            columns={columns}
            rows={found}
            idOf={({ tenChiTiet }) => tenChiTiet}
            textSize={14}
            emptyText={Strings.common.emptyList}
          />
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ title: { ...AppTexts.strong, padding: scaleSize(10) } });
