import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import { sectionsBy } from '@/utils/sectionsBy';

import { showQCDetailsItemAll } from '../../permissions';
import type { DonViItem, PhongBanItem } from '../../qcLine/types';
import { LineChips, UnitChips } from '../../reports/PlaceChips';
import { getDSChiTiet, getDSDonViForDetails, getDSToMayForDetails } from '../requests';
import { QCDetailsItemSlice } from '../slice';

interface Places {
  units: DonViItem[];
  lines: PhongBanItem[];
}

/** The items of a line, with the parts they are sewn of. */
export default function QCDetailsItem() {
  const { detailsItem, maHang: itemCode } = Strings.screens.quality;
  const { donviID, maChiNhanh } = useUser();
  const seesAll = showQCDetailsItemAll();
  const [chosen, setChosen] = useState<number>();
  const [line, setLine] = useState<number>();

  const places = useFetch<Places>(
    answer =>
      seesAll
        ? getDSDonViForDetails(({ donvi, phongban }) => answer({ units: donvi, lines: phongban }))
        : getDSToMayForDetails(donviID, lines => answer({ units: [], lines })),
    { reloads: false },
  );
  const units = places.data?.units ?? [];
  const unit = seesAll
    ? (units.find(({ donViID }) => donViID === chosen) ??
      units.find(({ donViID, maDonVi }) => donViID === donviID || maDonVi === maChiNhanh))
    : { donViID: donviID, maDonVi: maChiNhanh };
  const details = useFetch(line === undefined ? undefined : getDSChiTiet(line));
  return (
    <FeatureScreen slice={QCDetailsItemSlice} title={detailsItem}>
      <UnitChips
        places={units}
        chosen={unit?.donViID}
        onChoose={donViID => {
          setChosen(donViID);
          setLine(undefined);
        }}
      />
      <LineChips
        places={(places.data?.lines ?? []).filter(({ maDonVi }) => unit && maDonVi === unit.maDonVi)}
        chosen={line}
        onChoose={setLine}
      />
      {places.data && line === undefined ? (
        <EmptyState text="Chọn tổ may để xem mã hàng" />
      ) : (
        <FetchedScroll dataSource={places.data ? details : { ...places, data: undefined }}>
          {reply => (
            <View style={styles.page}>
              {sectionsBy(reply, ({ maHang }) => maHang).map(({ key, title, data }) => (
                <View key={key}>
                  <Text style={styles.item} role="heading">
                    {phrase`${itemCode}: ${title}`}
                  </Text>
                  {data.map(({ tenChiTiet }, index) => (
                    <Text key={index} style={styles.part}>
                      {tenChiTiet}
                    </Text>
                  ))}
                </View>
              ))}
            </View>
          )}
        </FetchedScroll>
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(12), paddingHorizontal: AppMetrics.padding, paddingTop: scaleSize(8) },
  item: font(15, 'bold', AppColors.black),
  part: { ...font(15, 'regular', AppColors.black), paddingVertical: scaleSize(8) },
});
