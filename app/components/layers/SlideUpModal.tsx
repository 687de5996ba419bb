import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { AppHeader } from '../screens/AppHeader';
import { ScreenContainer } from '../screens/ScreenContainer';
import { UnconfirmedBanner } from '../unsaved/UnconfirmedBanner';
import { useConfirmClose } from '../unsaved/unsavedTracker';
import { ModalLayer } from './ModalLayer';

interface Props extends Pick<ComponentProps<typeof ModalLayer>, 'form'> {
  modalVisible: boolean;
  title?: string;
  /** Label of the save button, shown in capitals; without it there is no such button. */
  titleRight?: string;
  onExitModal: () => void;
  onSaveModal?: () => void;
  /** In place of the header. */
  renderHeaderComponent?: () => ReactNode;
  childComponent: ReactNode;
  bgColor?: string;
}

/** A form that covers the whole screen until it is left by its header or the back key. */
export function SlideUpModal({
  modalVisible,
  title,
  titleRight,
  onExitModal,
  onSaveModal,
  form,
  renderHeaderComponent,
  childComponent,
  bgColor,
}: Props) {
  return (
    <ModalLayer visible={modalVisible} onBack={onExitModal} form={form} label={title}>
      <ScreenContainer backgroundColor={bgColor}>
        {renderHeaderComponent ? (
          renderHeaderComponent()
        ) : (
          <AppHeader
            title={title}
            colorSet="secondary"
            navLeft={<BackButton onPress={onExitModal} />}
            navRight={
              titleRight && (
                <TouchableOpacity
                  style={styles.side}
                  onPress={onSaveModal}
                  role="button"
                  aria-label={titleRight}
                >
                  <Text style={styles.right}>{titleRight.toUpperCase()}</Text>
                </TouchableOpacity>
              )
            }
          />
        )}
        <UnconfirmedBanner form={form} />
        <View style={styles.content}>{childComponent}</View>
      </ScreenContainer>
    </ModalLayer>
  );
}

function BackButton({ onPress }: { onPress: () => void }) {
  const askFirst = useConfirmClose();
  return (
    <TouchableOpacity
      style={styles.side}
      onPress={() => askFirst(onPress)}
      role="button"
      aria-label="Quay lại"
    >
      <Icon name="arrow-back" size={26} color={AppColors.secondary2} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  side: { height: 40, justifyContent: 'center', minWidth: scaleSize(35) },
  right: { ...font(16, 'bold', AppColors.secondary2), textAlign: 'right' },
  content: { flex: 1 },
});
