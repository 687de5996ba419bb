import { LineCells, LineHeads } from '@/components/quantities/LineCells';
import { QuantityTable } from '@/components/quantities/QuantityTable';
import { formatNumber } from '@/utils/numbers';

import { type Entries, entriesOf, nameOf, type Offered, rule, type Typed, typedOf } from './pieces';

interface Props {
  /** Headings for the pieces' name, their figures and the input field. */
  heads: string[];
  pieces: readonly Offered[];
  entries: Entries;
  onChange: (change: (held: Entries) => Entries) => void;
}

const sharesOf = (figures: number) => [1.5, 1.3, 0.9, 0.9, 1].slice(0, figures + 1);

const renderLine = (line: Typed) => (
  <LineCells
    cells={[nameOf(line), ...line.figures.map(formatNumber)]}
    shares={sharesOf(line.figures.length)}
  />
);

/** Fields for the quantities of each colour and size that are put in, moved, passed or taken out. */
export const PieceTable = ({ heads, pieces, entries, onChange }: Props) => (
  <QuantityTable
    heads={<LineHeads cells={heads} shares={sharesOf(heads.length - 2)} />}
    lines={typedOf(pieces, entries)}
    rule={rule}
    renderLine={renderLine}
    labelOf={nameOf}
    onChange={change =>
      onChange(held => ({
        ...held,
        ...entriesOf(change(typedOf(pieces, held))),
      }))
    }
  />
);
