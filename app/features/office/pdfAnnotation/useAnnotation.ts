import { useState } from 'react';

import { useForm } from '@/components/hooks/useForm';

import { saveDrawings } from './actions';
import { colors } from './BrushBar';
import { changed, undone } from './strokes';
import type { Board, Brush, OpenedPdf, Stroke } from './types';

const blank: Board = { drawings: {}, former: {} };
const firstBrush: Brush = { color: Object.values(colors)[0], thickness: 1, opacity: 1, erases: false };

/** What the user draws on a document, and whether a finger draws or moves the page. */
export function useAnnotation(document: OpenedPdf) {
  const { value, change, submit } = useForm<Board>(blank, {
    // The only document there is.
    about: 'sample',
    matters: ({ drawings }) => Object.values(drawings).some(strokes => strokes.length > 0),
    send: ({ drawings }) => saveDrawings(document.uri, drawings),
  });
  const [brush, setBrush] = useState(firstBrush);
  const [drawing, setDrawing] = useState(false);
  /** The page at hand, which undoing and clearing are about. */
  const [current, setCurrent] = useState(0);

  const draw = (page: number, next: (held: Stroke[]) => Stroke[]) => {
    setCurrent(page);
    change(held => changed(held, page, next));
  };
  const undo = () => change(held => undone(held, current));
  return {
    document,
    drawings: value.drawings,
    save: () => submit(),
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
