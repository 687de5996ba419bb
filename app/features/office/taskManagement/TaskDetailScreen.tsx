import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { type ChoiceEntry, ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { Strings } from '@/i18n';
import { scaleSize } from '@/theme';

import { TaskScreen } from './TaskScreen';

interface Props extends Pick<ComponentProps<typeof TaskScreen>, 'slice' | 'title'> {
  /** What can be done with it, behind the button in the title bar. */
  actions: ChoiceEntry[];
  /** Stays below what scrolls. */
  foot?: ReactNode;
  children: ReactNode;
}

/** One task or request. */
export function TaskDetailScreen({ actions, foot, children, ...frame }: Props) {
  const [acting, setActing] = useState(false);
  return (
    <TaskScreen
      {...frame}
      right={<ButtonAction iconName="ellipsis-horizontal" iconSize={26} onPress={() => setActing(true)} />}
    >
      <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
      {foot}
      <ChoiceSheet
        visible={acting}
        onClose={() => setActing(false)}
        title={Strings.screens.TaskManagement.modalAction.title}
        entries={actions}
      />
    </TaskScreen>
  );
}

const styles = StyleSheet.create({ page: { padding: scaleSize(14) } });
