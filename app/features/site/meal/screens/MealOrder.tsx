import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { MarkedCalendar } from '@/components/dates/MarkedCalendar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FoldPanel } from '@/components/rows/FoldPanel';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs, { type Day, formatDate, parseDate, sameDay } from '@/utils/dates';

import { DayScroll } from '../DayScroll';
import { OptionRow } from '../OptionRow';
import { getEmployees, getHistoryRegister, getMenuOfDay, registerMeal } from '../requests';
import { choiceOf, choosingOf, heldChoice, isOver, isSameChoice, priceText, withChoice } from '../rules';
import { texts } from '../texts';
import type { MealDayDetail, ThucDonItem } from '../types';
import { useKitchen } from '../useKitchen';

const isoDay = (ngay: string) => formatDate(parseDate(ngay, 'DD/MM/YYYY'), 'YYYY-MM-DD');

/** Everybody chooses what to eat, a day at a time, until the kitchen begins to cook. */
export default function MealOrder() {
  const { laToTruong, laLanhDao } = useUser();
  const kitchen = useKitchen();
  const [shown, show] = useDay();
  const ngay = shown.format('DD/MM/YYYY');
  const day = useFetch(kitchen.id === undefined ? undefined : getMenuOfDay(kitchen.id, ngay));
  const monthOf = (some: Day | undefined) =>
    some && kitchen.id !== undefined
      ? getHistoryRegister(kitchen.id, some.month() + 1, some.year())
      : undefined;
  const history = useFetch(monthOf(shown));
  // The week shown may be part of two months.
  const ends = [shown.startOf('isoWeek'), shown.endOf('isoWeek')];
  const { data: beside } = useFetch(monthOf(ends.find(end => !end.isSame(shown, 'month'))));
  const entries = history.data;
  const answered = useMemo(
    () => new Set([entries, beside].flatMap(held => (held ?? []).map(entry => isoDay(entry.ngay)))),
    [entries, beside],
  );
  const ask = useLoadOnDemand();
  useMinuteTick();

  const choose = async (of: MealDayDetail, menu: ThucDonItem | undefined) => {
    const choice = choiceOf(menu);
    const held = heldChoice(of, entries ?? [], ngay);
    if (held && isSameChoice(held, choice)) return;
    if (isOver(of)) return void dialogs.tell('MEAL_00', texts.overTime, 'error');
    const isStored = await dispatchAndWait(
      registerMeal(of.meal.donViID, ngay, choice, undefined, ({ data }) => {
        day.change(now => now && { ...now, meal: { ...now.meal, ...choice } });
        history.change(now => withChoice(now, ngay, menu, data));
        void dialogs.tell('', texts.registerSuccess, 'success');
      }),
    );
    if (isStored) return;
    // The choice may have been saved although the request failed.
    day.reload();
    history.reload();
  };
  const showEmployees = ({ menus }: MealDayDetail) =>
    void ask(
      getEmployees(employees =>
        navigate('MealOrderEmployees', { menus, employees: choosingOf(menus, employees) }),
      ),
    );

  const { data: reply } = day;
  return (
    <FeatureScreen
      title={texts.order}
      about={ngay}
      right={
        reply && (
          <ButtonAction
            iconName="bar-chart"
            label="Đăng ký của phòng ban"
            onPress={() => showEmployees(reply)}
          />
        )
      }
    >
      <MarkedCalendar
        value={shown.format('YYYY-MM-DD')}
        onChange={date => show(dayjs(date))}
        marked={answered}
        dots
        folded
      />
      <DayScroll kitchen={kitchen} dataSource={day} month={history} none={texts.mealNotFound}>
        {of => {
          // The kitchen may have taken back what it had planned.
          if (!of.menus.length) return <EmptyState text={texts.mealNotFound} />;
          const held = heldChoice(of, entries ?? [], ngay);
          const over = isOver(of);
          const isToday = sameDay(shown, dayjs());
          return (
            <>
              <View>
                <Text style={AppTexts.title} role="heading">
                  {shown.format('DD/MM, dddd')}
                </Text>
                <Text style={over ? AppTexts.alarm : AppTexts.body}>
                  {over ? 'Đã hết hạn đăng ký lúc ' : 'Đăng ký trước '}
                  {formatDate(of.meal.thoiGianChot, 'HH:mm DD/MM')}
                </Text>
                {over && isToday && (
                  <AppButton
                    label="Chọn bữa ăn ngày mai"
                    role="do"
                    onPress={() => show(shown.add(1, 'day'))}
                    style={styles.next}
                  />
                )}
                {of.meal.ghiChu !== '' && <Text style={styles.note}>{of.meal.ghiChu}</Text>}
              </View>
              <View role="radiogroup" aria-label={texts.order} style={styles.options}>
                {[...of.menus, undefined].map(menu => (
                  <OptionRow
                    key={menu?.thucDonID ?? 'none'}
                    menu={menu}
                    selected={held !== undefined && isSameChoice(held, choiceOf(menu))}
                    onPress={() => void choose(of, menu)}
                  />
                ))}
              </View>
              {entries !== undefined && entries.length > 0 && (
                <FoldPanel title={`Đã đăng ký trong tháng ${shown.month() + 1}`} color={AppColors.deepAccent}>
                  <RecordRows
                    rows={entries.map(entry => ({
                      label: entry.ngay,
                      value: entry.dangKy
                        ? [entry.tenThucDon, priceText(entry.donGiaThucDon)].filter(Boolean).join(' · ')
                        : 'Không ăn',
                    }))}
                  />
                </FoldPanel>
              )}
            </>
          );
        }}
      </DayScroll>
      {(laToTruong || laLanhDao) && reply && !isOver(reply) && (
        <ButtonBar
          buttons={[
            {
              label: 'Đăng ký hộ',
              role: 'other',
              onPress: () => navigate('MealOrderOthers', { donViID: reply.meal.donViID, ngay }),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  note: { ...AppTexts.note, marginTop: scaleSize(4) },
  next: { marginTop: scaleSize(10) },
  options: { gap: scaleSize(10) },
});
