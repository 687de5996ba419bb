import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { MarkedCalendar } from '@/components/dates/MarkedCalendar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppTexts } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { DayScroll } from '../DayScroll';
import { KitchenPicker } from '../KitchenPicker';
import { MenuCard } from '../MenuCard';
import { getMealRegister, getMealsCreated } from '../requests';
import { portionsOf } from '../rules';
import { texts } from '../texts';
import { useKitchen } from '../useKitchen';

/** What a kitchen has planned, day by day, and how much of it is wanted. */
export default function MealMenu() {
  const kitchen = useKitchen();
  const { id } = kitchen;
  const [shown, show] = useDay();
  const date = shown.format('YYYY-MM-DD');
  const created = useFetch(
    id === undefined ? undefined : getMealsCreated(id, shown.month() + 1, shown.year()),
  );
  const day = useFetch(id === undefined ? undefined : getMealRegister(id, shown.format('DD/MM/YYYY')));
  const marked = useMemo(
    () => new Set(created.data?.map(({ ngay }) => formatDate(ngay, 'YYYY-MM-DD'))),
    [created.data],
  );
  return (
    <FeatureScreen title={texts.menu} about={shown.format('DD/MM/YYYY')}>
      <KitchenPicker kitchen={kitchen} />
      <DayScroll
        kitchen={kitchen}
        dataSource={day}
        month={created}
        above={<MarkedCalendar value={date} onChange={next => show(dayjs(next))} marked={marked} />}
        none="Không có thực đơn nào được tạo"
        nextStep={
          id === undefined
            ? undefined
            : { label: 'Tạo thực đơn', onPress: () => navigate('MealCreate', { date, donViID: id }) }
        }
      >
        {({ meal, menus, report }) => (
          <>
            <RecordRows
              rows={[
                { label: 'Hạn đăng ký', value: formatDate(meal.thoiGianChot, 'DD/MM/YYYY HH:mm') },
                { label: 'Ghi chú', value: meal.ghiChu },
              ]}
            />
            {menus.map(menu => (
              <MenuCard
                key={menu.thucDonID}
                name={menu.tenThucDon}
                note={menu.ghiChu}
                price={menu.donGia}
                dishes={menu.foods.map(({ tenMonAn }) => tenMonAn)}
                picture={menu.hinhAnhThucDon}
                aside={<Text style={styles.count}>SL: {portionsOf(report, menu.thucDonID)}</Text>}
              />
            ))}
          </>
        )}
      </DayScroll>
      {day.data && id !== undefined && (
        <ButtonBar
          buttons={[
            {
              label: 'Cập nhật',
              role: 'other',
              onPress: () => navigate('MealCreate', { date, donViID: id }),
            },
            { label: 'Thống kê', onPress: () => navigate('MealStats', { date, donViID: id }) },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ count: AppTexts.figure });
