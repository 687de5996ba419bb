import type { PropsWithChildren } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AlertModal } from '@/components/alerts/AlertModal';
import { AppButton } from '@/components/buttons/AppButton';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { SignalledSlice } from '@/components/screens/SliceStatusOverlay';
import { Strings } from '@/i18n';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles, scaleSize } from '@/theme';

interface Props extends PropsWithChildren {
  slice: SignalledSlice;
  title: string;
  buttonLabel?: string;
  onSubmit: () => void;
  /** Message after the change was saved. Confirming it closes the screen, unless `onSuccessRead` is set. */
  success?: string | false;
  /** Called instead of closing the screen, if there is more to do. */
  onSuccessRead?: () => void;
}

/** A form that changes one thing of the user's account. */
export function ChangeScreen({
  slice,
  title,
  buttonLabel = Strings.common.buttonUpdate,
  onSubmit,
  success,
  onSuccessRead,
  children,
}: Props) {
  const leave = useCloseScreen();
  const submit = () => {
    Keyboard.dismiss();
    onSubmit();
  };
  return (
    <FeatureScreen slice={slice} title={title}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        {children}
        <AppButton label={buttonLabel} role="do" onPress={submit} style={styles.button} />
      </FormScrollView>
      <AlertModal
        visible={Boolean(success)}
        icon="success"
        message={success || ''}
        showConfirmButton
        onConfirm={onSuccessRead ?? leave}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: scaleSize(8) },
});
