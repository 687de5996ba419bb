import { Children, type ComponentProps } from 'react';

import { FormScrollView } from '@/platform/keyboard';

import type { Reply } from '../hooks/useReply';
import { NoRows } from '../lists/EmptySign';
import { pullToRefresh } from '../lists/pullToRefresh';

interface Props extends ComponentProps<typeof FormScrollView> {
  of: Pick<Reply<unknown>, 'reply' | 'state' | 'reload'>;
}

/**
 * A form whose lines are read. Where that failed it says so and offers another try, but never over what was typed; so
 * where nothing came that could be filled in, such as for a record that is gone.
 */
export function ReplyForm({ of, children, ...scroll }: Props) {
  const { reply, state, reload } = of;
  const failed = reply === undefined && state === 'failed';
  const empty = state === 'loaded' && !Children.toArray(children).length;
  return (
    <FormScrollView refreshControl={pullToRefresh(failed || empty ? reload : undefined)} {...scroll}>
      {children}
      {(failed || empty) && <NoRows of={of} />}
    </FormScrollView>
  );
}
