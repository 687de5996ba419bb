import { Children, type ComponentProps } from 'react';

import { FormScrollView } from '@/platform/keyboard';

import type { FetchResult } from '../hooks/useFetch';
import { pullToRefresh } from '../lists/pullToRefresh';
import { DataPlaceholder } from '../placeholders/EmptyState';

interface Props extends ComponentProps<typeof FormScrollView> {
  dataSource: Pick<FetchResult<unknown>, 'data' | 'state' | 'reload'>;
}

/**
 * Form whose content has to be loaded. If that has failed, or if there is nothing to fill in, for example
 * because the record is gone, it says so and offers a retry, but never in place of the user's input.
 */
export function FetchedForm({ dataSource, children, ...scroll }: Props) {
  const { data, state, reload } = dataSource;
  const failed = data === undefined && state === 'failed';
  const empty = state === 'loaded' && !Children.toArray(children).length;
  return (
    <FormScrollView refreshControl={pullToRefresh(failed || empty ? reload : undefined)} {...scroll}>
      {children}
      {(failed || empty) && <DataPlaceholder dataSource={dataSource} />}
    </FormScrollView>
  );
}
