import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { AppGlobals, type LoadingOptions } from '@/notices/AppGlobals';

import { LoadingOverlay } from '../screens/LoadingOverlay';

/** The root's loading sign. It keeps no count: one call that hides it hides it for all. */
export function GlobalLoading() {
  const [{ show, options }, setState] = useState({ show: false, options: {} as LoadingOptions });
  useEffect(() => {
    AppGlobals.Loading = {
      set: (next, nextOptions) => {
        if (next && nextOptions.useModal) Keyboard.dismiss();
        setState({ show: next, options: next ? nextOptions : {} });
      },
    };
    return () => {
      AppGlobals.Loading = null;
    };
  }, []);
  const sign = (
    <LoadingOverlay
      show={show}
      modal={options.useModal}
      noOverlay={options.isNoOverlay}
      spinner={options.useSpinner}
      inPlace
    />
  );
  if (!show || options.useModal) return sign;
  return <View style={[StyleSheet.absoluteFill, { zIndex: 1000 }]}>{sign}</View>;
}
