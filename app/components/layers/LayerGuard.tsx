import { Component, type PropsWithChildren } from 'react';

import { AlertCard } from '../alerts/AlertCard';
import { screenFailed } from '../unsaved/draftSlots';

interface Props {
  /** The ID of the layer. */
  layer: string;
  /** Missing where the layer can't be closed by the user. */
  onClose?: () => void;
}

/** Error boundary: a layer that can't be rendered doesn't crash the whole app. */
export class LayerGuard extends Component<PropsWithChildren<Props>, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch() {
    screenFailed(this.props.layer);
  }

  override render() {
    const { onClose, children } = this.props;
    if (!this.state.failed) return children;
    return (
      <AlertCard
        icon="error"
        message="Không mở được phần này. Hãy đóng lại rồi thử lần nữa."
        confirm={
          onClose
            ? { label: 'Đóng', onPress: onClose }
            : { label: 'Thử lại', onPress: () => this.setState({ failed: false }) }
        }
      />
    );
  }
}
