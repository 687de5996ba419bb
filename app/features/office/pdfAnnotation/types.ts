import type { PageSize } from '@/platform/pdf';

export interface Point {
  x: number;
  y: number;
}

/** Drawn in one go. Its places and thickness are those of the page on paper, whatever size the screen has. */
export interface Stroke {
  /** "#0D0631" or "#fff" */
  color: string;
  thickness: number;
  opacity: number;
  points: Point[];
}

/** The strokes on each page that has some, by its place from 0. */
export type Drawings = Record<number, Stroke[]>;

export interface Board {
  drawings: Drawings;
  /** What each page held before each change, the last one at the end. */
  former: Record<number, Stroke[][]>;
}

export interface Brush extends Omit<Stroke, 'points'> {
  erases: boolean;
}

export interface OpenedPdf {
  uri: string;
  pages: PageSize[];
}
