/**
 * Simulates a phone whose user has set a large font size: it enlarges every text as far as that text allows,
 * leaves everything else as it is, and shrinks some texts again to fit in. Browsers don't do this, so this
 * build of the app does: `EXPO_PUBLIC_LETTERS=1.3 scripts/build-web dist/large`, viewed with `WEB=dist/large`.
 */
import {
  type ComponentType,
  createContext,
  forwardRef,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { Dimensions, type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';

const fontScale = Number(process.env.EXPO_PUBLIC_LETTERS);

const { get } = Dimensions;
Dimensions.get = of => ({ ...get.call(Dimensions, of), fontScale });

/** Factor by which the surrounding text is enlarged, for the texts nested in it; 0 if there is none. */
const Around = createContext(0);

interface Look extends TextProps {
  style?: StyleProp<TextStyle>;
}

export function enlarged(Text: ComponentType<any>) {
  return forwardRef<HTMLElement, Look>(function Enlarged({ style, ...props }, ref) {
    const around = useContext(Around);
    const { allowFontScaling = true, maxFontSizeMultiplier: most, adjustsFontSizeToFit: shrinks } = props;
    const scale = around || (allowFontScaling ? Math.min(fontScale, most || fontScale) : 1);
    const { fontSize = around ? undefined : 14, lineHeight } = StyleSheet.flatten(style) ?? {};
    const larger = {
      ...(fontSize && { fontSize: fontSize * scale }),
      ...(lineHeight && { lineHeight: lineHeight * scale }),
    };

    const drawn = useRef<HTMLElement>(null);
    useImperativeHandle(ref, () => drawn.current!);
    useLayoutEffect(() => {
      const text = drawn.current!;
      const letters = document.createRange();
      letters.selectNodeContents(text);
      const { paddingLeft, paddingRight } = getComputedStyle(text);
      const padding = parseFloat(paddingLeft) + parseFloat(paddingRight);
      const isCut = () =>
        letters.getBoundingClientRect().width > text.getBoundingClientRect().width - padding + 0.1 ||
        text.scrollHeight > text.clientHeight + 1;
      const shrink = () => {
        for (let size = larger.fontSize ?? 0; size > 4; size--) {
          text.style.fontSize = `${size}px`;
          if (!isCut()) break;
        }
      };
      if (!shrinks) return;
      shrink();
      // Measures again if the font was still loading.
      if (document.fonts.status === 'loading') void document.fonts.ready.then(shrink);
    });
    return (
      <Around.Provider value={scale}>
        <Text {...props} ref={drawn} style={[style, larger]} />
      </Around.Provider>
    );
  });
}
