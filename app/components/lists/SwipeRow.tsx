import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { AppColors, scaleSize, widthShare } from '@/theme';

import { Icon } from '../icons/Icon';

interface Props extends PropsWithChildren {
  icon?: string;
  color?: string;
  /** When the row is let go after a quarter of the screen; it slides back by itself. */
  onSwipe: () => void;
}

/**
 * A row that is pushed to the left to do something about it. Not everybody can swipe, so the same must also be
 * within reach of a press. Its list needs a `GestureHandlerRootView` around it.
 */
export function SwipeRow({ icon = 'trash-outline', color = AppColors.red, onSwipe, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  return (
    <Swipeable
      ref={row}
      rightThreshold={widthShare(25)}
      overshootRight={false}
      renderRightActions={() => (
        <View style={[styles.field, { backgroundColor: color }]}>
          <Icon name={icon} size={scaleSize(22)} color={AppColors.white} />
        </View>
      )}
      onSwipeableWillOpen={() => {
        row.current?.close();
        onSwipe();
      }}
      childrenContainerStyle={styles.row}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.white },
  field: { alignItems: 'center', justifyContent: 'center', width: widthShare(35) },
});
