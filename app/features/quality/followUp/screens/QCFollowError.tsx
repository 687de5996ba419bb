import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { AppColors, AppTexts } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { UnitAndLineChips } from '../../reports/PlaceChips';
import { useProductionUnits } from '../../reports/useProductionUnits';
import { DAY } from '../../types';
import { ErrorRow } from '../ErrorRow';
import { isShown, type Shown } from '../errors';
import { getDonViData, getPhongBanData } from '../requests';
import { QCFollowErrorSlice } from '../slice';
import type { ErrorHistoryItem } from '../types';

const renderError = ({ item }: { item: ErrorHistoryItem }) => <ErrorRow data={item} />;
const keyOf = (_: ErrorHistoryItem, index: number) => String(index);
const noGap = () => null;

/** What was found on the lines on a day, and whether it is repaired. */
export default function QCFollowError() {
  const { theoDoiLoi, chuaSua, daSua } = Strings.screens.quality;
  const [day, setDay] = useDay();
  const places = useProductionUnits();
  const { unit } = places;
  const [line, setLine] = useState<number>();
  const [shown, setShown] = useState<Shown>('all');

  const date = day.format(DAY);
  const history = useFetch(
    line === undefined ? unit && getDonViData(unit.donViID, date) : getPhongBanData(line, date),
  );
  const errors = history.data ?? [];
  const place = unit?.phongBan.find(({ phongBanID }) => phongBanID === line)?.tenBoPhan ?? unit?.tenTat;
  const tab = (id: Shown, name: string) => ({
    id,
    name: `${name} ${errors.filter(error => isShown(error, id)).length || ''}`.trim(),
  });
  return (
    <FeatureScreen slice={QCFollowErrorSlice} title={theoDoiLoi}>
      <PeriodField required kind="day" label="Ngày" value={day} onChange={setDay} max="today" />
      <UnitAndLineChips places={places} line={line} onLine={setLine} />
      <SegmentedHeader
        listItem={[tab('all', Strings.common.all), tab('open', chuaSua), tab('fixed', daSua)]}
        value={shown}
        onSelectedItem={setShown}
      />
      <ErrorRow />
      <AppSectionList
        data={sectionsBy(
          errors.filter(error => isShown(error, shown)),
          ({ tenBoPhan }) => tenBoPhan ?? place,
        )}
        renderItem={renderError}
        keyExtractor={keyOf}
        renderItemSeparator={noGap}
        headerStyle={styles.line}
        titleSectionStyle={AppTexts.strong}
        dataSource={unit ? history : places}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ line: { backgroundColor: AppColors.white, marginBottom: 0 } });
