import { memo, type ReactNode } from 'react';

import { RowErrorBoundary } from './RowErrorBoundary';

interface RowInfo {
  item: any;
  index: number;
  section?: any;
}

interface RowProps {
  info: RowInfo;
  draw: (info: any) => ReactNode;
  /** `extraData` of the list: what `draw` depends on besides the item. */
  extra: unknown;
}

/** Compares sections by their own fields and number of rows, as each new page creates new section objects. */
function sameSection(a: RowInfo['section'], b: RowInfo['section']) {
  return (
    a === b ||
    (a.data.length === b.data.length &&
      Object.keys({ ...a, ...b }).every(field => field === 'data' || a[field] === b[field]))
  );
}

const Row = ({ info, draw }: Pick<RowProps, 'info' | 'draw'>) => draw(info);

/** Re-renders only rows that have changed; React Native's lists would re-render all visible ones. */
export const ListRow = memo(
  ({ info, draw }: RowProps) => (
    <RowErrorBoundary item={info.item}>
      <Row info={info} draw={draw} />
    </RowErrorBoundary>
  ),
  (a, b) =>
    a.info.item === b.info.item &&
    a.info.index === b.info.index &&
    a.draw === b.draw &&
    a.extra === b.extra &&
    sameSection(a.info.section, b.info.section),
);
