import { type ReactNode, useRef, useState } from 'react';
import {
  Dimensions,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, AppFonts, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { ModalLayer } from './ModalLayer';

export type TooltipLine = [label: string, value: string | number | null | undefined];

interface Props {
  lines: TooltipLine[];
  /** Of what is pressed. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Says more about what is pressed, in a bubble at its place, until anything else is pressed. */
export function Tooltip({ lines, style, children }: Props) {
  const anchor = useRef<View>(null);
  const [open, setOpen] = useState(false);
  const [place, setPlace] = useState<ViewStyle>();
  const show = () =>
    anchor.current?.measureInWindow((_x, y, _width, height) => {
      const window = Dimensions.get('window').height;
      setPlace(y < window / 2 ? { marginTop: y + height } : { marginBottom: window - y, marginTop: 'auto' });
      setOpen(true);
    });
  const hide = () => setOpen(false);
  return (
    <>
      <TouchableOpacity ref={anchor} style={style} onPress={show} role="button" aria-expanded={open}>
        {children}
      </TouchableOpacity>
      <ModalLayer visible={open} onBack={hide} onBackdropPress={hide} dim={0} slide={150} fade>
        <View style={[styles.bubble, place]}>
          {lines.map(([label, value], index) => (
            <Text key={index} style={styles.value}>
              <Text style={styles.label}>{label}</Text> {value ?? 'Trống'}
            </Text>
          ))}
        </View>
      </ModalLayer>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    backgroundColor: AppColors.goldAccent,
    borderRadius: scaleSize(8),
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
    gap: scaleSize(4),
    marginHorizontal: AppMetrics.padding,
    padding: scaleSize(12),
  },
  value: AppTexts.small,
  label: { ...AppFonts.bold },
});
