import { type Ref, useLayoutEffect, useState } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

/**
 * A text field without a frame or label. Use it instead of React Native's own: a sheet gets the form's new `value` one
 * render late (`Portal`), and until then that one would be set back to its former text. The cursor would jump to the
 * end, and keyboards couldn't compose Vietnamese letters.
 */
export function PlainInput({
  value,
  onChangeText,
  ...props
}: TextInputProps & { ref?: Ref<TextInputInstance> | undefined }) {
  /** Shown until the form has rendered; then `value` counts again, even if the form has refused the text. */
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => setTyped(undefined), [typed]);
  return (
    // eslint-disable-next-line no-restricted-syntax -- The only place for it.
    <TextInput
      {...props}
      value={typed ?? value}
      onChangeText={text => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}
