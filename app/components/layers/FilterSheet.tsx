import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { commonStyles, scaleSize } from '@/theme';
import { afterChoice, type Dependents } from '@/utils/afterChoice';
import { pick } from '@/utils/merge';

import { AppButton } from '../buttons/AppButton';
import { differingFields, differs } from '../unsaved/differs';
import { BottomSheet } from './BottomSheet';

interface DraftProps<Filter> {
  /** Active filter, with which the sheet opens each time. */
  value: Filter;
  onApply: (filter: Filter) => void;
  /** Empty filter, for a button that resets to it. */
  none?: Filter;
  noneLabel?: string;
  /** Fields to clear when another field changes, such as the department when the unit changes. */
  dependents?: Dependents<Filter>;
  /** Returns why the filter can't be applied yet. */
  validate?: (draft: Filter) => string | undefined;
  children: (draft: Filter, change: (fields: Partial<Filter>) => void) => ReactNode;
}

type Props<Filter> = DraftProps<Filter> &
  Omit<ComponentProps<typeof BottomSheet>, 'children' | 'onClose'> & { onClose: () => void };

/** Sheet with the fields of a filter. Changes take effect with "Áp dụng" (apply). */
export const FilterSheet = <Filter extends object>({
  value,
  onApply,
  none,
  noneLabel,
  dependents,
  validate,
  children,
  ...sheet
}: Props<Filter>) => (
  <BottomSheet title={Strings.common.filterTitle} {...sheet}>
    <Draft
      value={value}
      none={none}
      noneLabel={noneLabel}
      dependents={dependents}
      validate={validate}
      onApply={filter => {
        sheet.onClose();
        onApply(filter);
      }}
    >
      {children}
    </Draft>
  </BottomSheet>
);

function Draft<Filter extends object>({
  value,
  onApply,
  none,
  noneLabel = 'Thiết lập lại',
  dependents,
  validate,
  children,
}: DraftProps<Filter>) {
  const [draft, setDraft] = useState(value);
  const [begun, setBegun] = useState(value);
  // The active filter can change while the sheet is open, for example at midnight: the user's changes stay.
  if (differs(value, begun)) {
    setBegun(value);
    setDraft({ ...value, ...pick(draft, differingFields(draft, begun)) });
  }
  const apply = () => {
    const refusal = validate?.(draft);
    if (refusal) void dialogs.tell('', refusal, 'warning');
    else onApply(draft);
  };
  return (
    <>
      <View style={commonStyles.fields}>
        {children(draft, fields => setDraft(held => afterChoice(held, fields, dependents)))}
      </View>
      <View style={styles.buttons}>
        {none && (
          <AppButton
            label={noneLabel}
            colorSet="secondary"
            onPress={() => setDraft(none)}
            style={styles.button}
          />
        )}
        <AppButton label={Strings.common.buttonApply} role="do" onPress={apply} style={styles.button} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { columnGap: scaleSize(10), flexDirection: 'row', marginTop: scaleSize(20) },
  button: { flex: 1 },
});
