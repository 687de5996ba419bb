import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PlainInput } from '@/components/inputs/PlainInput';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { Strings } from '@/i18n';
import { tellUnfinished } from '@/navigation/NavigationService';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  modalVisible: boolean;
  onExitModal: () => void;
}

/** Asks for the name of a new list. */
export const TaskAddListModal = ({ modalVisible, onExitModal }: Props) => (
  <ModalLayer
    visible={modalVisible}
    onBack={onExitModal}
    onBackdropPress={onExitModal}
    label={Strings.screens.TaskManagement.modalAdd.titleMain}
    style={styles.place}
  >
    <NameForm onExit={onExitModal} />
  </ModalLayer>
);

function NameForm({ onExit }: { onExit: () => void }) {
  const [name, setName] = useState('');
  const [error, setError] = useState('');
  const texts = Strings.screens.TaskManagement.modalAdd;
  const save = () => {
    const missing = name.trim() === '';
    setError(missing ? 'Vui lòng nhập tên' : '');
    // Lists can't be saved yet.
    if (!missing) tellUnfinished();
  };
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text style={AppTexts.title}>{texts.titleMain}</Text>
        <IconButton icon="close" label="Đóng" onPress={onExit} color={AppColors.black} />
      </View>
      <PlainInput
        style={styles.input}
        value={name}
        onChangeText={setName}
        placeholder={texts.placeholderAdd}
        placeholderTextColor={AppColors.greyMVA}
        aria-label={texts.placeholderAdd}
        autoFocus
        autoCorrect={false}
        allowFontScaling={false}
      />
      {error !== '' && (
        <Text style={styles.error} role="alert">
          Lỗi: {error}
        </Text>
      )}
      <View style={styles.buttons}>
        <TouchableOpacity style={styles.button} onPress={onExit} role="button">
          <Text style={font(15, 'medium', AppColors.deepGrey)}>{texts.titleCancel}</Text>
        </TouchableOpacity>
        <TouchableOpacity style={styles.button} onPress={save} role="button">
          <Text style={font(15, 'medium600', AppColors.secondary)}>{texts.titleSave}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center', padding: scaleSize(20) },
  panel: { backgroundColor: AppColors.white, borderRadius: 4, gap: scaleSize(12), padding: scaleSize(16) },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  input: {
    ...AppTexts.body,
    borderColor: AppColors.grey,
    borderRadius: 4,
    borderWidth: 0.5,
    height: scaleSize(46),
    paddingHorizontal: scaleSize(10),
    paddingVertical: 0,
    textAlign: 'center',
  },
  error: AppTexts.alarm,
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { justifyContent: 'center', minHeight: scaleSize(44), paddingHorizontal: scaleSize(16) },
});
