import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { useForm } from '@/components/hooks/useForm';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { LoadingOverlay } from '@/components/screens/LoadingOverlay';
import { Strings } from '@/i18n';
import { FormScrollView } from '@/platform/keyboard';
import { AppMetrics, scaleSize } from '@/theme';

interface Props {
  isShow: boolean;
  title: string;
  onExit: () => void;
  form: Pick<ReturnType<typeof useForm>, 'unsaved' | 'reset' | 'submit' | 'sending'>;
  children: ReactNode;
}

/** The page on which an entry of somebody's personnel record is written. */
export const ProfileForm = ({ isShow, title, onExit, form, children }: Props) => (
  <SlideUpModal
    modalVisible={isShow}
    title={title}
    titleRight={Strings.common.buttonSave}
    onExitModal={onExit}
    onSaveModal={() => form.submit()}
    form={form}
    childComponent={
      <>
        <FormScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.fields}>{children}</View>
        </FormScrollView>
        <LoadingOverlay show={form.sending} />
      </>
    }
  />
);

const styles = StyleSheet.create({
  fields: { padding: AppMetrics.padding, paddingBottom: scaleSize(60), rowGap: scaleSize(14) },
});
