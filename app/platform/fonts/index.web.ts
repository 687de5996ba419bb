import families from './families.json';

/** In the browser the address of each. */
const files: Record<string, string> = {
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

/**
 * Nobody waits for a font: each is fetched when a text needs it, and the text shows with it. They stand in a style
 * sheet, which pictures of a page take along.
 */
export async function loadFonts(): Promise<void> {
  const sheet = document.createElement('style');
  sheet.textContent = faces
    .map(
      ({ family, weight, face }) =>
        `@font-face{font-family:"${family}";font-weight:${weight};font-display:block;src:url("${files[face]}"),local("Arial")}`,
    )
    .join('');
  document.head.append(sheet);
}
