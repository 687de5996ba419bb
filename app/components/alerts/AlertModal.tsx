import { memo, useState } from 'react';

import { ModalLayer } from '../layers/ModalLayer';
import { AlertCard, type AlertIcon } from './AlertCard';

interface Props {
  visible?: boolean;
  icon?: AlertIcon;
  showTitle?: boolean;
  title?: string | number;
  message?: string | null;
  about?: string;
  showConfirmButton?: boolean;
  confirmButtonText?: string;
  onConfirm?: () => void;
  showCancelButton?: boolean;
  cancelButtonText?: string;
  onCancel?: () => void;
}

const nothing = () => {};

/** A screen's own dialog. Only its `visible` opens and closes it; the buttons run the caller's actions. */
export const AlertModal = memo(function AlertModal({
  visible = true,
  icon = '',
  showTitle,
  title,
  message,
  about,
  showConfirmButton,
  confirmButtonText = 'OK',
  onConfirm = nothing,
  showCancelButton,
  cancelButtonText = 'CANCEL',
  onCancel = nothing,
}: Props) {
  const [needed, setNeeded] = useState(visible);
  if (visible && !needed) setNeeded(true);
  // Renders nothing before it is first opened, as most dialogs never are.
  if (!needed) return null;
  return (
    <ModalLayer visible={visible} onLeft={showCancelButton ? onCancel : undefined}>
      <AlertCard
        icon={icon}
        title={showTitle ? title : undefined}
        message={message}
        about={about}
        confirm={showConfirmButton ? { label: confirmButtonText, onPress: onConfirm } : undefined}
        cancel={showCancelButton ? { label: cancelButtonText, onPress: onCancel } : undefined}
      />
    </ModalLayer>
  );
});
