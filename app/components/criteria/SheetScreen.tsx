import { type ComponentProps, Fragment, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/hooks';
import { scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { type BarButton, ButtonBar } from '../buttons/ButtonBar';
import { type Decision, DecisionBar, type Opening } from '../documents/DecisionBar';
import type { Reply } from '../hooks/useReply';
import { InfoRow } from '../rows/InfoRow';
import { FeatureScreen } from '../screens/FeatureScreen';
import { ReplyForm } from '../screens/ReplyForm';
import type { Sheet } from './useSheet';

export interface Save<Row extends object, Head extends object> {
  label: string;
  /** Why it can't be sent yet. */
  refuse?: (sheet: Sheet<Row, Head>) => string | false | undefined;
  /** Asked before it goes out: title, text and the names of the answers. */
  question?: (sheet: Sheet<Row, Head>) => Parameters<typeof dialogs.ask> | undefined;
  /** The action that stores it; none where there is nothing to store. */
  send: (sheet: Sheet<Row, Head>, onSuccess: () => void) => AppAction | undefined;
}

interface Props<R, Row extends object, Head extends object> extends Pick<
  ComponentProps<typeof FeatureScreen>,
  'slice' | 'title' | 'right'
> {
  /** The check as it was read. */
  of: Reply<R>;
  sheet: Sheet<Row, Head>;
  /** Above the criteria: figures, the check's own fields. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Groups the criteria under this heading. */
  sectionOf?: (row: Row) => string;
  /** `edit` is missing while the sheet can only be read. */
  renderRow: (row: Row, edit?: (fields: Partial<Row> | ((now: Row) => Partial<Row>)) => void) => ReactNode;
  /** Its key for React, where rows have none of their own. */
  keyOf: (row: Row) => string | number;
  /** Stand beside "Hủy" while the sheet is being filled in. */
  saves: Save<Row, Head>[];
  /** Said once a save has been stored. */
  savedText?: string;
  /** Where the check may be changed: what the button that begins it says. */
  editLabel?: string;
  /** What can be decided about a check that isn't being changed. */
  decisions?: (Decision<NonNullable<R>> | Opening<NonNullable<R>>)[];
  children?: ReactNode;
}

const noSection = () => '';

/** The frame of a sheet of criteria: read, filled in, saved, and what was entered stays when saving fails. */
export function SheetScreen<R, Row extends object, Head extends object>({
  slice,
  title,
  right,
  of,
  sheet,
  header,
  footer,
  sectionOf = noSection,
  renderRow,
  keyOf,
  saves,
  savedText = 'Lưu thành công',
  editLabel,
  decisions = [],
  children,
}: Props<R, Row, Head>) {
  const [sending, setSending] = useState(false);
  const busy = useRef(false);
  const save = async ({ refuse, question, send }: Save<Row, Head>) => {
    if (busy.current) return;
    const refusal = refuse?.(sheet);
    if (refusal) return void dialogs.tell('', refusal, 'warning');
    const asked = question?.(sheet);
    if (asked && !(await dialogs.ask(...asked))) return;
    const { rows, head } = sheet;
    const action = send(sheet, () => {
      sheet.accept(rows, head);
      AppGlobals.showToast({ type: 'success', text1: savedText });
      of.reload();
    });
    if (!action) return sheet.cancel();
    busy.current = true;
    setSending(true);
    await perform(action);
    busy.current = false;
    setSending(false);
  };

  const buttons: BarButton[] = [
    ...saves.map(entry => ({ label: entry.label, disabled: sending, onPress: () => void save(entry) })),
    { label: Strings.common.buttonCancel, role: 'other', disabled: sending, onPress: sheet.cancel },
  ];
  const begins: Opening<NonNullable<R>>[] = editLabel ? [{ label: editLabel, open: sheet.begin }] : [];
  return (
    <FeatureScreen slice={slice} title={title} right={right}>
      <ReplyForm of={of} contentContainerStyle={styles.page}>
        {header}
        {sectionsBy(sheet.rows, sectionOf).map(section => (
          <Fragment key={section.title}>
            {section.title !== '' && <InfoRow name={section.title} />}
            {section.data.map(row => (
              <View key={keyOf(row)}>
                {renderRow(row, sheet.editing ? fields => sheet.edit(row, fields) : undefined)}
              </View>
            ))}
          </Fragment>
        ))}
        {footer}
      </ReplyForm>
      {sheet.editing && of.reply !== undefined ? (
        <ButtonBar buttons={buttons} />
      ) : (
        <DecisionBar record={of.reply} decisions={[...begins, ...decisions]} onDecided={of.reload} />
      )}
      {children}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { padding: scaleSize(10), paddingBottom: scaleSize(20) } });
