import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { AppColors, font, scaleSize, widthShare } from '@/theme';

import { Icon } from '../icons/Icon';

interface Props extends PropsWithChildren {
  icon?: string;
  color?: string;
  /** Uncovers a button of this name, which stays until it is pressed or the row pushed back. */
  button?: string;
  /** How far the row has to be pushed, in percent of the screen width. */
  way?: number;
  /** When the row is let go after its way, and slides back by itself, or when its button is pressed. */
  onSwipe: () => void;
}

/**
 * A row that is pushed to the left to do something about it. Not everybody can swipe, so the same must also be
 * within reach of a press. Its list needs a `GestureHandlerRootView` around it.
 */
export function SwipeRow({
  icon = 'trash-outline',
  color = AppColors.red,
  button,
  way = 25,
  onSwipe,
  children,
}: Props) {
  const row = useRef<SwipeableMethods>(null);
  const act = () => {
    row.current?.close();
    onSwipe();
  };
  return (
    <Swipeable
      ref={row}
      rightThreshold={button ? BUTTON / 2 : widthShare(way)}
      overshootRight={false}
      renderRightActions={() =>
        button ? (
          <TouchableOpacity
            style={[styles.field, styles.button, { backgroundColor: color }]}
            onPress={act}
            role="button"
            aria-label={button}
          >
            <Text style={styles.name}>{button}</Text>
          </TouchableOpacity>
        ) : (
          <View style={[styles.field, { backgroundColor: color, width: widthShare(way + 10) }]}>
            <Icon name={icon} size={scaleSize(22)} color={AppColors.white} />
          </View>
        )
      }
      onSwipeableWillOpen={button ? undefined : act}
      childrenContainerStyle={styles.row}
    >
      {children}
    </Swipeable>
  );
}

const BUTTON = scaleSize(75);

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.white },
  field: { alignItems: 'center', justifyContent: 'center' },
  button: { width: BUTTON },
  name: font(15, 'bold', AppColors.white),
});
