import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useDrag } from '@/components/hooks/useDrag';
import type { PageSize } from '@/platform/pdf';

import { erased, pathOf } from './strokes';
import type { Brush, Point, Stroke } from './types';

interface Props {
  /** Size of the page on paper. */
  page: PageSize;
  /** Size of the page on the screen. */
  shown: PageSize;
  strokes: Stroke[];
  /** Missing if drawing is off: touches then go to the view below. */
  brush?: Brush;
  onChange: (change: (held: Stroke[]) => Stroke[]) => void;
}

const StrokeLine = ({ color, thickness, opacity, points }: Stroke) => (
  <Path
    d={pathOf(points)}
    stroke={color}
    strokeWidth={thickness}
    strokeOpacity={opacity}
    strokeLinecap="round"
    strokeLinejoin="round"
    fill="none"
  />
);

/** A transparent layer over a page on which a finger draws. */
export function DrawingCanvas({ page, shown, strokes, brush, onChange }: Props) {
  const start = useRef<Point>({ x: 0, y: 0 });
  const [points, setPoints] = useState<Point[]>([]);
  const scale = page.width / shown.width;

  const touch = (point: Point) => {
    if (brush?.erases) onChange(held => erased(held, point));
    else setPoints(held => [...held, point]);
  };
  const drag = useDrag({
    onStart: (x, y) => {
      start.current = { x, y };
      touch({ x: x * scale, y: y * scale });
    },
    onMove: (dx, dy) => touch({ x: (start.current.x + dx) * scale, y: (start.current.y + dy) * scale }),
    onEnd: () => {
      if (brush && points.length) {
        const { erases, ...look } = brush;
        onChange(held => [...held, { ...look, points }]);
      }
      setPoints([]);
    },
  });
  return (
    <View
      style={[StyleSheet.absoluteFill, brush ? taken : styles.still]}
      aria-label="Vùng vẽ"
      {...(brush && drag)}
    >
      <Svg
        width={shown.width}
        height={shown.height}
        viewBox={`0 0 ${page.width} ${page.height}`}
        style={styles.still}
      >
        {strokes.map((stroke, index) => (
          <StrokeLine key={index} {...stroke} />
        ))}
        {brush && points.length > 0 && <StrokeLine {...brush} points={points} />}
      </Svg>
    </View>
  );
}

/** Prevents browsers from scrolling or going back when the user draws. */
const taken = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
