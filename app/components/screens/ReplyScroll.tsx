import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { saysNothing } from '@/store/saysNothing';
import { scaleSize } from '@/theme';

import type { Reply } from '../hooks/useReply';
import { NoRows } from '../lists/EmptySign';
import { pullToRefresh } from '../lists/pullToRefresh';

interface Props<R> {
  of: Pick<Reply<R>, 'reply' | 'state' | 'reload'>;
  children: (reply: NonNullable<R>) => ReactNode;
}

/** Draws a reply, and says so where there is nothing or it didn't load. Pulled down, it is asked for again. */
export function ReplyScroll<R>({ of, children }: Props<R>) {
  const { reply, reload } = of;
  // Beside a record that tells nothing there may be more to show, such as what a list has told of it.
  const isUnknown = Array.isArray(reply) && saysNothing(reply);
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      refreshControl={pullToRefresh(reload)}
    >
      {reply != null && !isUnknown ? children(reply) : <NoRows of={of} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: scaleSize(20) } });
