import { type ReactNode, use, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchAction, type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { useUser } from '@/store/hooks';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { loadAudit3SBranchAndFoods } from './requests';
import { type Food, type Meal, meals, type Sheet } from './types';

/** What `FoodForm` fills in. */
export interface Opened<F> {
  meal: Meal;
  reply: object;
  initial: Sheet<F>;
  readNow: () => Promise<Sheet<F> | undefined>;
  foods: Food[];
  /** What is entered belongs to the meal. */
  about: readonly (string | number)[];
}

interface Props<R, F> {
  title: string;
  read: (meal: Meal) => FetchAction<R>;
  sheetOf: (reply: R) => Sheet<F>;
  children: (opened: Opened<F>) => ReactNode;
}

interface Choice {
  donViID: number | undefined;
  /** Today, until a meal is chosen: that one stays open over midnight. */
  day?: Day;
  caAn?: number;
}

/** What was stored for a unit, day and meal, or a new beginning. */
export function MealScreen<R extends object, F>({ title, read, sheetOf, children }: Props<R, F>) {
  const { donviID } = useUser();
  const start = useFetch(loadAudit3SBranchAndFoods(), { reloads: false });
  const { units = [], foods = [] } = start.data ?? {};
  useMinuteTick();
  const [choice, setChoice] = useState<Choice>({ donViID: donviID });
  // What was entered is for the meal chosen before.
  const holder = use(UnsavedTrackerContext);
  const choose = (next: Partial<typeof choice>) =>
    confirmDiscard(holder?.holds() ?? false, () => setChoice({ ...choice, ...next }));

  const { donViID, day = dayjs().startOf('day'), caAn } = choice;
  const isKnown = units.some(unit => unit.donViID === donViID);
  const meal =
    isKnown && donViID !== undefined && caAn !== undefined
      ? { donViID, ngay: day.format('DD/MM/YYYY'), caAn }
      : undefined;
  // What is being entered is never read anew under the user's hands.
  const of = useFetch(meal && read(meal), { reloads: false });
  const ask = useFetchOnDemand();
  return (
    <FeatureScreen title={title} about={meal?.ngay}>
      <View style={styles.choices}>
        <View style={styles.row}>
          <ChoiceField
            required
            label="Đơn vị"
            items={units}
            read={start}
            chosenId={isKnown ? donViID : undefined}
            idOf={unit => unit.donViID}
            textOf={({ tenTat }) => tenTat}
            onChange={unit => choose({ donViID: unit.donViID })}
            stacked
            style={styles.half}
          />
          <PeriodField
            required
            kind="day"
            label="Ngày"
            value={day}
            onChange={next => choose({ day: next })}
            stacked
            style={styles.half}
          />
        </View>
        <ChoiceChips
          label="Ca ăn"
          inLine
          entries={meals}
          isChosen={id => id === caAn}
          onPress={id => id !== caAn && choose({ day, caAn: id })}
        />
      </View>
      <Content dataSource={of} isChosen={meal !== undefined}>
        {meal &&
          of.data &&
          children({
            meal,
            reply: of.data,
            initial: sheetOf(of.data),
            readNow: async () => {
              const newest = await ask(read(meal));
              return newest && sheetOf(newest);
            },
            foods,
            about: [meal.donViID, meal.ngay, meal.caAn],
          })}
      </Content>
    </FeatureScreen>
  );
}

/** Another meal is another form. */
const Content = ({
  dataSource,
  isChosen,
  children,
}: {
  dataSource: Omit<FetchResult<unknown>, 'change'>;
  isChosen: boolean;
  children: ReactNode;
}) =>
  dataSource.data ? (
    <View key={dataSource.requestKey} style={commonStyles.flex}>
      {children}
    </View>
  ) : (
    <View style={styles.sign}>
      {isChosen ? (
        <LoadingOrRetry dataSource={dataSource} />
      ) : (
        <Text style={AppTexts.note}>Chọn đơn vị, ngày và ca ăn</Text>
      )}
    </View>
  );

const styles = StyleSheet.create({
  choices: { padding: scaleSize(5), rowGap: scaleSize(4) },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  sign: { alignItems: 'center', padding: scaleSize(20) },
});
