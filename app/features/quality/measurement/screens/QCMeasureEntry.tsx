/*
 * Lets an inspector type the sizes of a garment, send them and see the verdict, then go on with
 * the next garment of the same colour and size. `useMeasurement` holds the points and what was
 * typed; this screen adds which note is open and which verdict is showing. Sending leads to the
 * callback given to the hook, which sets `passed`, and the end of the verdict clears it again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useLateReload } from '@/components/hooks/useReloadListener';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { distinctKeys } from '@/components/lists/rowKeys';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { useUser } from '@/store/hooks';
import { AppMetrics } from '@/theme';
import { phrase } from '@/utils/phrase';

import { idsOf } from '../../qcLine/config';
import { MeasureHeader, MeasureRow } from '../MeasureRow';
import { QCMeasureStyles } from '../QCMeasureStyles';
import { QCMeasureSlice } from '../slice';
import { titleOf } from '../title';
import { useMeasurement } from '../useMeasurement';
import { Verdict, verdictText } from '../Verdict';

/** Measures a garment of the line after another. */
export default function QCMeasureEntry() {
  // Without params `config` is undefined: the hook then asks for no points, and the heading, the
  // ids and the send button are left out.
  const { config, itemName, onDone } = useParams<'QCMeasureEntry'>() ?? {};
  const { maNS } = useUser();
  // The `viTri_ID` of the point whose note is unfolded. As there is a single value, opening one
  // note closes another.
  const [open, setOpen] = useState<number>();
  // Has three states: undefined while no verdict is showing, then true or false until `Verdict`
  // calls `onEnd`. Test it against undefined, as false is a verdict too.
  const [passed, setPassed] = useState<boolean>();
  const tellLate = useLateReload();
  const garment = config && phrase`${itemName} · ${config.color} / ${config.size}`;
  // The callback gets the verdict once the garment is stored, not when the button is pressed. By
  // then the hook is about to start an empty garment, so the verdict has to be kept here.
  const { looked, points, sending, send, measure } = useMeasurement(config, isWithin => {
    setPassed(isWithin);
    // If the user has left the screen before the response, a toast shows the verdict: they still need to know
    // it.
    tellLate(() =>
      AppGlobals.showToast({
        type: isWithin ? 'success' : 'error',
        text1: verdictText(isWithin),
        text2: garment,
      }),
    );
  });
  // Calls `onDone` on unmounting, so whichever way the user leaves.
  useEffect(() => onDone, [onDone]);
  // `open` and the typed sizes go by `viTri_ID` as well, so two points with the same id would
  // share both.
  const keyOf = distinctKeys(points, ({ viTri_ID }) => String(viTri_ID));
  // Pulling down reloads while there are no points to show; once they are listed, the gesture is
  // off and the list stays put under the inspector's typing.
  return (
    <FeatureScreen slice={QCMeasureSlice} title={titleOf(config)}>
      {garment && <CriteriaSubject of={garment} />}
      <FormScrollView
        contentContainerStyle={styles.page}
        showsVerticalScrollIndicator={false}
        refreshControl={pullToRefresh(points.length ? undefined : looked.reload)}
      >
        {config && <Text style={QCMeasureStyles.configText}>{idsOf(maNS, config)}</Text>}
        {points.length > 0 ? (
          <>
            <MeasureHeader />
            {points.map((point, index) => (
              <MeasureRow
                key={keyOf(point, index)}
                point={point}
                showNote={point.viTri_ID === open}
                onPress={() => setOpen(point.viTri_ID === open ? undefined : point.viTri_ID)}
                onChangeValue={change => measure(point, change)}
              />
            ))}
          </>
        ) : (
          <DataPlaceholder dataSource={looked} />
        )}
      </FormScrollView>
      {points.length > 0 && (
        <ButtonBar
          buttons={[
            {
              label: Strings.screens.quality.measure.send,
              // Otherwise a second tap would send the next garment, which nobody has measured yet.
              disabled: sending || passed !== undefined,
              onPress: send,
            },
          ]}
        />
      )}
      {passed !== undefined && <Verdict passed={passed} onEnd={() => setPassed(undefined)} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: AppMetrics.padding / 2 },
});
