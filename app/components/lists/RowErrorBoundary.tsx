import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

interface State {
  item?: unknown;
  failed: boolean;
}

/** Error boundary: a row that can't be rendered doesn't take the others with it. */
export class RowErrorBoundary extends Component<PropsWithChildren<{ item: unknown }>, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  /** Tries again with a new item, as the reloaded record may be correct. */
  static getDerivedStateFromProps = ({ item }: { item: unknown }, held: State) =>
    item === held.item ? null : { item, failed: false };

  override render() {
    return this.state.failed ? (
      <Text style={styles.sign}>Không hiển thị được dòng này</Text>
    ) : (
      this.props.children
    );
  }
}

const styles = StyleSheet.create({ sign: { ...AppTexts.note, padding: scaleSize(10) } });
