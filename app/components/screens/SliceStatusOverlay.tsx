import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { dispatch } from '@/store/dispatch';
import type { FeatureSlice, SliceStatus } from '@/store/featureSlice';
import { errorHeard, showsErrorsOf } from '@/store/workers';

import { AlertModal } from '../alerts/AlertModal';
import { LoadingOverlay } from './LoadingOverlay';
import { ShownSlices } from './ShownSlices';

export type SignalledSlice = Pick<FeatureSlice, 'stateName' | 'signals'>;

const nothing: Partial<SliceStatus> = {};

/** Busy flag and error of a slice. */
export function useSliceStatus(slice?: SignalledSlice): SliceStatus {
  const {
    requesting = false,
    errorCode = 0,
    errorMessage = '',
  } = useSelector((state: Record<string, typeof nothing>) => state[slice?.stateName ?? ''] ?? nothing);
  return { requesting, errorCode, errorMessage };
}

interface Props {
  slice?: SignalledSlice;
  busy?: boolean;
  onBlockedTap?: () => void;
}

/**
 * Loading indicator and error of a slice. Stacked screens often share a slice, so only the one in front shows
 * them. An error that is there already when this screen opens or comes back is dropped, as the screen in front
 * has shown it.
 */
export function SliceStatusOverlay({ slice, busy, onBlockedTap }: Props) {
  const focused = useIsFocused();
  const { requesting, errorCode, errorMessage } = useSliceStatus(slice);
  const failed = errorMessage !== '';
  const [front, setFront] = useState({ focused, stale: failed });
  if (front.focused !== focused || (front.stale && !failed)) setFront({ focused, stale: failed });
  const drops = focused && front.stale;
  useEffect(() => {
    if (drops && slice) dispatch(slice.signals.dismiss());
  }, [drops, slice]);
  const shown = use(ShownSlices);
  useEffect(() => void (slice && shown.add(slice)), [slice, shown]);
  useEffect(() => (focused && slice ? showsErrorsOf(slice.signals) : undefined), [focused, slice]);
  return (
    <>
      <LoadingOverlay show={focused && (busy ?? requesting)} onBlockedTap={onBlockedTap} />
      <AlertModal
        visible={focused && failed && !front.stale}
        icon="error"
        showTitle
        title={errorCode}
        message={errorMessage}
        showConfirmButton
        onConfirm={() => {
          if (!slice) return;
          dispatch(slice.signals.dismiss());
          errorHeard(slice.signals, errorMessage);
        }}
      />
    </>
  );
}
