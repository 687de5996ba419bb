/*
 * Shows the bar in which a message is typed, and a document attached unless `noFiles` is set.
 * Text, file and the `sending` flag live in the draft that `useMessage` holds under the key `of`,
 * so the bar keeps no state of its own. Typing, picking and removing a file go through `change`.
 * The send button and the keyboard's submit key both end in `submit`, which leaves the sending to
 * the hook.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, Keyboard, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { chooseDocuments } from '@/platform/filePicker';
import type { AppAction } from '@/store/createReducer';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { getAvatarSource } from '@/utils/fileUrl';

import { Icon } from '../icons/Icon';
import { GrowingInput } from '../inputs/GrowingInput';
import { type Draft, useMessage } from './drafts';
import type { Said } from './lost';

interface Props {
  /** Record that the messages belong to, such as "todo 5". A draft is restored when the user comes back to it. */
  of: string;
  placeholder: string;
  /** Creates the action that sends a message. Text and file stay in the bar until the back end has saved them. */
  send: (text: string, draft: Draft) => AppAction;
  onSent?: () => void;
  /** Messages in the thread; missing as long as they aren't known. */
  thread: readonly Said[] | undefined;
  /** Texts alone, which can have several lines. */
  noFiles?: boolean;
  /**
   * Passed to the field, so it counts the characters as typed, including spaces at the ends that
   * are trimmed before sending.
   */
  maxLength?: number;
  /** Above the field, such as whom the message answers. */
  children?: ReactNode;
}

/** Writes a message, which can carry a document, under a thread. */
export function MessageBar({
  of,
  placeholder,
  send,
  onSent,
  thread,
  noFiles = false,
  maxLength,
  children,
}: Props) {
  const { avatarUrl } = useUser();
  // `sending` may be missing from a draft, which counts as not sending.
  const {
    draft: { text, file, sending = false },
    change,
    submit: submitDraft,
  } = useMessage<Draft>(of, {
    thread,
    // Trims the draft it is given. The whole draft goes along as well, as the file and any fields
    // a caller has added, such as `lost`, are read from there.
    send: draft => send(draft.text.trim(), draft),
    onSent: () => onSent?.(),
  });
  // Decides whether there is something to send. The field itself keeps the untrimmed text, or a
  // space typed between two words would vanish at once. Two spaces alone give "", so the button
  // still attaches instead of sending.
  const message = text.trim();
  // A file without text isn't sent: with a blank message the button offers attaching, and the
  // keyboard's submit key ends here without closing the keyboard.
  const submit = () => {
    if (!message) return;
    Keyboard.dismiss();
    void submitDraft();
  };
  // The draft has room for one file, so the first one picked replaces the one before. If nothing
  // was picked, the draft stays as it is.
  const attach = async () => {
    const [picked] = await chooseDocuments({ pictures: true });
    if (picked) change({ file: picked });
  };
  // While `sending` is set, the field is locked and a spinner takes the button's place, so the
  // message can't be submitted a second time from there. A bar without files shows no button until
  // there is text, as it would have nothing to attach.
  return (
    <View style={styles.bar}>
      {children}
      {file && (
        <View style={styles.file}>
          {file.type.startsWith('image') ? (
            <Image source={{ uri: file.uri }} style={styles.preview} resizeMode="contain" />
          ) : (
            <Text style={styles.name} numberOfLines={1}>
              {file.name}
            </Text>
          )}
          <TouchableOpacity
            onPress={() => change({ file: undefined })}
            hitSlop={12}
            role="button"
            aria-label="Bỏ tệp"
          >
            <Icon name="close-circle" size={scaleSize(22)} color={AppColors.red} />
          </TouchableOpacity>
        </View>
      )}
      <View style={styles.line}>
        <Image source={getAvatarSource(avatarUrl)} style={styles.avatar} />
        <GrowingInput
          style={[styles.input, noFiles && styles.lines]}
          value={text}
          onChangeText={typed => change({ text: typed })}
          placeholder={placeholder}
          {...(!noFiles && { autoCorrect: false })}
          editable={!sending}
          maxLength={maxLength}
          multiline={noFiles}
          onSubmitEditing={submit}
          returnKeyType={noFiles ? undefined : 'send'}
          submitBehavior={noFiles ? 'newline' : 'submit'}
        />
        {sending ? (
          <ActivityIndicator color={AppColors.secondary2} style={styles.button} />
        ) : noFiles && !message ? null : (
          <TouchableOpacity
            onPress={() => (message ? submit() : void attach())}
            style={styles.button}
            role="button"
            aria-label={message ? 'Gửi' : 'Đính kèm tệp'}
          >
            <Icon name={message ? 'send' : 'attach'} size={scaleSize(24)} color={AppColors.secondary2} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * `lines` has to follow `input` in the style array: it replaces the fixed height of 40 with one
 * that grows from 40 to 100. The spinner has the button's style, so the field keeps its width when
 * one replaces the other.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: AppColors.disable, gap: scaleSize(6), padding: scaleSize(8) },
  file: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  preview: { height: scaleSize(100), width: scaleSize(100) },
  name: { ...AppTexts.body, flexShrink: 1 },
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  avatar: { borderRadius: scaleSize(17), height: scaleSize(34), width: scaleSize(34) },
  input: {
    ...AppTexts.body,
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(20),
    borderWidth: 1,
    flex: 1,
    height: scaleSize(40),
    paddingHorizontal: scaleSize(14),
    paddingVertical: 0,
  },
  lines: {
    height: 'auto',
    maxHeight: scaleSize(100),
    minHeight: scaleSize(40),
    paddingVertical: scaleSize(10),
  },
  button: { alignItems: 'center', height: scaleSize(40), justifyContent: 'center', width: scaleSize(40) },
});
