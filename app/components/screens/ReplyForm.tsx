import { Children, type ComponentProps } from 'react';

import { Strings } from '@/i18n';
import { FormScrollView } from '@/platform/keyboard';

import type { Reply } from '../hooks/useReply';
import { EmptySign, lookAgain, tryAgain } from '../lists/EmptySign';
import { pullToRefresh } from '../lists/pullToRefresh';

interface Props extends ComponentProps<typeof FormScrollView> {
  of: Pick<Reply<unknown>, 'reply' | 'state' | 'reload'>;
}

/**
 * A form whose lines are read. Where that failed it says so and offers another try, but never over what was typed; so
 * where nothing came that could be filled in, such as for a record that is gone.
 */
export function ReplyForm({ of: { reply, state, reload }, children, ...scroll }: Props) {
  const failed = reply === undefined && state === 'failed';
  const empty = state === 'loaded' && !Children.toArray(children).length;
  return (
    <FormScrollView refreshControl={pullToRefresh(failed || empty ? reload : undefined)} {...scroll}>
      {children}
      {failed && <EmptySign text={Strings.common.notLoaded} nextStep={tryAgain(reload)} />}
      {empty && <EmptySign text={Strings.common.emptyList} nextStep={lookAgain(reload)} />}
    </FormScrollView>
  );
}
