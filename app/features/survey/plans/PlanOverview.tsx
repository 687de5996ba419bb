import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { RecordRows } from '@/components/documents/RecordRows';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import type { FetchResult } from '@/components/hooks/useFetch';
import { MenuItem, type MenuItemProps } from '@/components/rows/MenuItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { storedUnits, unitLines } from '@/components/select/units';
import { useIsBlocked } from '@/components/unsaved/stale';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { PlanRequests } from './requests';
import { usePlanUnits } from './usePlanUnits';

interface Props<R extends object> extends Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title'> {
  id: number;
  dataSource: FetchResult<R>;
  /** Returns `undefined` if unknown. */
  isRunning: (reply: R) => boolean | undefined;
  /** The rows of the units that take part. */
  unitsOf: (reply: R) => Parameters<typeof storedUnits>[0];
  /** Title of the survey or grading plan. */
  nameOf: (reply: R) => string;
  /** Names of the units that take part, as returned by the back end. */
  scopeOf: (reply: R) => string;
  rowsOf: (reply: R, scope: string) => ComponentProps<typeof RecordRows>['rows'];
  /** Menu entries that open its questions, report and editor. */
  waysOf: (reply: R) => MenuItemProps[];
  requests: PlanRequests;
  /** What the buttons and dialogs call it, such as "khảo sát". */
  noun: string;
}

/** Overview of a survey or grading plan for its managers: the only place to start, stop, archive or delete it. */
export function PlanOverview<R extends object>({
  slice,
  title,
  id,
  dataSource,
  isRunning: runs,
  unitsOf,
  nameOf,
  scopeOf: namesOf,
  rowsOf,
  waysOf,
  requests,
  noun,
}: Props<R>) {
  const leave = useCloseScreen();
  const isOutdated = useIsBlocked();
  const { startStop, archive, remove } = requests;
  const { units } = usePlanUnits(requests);
  /** The back end's text names whole units: if only some departments take part, these are listed instead. */
  const scopeOf = (reply: R) => {
    const chosen = storedUnits(unitsOf(reply));
    const isPart = units.length > 0 && chosen.some(({ donViCon }) => donViCon.length);
    return (!isPart && namesOf(reply)) || unitLines(chosen, units);
  };
  const ask = async (question: string, action: AppAction) =>
    (await dialogs.ask('CẢNH BÁO', question)) && dispatchAndWait(action);
  const leaveAfter = (done: string) => () => void dialogs.tell('THÔNG BÁO', done, 'success').then(leave);
  const turns = (isRunning: boolean | undefined): MenuItemProps => {
    // If it isn't known whether the plan is running, the label names both actions.
    const verb = isRunning === undefined ? 'Chạy hoặc dừng' : isRunning ? 'Dừng' : 'Bắt đầu chạy';
    return {
      label: `${verb} ${noun}`,
      iconName: isRunning ? 'pause-circle-outline' : 'play-circle-outline',
      iconColor: isRunning ? undefined : AppColors.green,
      onPress: async () => {
        if (await ask(`${verb} ${noun} này?`, startStop({ id, isRunning }))) reloadShown();
      },
    };
  };
  return (
    <FeatureScreen
      slice={slice}
      title={title}
      about={dataSource.data && nameOf(dataSource.data)}
      right={<ButtonAction iconName="refresh" label="Tải lại" onPress={dataSource.reload} />}
    >
      <FetchedScroll dataSource={dataSource}>
        {reply => (
          <>
            <Text style={styles.name} role="heading">
              {nameOf(reply)}
            </Text>
            <RecordRows rows={rowsOf(reply, scopeOf(reply))} />
            <View style={styles.menu}>
              {waysOf(reply).map(way => (
                <MenuItem key={way.label} {...way} />
              ))}
              {[
                turns(runs(reply)),
                {
                  label: `Lưu trữ ${noun}`,
                  iconName: 'archive-outline',
                  onPress: () =>
                    void ask(
                      `Lưu trữ ${noun} này? Nội dung này sẽ không còn hiện trong danh sách.`,
                      archive(id, leaveAfter('Đã lưu trữ')),
                    ),
                },
                {
                  label: `Xóa ${noun}`,
                  iconName: 'trash-outline',
                  iconColor: AppColors.danger,
                  onPress: () =>
                    void ask(
                      `Bạn có chắc muốn xóa ${noun} này? Các câu trả lời cũng mất theo.`,
                      remove(id, leaveAfter('Đã xóa')),
                    ),
                },
              ].map(step => (
                <MenuItem key={step.label} iconRight={false} disabled={isOutdated} {...step} />
              ))}
            </View>
          </>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  name: { ...AppTexts.strong, fontSize: scaleSize(17), padding: scaleSize(14), textAlign: 'center' },
  menu: { marginTop: scaleSize(12), paddingHorizontal: scaleSize(14) },
});
