import { Children, type ComponentProps } from 'react';

import { FormScrollView } from '@/platform/keyboard';

import type { FetchResult } from '../hooks/useFetch';
import { pullToRefresh } from '../lists/pullToRefresh';
import { DataPlaceholder } from '../placeholders/EmptyState';

interface Props extends ComponentProps<typeof FormScrollView> {
  dataSource: Pick<FetchResult<unknown>, 'data' | 'state' | 'reload'>;
}

/**
 * A form whose lines are read. Where that failed it says so and offers another try, but never over what was typed; so
 * where nothing came that could be filled in, such as for a record that is gone.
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
