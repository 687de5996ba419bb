import { Component, type PropsWithChildren } from 'react';

import { AlertCard } from '../alerts/AlertCard';
import { type DraftSlot, markSheet, screenFailed } from '../unsaved/draftSlots';

interface Props {
  /** The ID of the layer. */
  layer: string;
  /** Where the layer's form keeps its draft, if the form is outside the layer. */
  draftSlot?: DraftSlot;
  /** Missing where the layer can't be closed by the user. */
  onClose?: () => void;
}

/** Error boundary: a layer that can't be rendered doesn't crash the whole app. */
export class LayerGuard extends Component<PropsWithChildren<Props>, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidMount() {
    const { draftSlot } = this.props;
    if (draftSlot) markSheet(draftSlot, false);
  }

  override componentDidCatch() {
    const { layer, draftSlot } = this.props;
    screenFailed(layer);
    if (draftSlot) markSheet(draftSlot, true);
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
