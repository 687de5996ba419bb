import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useReply } from '@/components/hooks/useReply';
import { EmptySign } from '@/components/lists/EmptySign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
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

  const places = useReply<Places>(
    answer =>
      seesAll
        ? getDSDonViForDetails(({ donvi, phongban }) => answer({ units: donvi, lines: phongban }))
        : getDSToMayForDetails(donviID, lines => answer({ units: [], lines })),
    { reloads: false },
  );
  const units = places.reply?.units ?? [];
  const unit = seesAll
    ? (units.find(({ donViID }) => donViID === chosen) ??
      units.find(({ donViID, maDonVi }) => donViID === donviID || maDonVi === maChiNhanh))
    : { donViID: donviID, maDonVi: maChiNhanh };
  const details = useReply(line === undefined ? undefined : getDSChiTiet(line));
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
        places={(places.reply?.lines ?? []).filter(({ maDonVi }) => unit && maDonVi === unit.maDonVi)}
        chosen={line}
        onChoose={setLine}
      />
      {places.reply && line === undefined ? (
        <EmptySign text="Chọn chuyền để xem mã hàng" />
      ) : (
        <ReplyScroll of={places.reply ? details : { ...places, reply: undefined }}>
          {reply => (
            <View style={styles.page}>
              {sectionsBy(reply, ({ maHang }) => maHang).map(({ key, title, data }) => (
                <View key={key}>
                  <Text style={styles.item} role="heading">
                    {phrase`${itemCode}: ${title}`}
                  </Text>
                  {data.map(({ tenChiTiet }, place) => (
                    <Text key={place} style={styles.part}>
                      {tenChiTiet}
                    </Text>
                  ))}
                </View>
              ))}
            </View>
          )}
        </ReplyScroll>
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(12), paddingHorizontal: AppMetrics.padding, paddingTop: scaleSize(8) },
  item: font(15, 'bold', AppColors.black),
  part: { ...font(15, 'regular', AppColors.black), paddingVertical: scaleSize(8) },
});
