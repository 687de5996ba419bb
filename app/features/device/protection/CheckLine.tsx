/*
 * Renders one line of a check with a tick box and an optional note field. The texts and the tick
 * belong to the parent and change only through `edit`; the state here decides just whether the
 * note field is open. It opens by the button or because a note exists, and nothing here closes it
 * again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { CheckRow } from '@/components/rows/CheckRow';
import { AppColors, scaleSize } from '@/theme';

import type { LaborProtectionCheckLine } from './types';

interface Props {
  line: LaborProtectionCheckLine;
  /**
   * Called with only the field that changed.
   */
  edit: EditRow<LaborProtectionCheckLine>;
}

/** Line of a periodic check: ticked if everything is in order. A button opens the field for a note. */
export function CheckLine({ line: { noiDung, datKo, ghiChu }, edit }: Props) {
  // Set by the button; it also makes the field take the focus, which a field shown for an existing
  // note doesn't do.
  const [noting, setNoting] = useState(false);
  // Keeps the field open when its text is deleted, as the user may go on typing.
  const [hadNote, setHadNote] = useState(false);
  // Setting state while rendering makes React render again at once, before the children. The
  // `!hadNote` check ends this after one pass; without it the render would loop.
  if (ghiChu !== '' && !hadNote) setHadNote(true);
  const hasNote = noting || hadNote;
  return (
    <View style={styles.line}>
      <View style={styles.head}>
        <CheckRow
          title={noiDung}
          checked={datKo}
          onChange={ticked => edit({ datKo: ticked })}
          style={styles.tick}
        />
        {!hasNote && (
          <IconButton
            icon="create-outline"
            label={`Thêm ghi chú: ${noiDung}`}
            onPress={() => setNoting(true)}
          />
        )}
      </View>
      {hasNote && (
        <AppTextInput
          grows
          inputProps={{
            value: ghiChu,
            onChangeText: text => edit({ ghiChu: text }),
            placeholder: 'Ghi chú',
            autoFocus: noting,
            autoCorrect: false,
            'aria-label': `Ghi chú: ${noiDung}`,
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingVertical: scaleSize(6),
  },
  head: { alignItems: 'center', flexDirection: 'row' },
  tick: { flex: 1 },
});
