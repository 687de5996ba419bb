import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { AppColors, font, scaleSize, widthShare } from '@/theme';

import { Icon } from '../icons/Icon';

interface SwipeButton {
  name: string;
  /** What screen readers say, where several rows have such a button. */
  label?: string;
  color?: string;
  onPress: () => void;
}

interface Props extends PropsWithChildren {
  icon?: string;
  /** Buttons behind the row: a swipe uncovers them, until one is pressed or the row is swiped back. */
  buttons?: SwipeButton[];
  /** How far the row has to be pushed, in percent of the screen width. */
  way?: number;
  /** For rows without buttons: called when the row has been swiped far enough. It slides back by itself. */
  onSwipe?: () => void;
}

/**
 * A row that is pushed to the left to do something about it. Not everybody can swipe, so the same must also be
 * within reach of a press. It stands in a `FeatureScreen`; elsewhere it needs a `GestureHandlerRootView` around it.
 */
export function SwipeRow({ icon = 'trash-outline', buttons, way = 25, onSwipe, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const [open, setOpen] = useState(false);
  const act = (action = onSwipe) => {
    row.current?.close();
    action?.();
  };
  return (
    <Swipeable
      ref={row}
      rightThreshold={buttons ? BUTTON / 2 : widthShare(way)}
      overshootRight={false}
      renderRightActions={() =>
        buttons ? (
          // Hidden from screen readers while covered, as they would read the buttons of every row. Not
          // collapsable: phones would rebuild them while they are uncovered.
          <View style={styles.buttons} aria-hidden={!open} collapsable={false}>
            {buttons.map(({ name, label = name, color = AppColors.red, onPress }) => (
              <TouchableOpacity
                key={name}
                style={[styles.field, styles.button, { backgroundColor: color }]}
                onPress={() => act(onPress)}
                role="button"
                aria-label={label}
              >
                <Text style={styles.name}>{name}</Text>
              </TouchableOpacity>
            ))}
          </View>
        ) : (
          <View style={[styles.field, { width: widthShare(way + 10) }]}>
            <Icon name={icon} size={scaleSize(22)} color={AppColors.white} />
          </View>
        )
      }
      onSwipeableWillOpen={() => (buttons ? setOpen(true) : act())}
      onSwipeableWillClose={() => setOpen(false)}
      childrenContainerStyle={styles.row}
    >
      {children}
    </Swipeable>
  );
}

const BUTTON = scaleSize(75);

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.white },
  field: { alignItems: 'center', backgroundColor: AppColors.red, justifyContent: 'center' },
  buttons: { flexDirection: 'row-reverse' },
  button: { width: BUTTON },
  name: font(15, 'bold', AppColors.white),
});
