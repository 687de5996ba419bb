import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

import { FoldBar } from './FoldBar';

interface Props extends PropsWithChildren {
  title: string;
  color?: string;
  /** Whether the panel is unfolded at first. */
  opens?: boolean;
}

/** A part of a page that folds, such as the defects of one cause. */
export function FoldPanel({ opens = false, children, ...bar }: Props) {
  const [open, setOpen] = useState(opens);
  return (
    <View>
      <FoldBar {...bar} open={open} onTurn={() => setOpen(!open)} />
      {open && children}
    </View>
  );
}
