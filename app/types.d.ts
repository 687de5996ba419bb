/**
 * Types that every feature adds to. A feature's `index.ts` declares, beside its manifest, what it brings:
 * its slices (`State`), its routes and tabs with their params (`Routes`) and its group of texts (`Texts`).
 */
declare namespace App {
  interface State {}
  interface Routes {}
  interface Texts {}
  type RouteName = keyof Routes;
  /** The params of a route that isn't built yet. */
  type ToCome = object | undefined;
}

declare namespace ReactNavigation {
  interface RootParamList extends App.Routes {}
}

declare module 'pdfjs-dist/legacy/build/pdf.worker.mjs';
