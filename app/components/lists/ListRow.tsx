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
  /** The platform's `extraData`: what a drawer depends on beside the item. */
  extra: unknown;
}

/** Sections are built anew with every page; rows see of theirs its own fields and how many rows it has. */
function sameSection(a: RowInfo['section'], b: RowInfo['section']) {
  return (
    a === b ||
    (a.data.length === b.data.length &&
      Object.keys({ ...a, ...b }).every(field => field === 'data' || a[field] === b[field]))
  );
}

const Row = ({ info, draw }: Pick<RowProps, 'info' | 'draw'>) => draw(info);

/** The platform draws all rows in view again whenever one changes. Here only those do that have changed. */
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
