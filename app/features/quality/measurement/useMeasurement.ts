/*
 * Keeps what was typed for one garment and sends it. The form stores just the edits, and
 * `pointsWith` lays them over the points from the back end whenever a full list is needed.
 * `measure` adds an edit; `send` validates, submits, reports the verdict and starts an empty
 * garment.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { randomID } from '@/utils/ids';

import type { QCLineConfig } from '../qcLine/types';
import { getListViTriDo, submitMeasurement } from './requests';
import { QCMeasureSlice } from './slice';
import { isOutOfTolerance, measuredSize } from './tolerance';
import type { Measured, MeasurePoint, PointOfMeasure } from './types';

/**
 * The random id tells one garment from the next, as their points are the same.
 */
const newGarment = () => ({
  garment: randomID(),
  /** By `viTri_ID`. */
  edits: {} as Record<string, Measured>,
});

/** The points of the garment being measured. Each starts at the size it should have, and is sent if it was touched. */
export function useMeasurement(config: QCLineConfig | undefined, onJudged: (passed: boolean) => void) {
  const looked = useFetch(config && getListViTriDo(config.phongBanID, config.maHang, config.size), {
    reloads: false,
  });
  // With 50 wanted, an untouched point reads 50 and isn't `edited`; after typing '51' it reads
  // '51' and is.
  const pointsWith = (edits: Record<string, Measured>): MeasurePoint[] =>
    (looked.data ?? []).map(point => ({
      ...point,
      ...(edits[point.viTri_ID] ?? { kichCoThucTe: point.kichCo }),
      edited: point.viTri_ID in edits,
    }));

  const form = useForm(newGarment, {
    about: config && [
      config.phongBanID,
      config.maHang,
      config.color,
      config.size,
      config.qcType,
      config.cumKCS,
    ],
    matters: ({ edits }) => Object.keys(edits).length > 0,
    // Covers untouched points too: one with no wanted size blocks sending until a size is typed.
    validate: ({ edits }) =>
      pointsWith(edits).some(point => measuredSize(point) === undefined)
        ? Strings.screens.quality.measure.haveValueError
        : undefined,
    tell: refusal => dispatch(QCMeasureSlice.actions.showMeasurementError('QC_00', refusal)),
    send: ({ edits }) => {
      if (!config) return;
      const { phongBanID, maHang, size, color, qcType, cumKCS } = config;
      // Taken once, so the verdict is about the sizes that were sent.
      const points = pointsWith(edits);
      const stored = () => {
        // Judges the whole list, although only edited points are sent.
        onJudged(!points.some(isOutOfTolerance));
        form.setSaved(newGarment());
      };
      return submitMeasurement(
        ...([phongBanID, maHang, size, color, qcType, cumKCS] as const),
        points.filter(({ edited }) => edited),
        stored,
      );
    },
  });

  const { garment, edits } = form.value;
  return {
    looked,
    points: pointsWith(edits),
    sending: form.sending,
    send: () => form.submit(),
    measure: ({ viTri_ID, kichCo }: PointOfMeasure, change: (held: Measured) => Partial<Measured>) =>
      form.change(held => {
        // Ignores a photo of the previous garment that was processed only now.
        if (held.garment !== garment) return {};
        // Starting from what is held lets a new size keep the photo, and the reverse.
        const now = held.edits[viTri_ID] ?? { kichCoThucTe: kichCo };
        return { edits: { ...held.edits, [viTri_ID]: { ...now, ...change(now) } } };
      }),
  };
}
