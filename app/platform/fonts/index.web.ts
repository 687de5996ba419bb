import { Asset } from 'expo-asset';

import families from './families.json';

const files: Record<string, number> = {
  Light: require('../../assets/fonts/BeVietnamPro-Light.ttf'),
  Regular: require('../../assets/fonts/BeVietnamPro-Regular.ttf'),
  Italic: require('../../assets/fonts/BeVietnamPro-Italic.ttf'),
  Medium: require('../../assets/fonts/BeVietnamPro-Medium.ttf'),
  SemiBold: require('../../assets/fonts/BeVietnamPro-SemiBold.ttf'),
  Bold: require('../../assets/fonts/BeVietnamPro-Bold.ttf'),
};

/** The families the theme names, with the face of Be Vietnam Pro that each weight shows. */
const faces = Object.entries(families).flatMap(([family, weights]) =>
  Object.entries(weights).map(([weight, face]) => ({ family, weight, face })),
);

/** Ends when the fonts are there or have failed: until then the browser would fall back to one with serifs. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = faces
    .map(({ family, weight, face }) => {
      const { uri } = Asset.fromModule(files[face]);
      return `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${uri}"),local("Arial")}`;
    })
    .join('\n');
  document.head.append(style);
  await Promise.allSettled(
    faces.map(({ family, weight }) => document.fonts.load(`${weight} 1em "${family}"`)),
  );
}
