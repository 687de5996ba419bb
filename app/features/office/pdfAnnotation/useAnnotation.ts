import { useState } from 'react';

import { useMarkUnsaved } from '@/components/unsaved/unsavedTracker';
import { useDelayRestart } from '@/store/restart';

import { colors } from './BrushBar';
import { changed, undone } from './strokes';
import type { Board, Brush, OpenedPdf, Stroke } from './types';

const firstBrush: Brush = { color: Object.values(colors)[0], thickness: 1, opacity: 1, erases: false };

/** What the user draws on a document, and whether a finger draws or moves the page. */
export function useAnnotation(document: OpenedPdf) {
  const [board, setBoard] = useState<Board>({ drawings: {}, former: {} });
  const { drawings } = board;
  const [saved, setSaved] = useState(drawings);
  const unsaved =
    drawings !== saved && Object.values({ ...saved, ...drawings }).some(strokes => strokes.length > 0);
  useMarkUnsaved(unsaved);
  useDelayRestart(unsaved);
  const [brush, setBrush] = useState(firstBrush);
  const [drawing, setDrawing] = useState(false);
  /** The page at hand, which undoing and clearing are about. */
  const [current, setCurrent] = useState(0);

  const draw = (page: number, change: (held: Stroke[]) => Stroke[]) => {
    setCurrent(page);
    setBoard(held => changed(held, page, change));
  };
  const undo = () => setBoard(held => undone(held, current));
  return {
    document,
    drawings,
    setSaved,
    brush,
    setBrush,
    drawing,
    setDrawing,
    current,
    setCurrent,
    draw,
    undo,
  };
}

export type Annotation = ReturnType<typeof useAnnotation>;
