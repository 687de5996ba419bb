import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { removeById } from '@/store/pagedList';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { newStep, withStep } from './rules';
import { Section } from './Section';
import { TextEditModal } from './TextEditModal';
import type { TaskStep } from './types';

interface Props {
  steps: TaskStep[];
  onChange: (steps: TaskStep[]) => void;
}

/** What a task consists of, to be ticked off. */
export function StepsSection({ steps, onChange }: Props) {
  const [edited, setEdited] = useState(newStep);
  const [editing, setEditing] = useState(false);
  const texts = Strings.screens.TaskManagement.detailTask;

  const edit = (step: TaskStep) => {
    setEdited(step);
    setEditing(true);
  };
  const remove = async ({ id, text }: TaskStep) => {
    const question = texts.confirmDeleteStep.replace('{step}', () => text);
    if (await dialogs.ask(texts.titleDeleteStep, question)) onChange(removeById(steps, id));
  };
  return (
    <Section
      icon="list-outline"
      label={texts.titleStep}
      action={texts.addStep}
      onPress={() => edit(newStep())}
    >
      {steps.map(step => (
        <View key={step.id} style={styles.step}>
          <Toggle
            style={styles.side}
            onPress={() => onChange(withStep(steps, { ...step, finished: !step.finished }))}
            role="checkbox"
            aria-checked={step.finished}
            aria-label={step.text}
          >
            <Icon
              name={step.finished ? 'checkmark-circle' : 'ellipse-outline'}
              size={27}
              color={step.finished ? AppColors.success : AppColors.deepGrey}
            />
          </Toggle>
          <Text style={[styles.text, step.finished && styles.finished]} onPress={() => edit(step)}>
            {step.text}
          </Text>
          <TouchableOpacity
            style={styles.side}
            onPress={() => void remove(step)}
            role="button"
            aria-label={`Xóa ${step.text}`}
          >
            <Icon name="close" size={27} color={AppColors.deepGrey} />
          </TouchableOpacity>
        </View>
      ))}
      <TextEditModal
        modalVisible={editing}
        label={edited.text ? texts.editStep : texts.addStep}
        placeHolder={texts.placeStep}
        text={edited.text}
        onClose={() => setEditing(false)}
        onSave={text => onChange(withStep(steps, { ...edited, text }))}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  step: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(6) },
  side: { alignItems: 'center', justifyContent: 'center', minHeight: scaleSize(44), width: scaleSize(36) },
  text: { ...AppTexts.body, flex: 1, paddingVertical: scaleSize(10) },
  finished: { textDecorationLine: 'line-through' },
});
