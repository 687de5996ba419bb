import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { AppGlobals } from '@/notices/AppGlobals';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { isNullOrEmpty } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import { onCreateCodeLoginOtherDevice } from './actions';
import { canCreatLoginCodeAll } from './permissions';
import type { CodeOwner, LoginCodeRequest } from './types';

export interface LoginCodeHandle {
  open: () => void;
}

interface Code {
  code: string;
  owner: CodeOwner;
}

/**
 * Shows the code a new phone is signed in with; whoever may make codes for others asks for them here. A code that
 * comes after the sheet was closed, or the menu left, shows no more.
 */
export function LoginCodeModal({ ref }: { ref: Ref<LoginCodeHandle> }) {
  const [visible, setVisible] = useState(false);
  const [made, setMade] = useState<Code>();
  const [maNS, setMaNS] = useState('');
  const requesting = useAppSelector(state => state.MenuReducer.requesting);
  const ask = useLoadOnDemand(useIsFocused());

  const create = (request: LoginCodeRequest) => {
    Keyboard.dismiss();
    setMade(undefined);
    void ask(
      onCreateCodeLoginOtherDevice(request, (code, owner) => {
        setMade({ code, owner });
        setVisible(true);
      }),
    );
  };
  const close = () => {
    void ask(undefined);
    setVisible(false);
  };
  useImperativeHandle(ref, () => ({
    open: () => {
      if (!canCreatLoginCodeAll()) return create({});
      setMade(undefined);
      setVisible(true);
    },
  }));

  return (
    <BottomSheet
      visible={visible}
      onClose={close}
      title="CẤP MÃ ĐĂNG NHẬP THIẾT BỊ KHÁC"
      titleStyle={styles.title}
    >
      {canCreatLoginCodeAll() && <CodeForm maNS={maNS} onChange={setMaNS} onCreate={create} />}
      {made ? (
        <CodeCard {...made} />
      ) : (
        requesting && (
          <View style={styles.card} role="progressbar" aria-label="Đang tạo mã">
            <ActivityIndicator size="large" color={AppColors.secondary2} />
          </View>
        )
      )}
    </BottomSheet>
  );
}

interface FormProps {
  onCreate: (request: LoginCodeRequest) => void;
  /** The other person's code as typed. */
  maNS: string;
  onChange: (maNS: string) => void;
}

function CodeForm({ maNS, onChange, onCreate }: FormProps) {
  const ownMaNS = useAppSelector(state => state.AuthReducer.user?.maNS);

  const createForOther = () => {
    if (isNullOrEmpty(maNS)) {
      AppGlobals.showToast({ type: 'error', text1: 'Chưa nhập mã nhân sự người khác' });
      return;
    }
    onCreate(maNS.toUpperCase() === ownMaNS?.toUpperCase() ? {} : { maNS_Request: maNS });
  };
  return (
    <View style={styles.form}>
      <AppButton label="Tạo mã cho mình" style={styles.button} onPress={() => onCreate({})} />
      <AppTextInput
        style={styles.field}
        inputProps={{
          value: maNS,
          onChangeText: onChange,
          placeholder: 'Nhập mã nhân sự người khác',
          placeholderTextColor: AppColors.grey,
          multiline: true,
          autoCorrect: false,
          style: styles.input,
        }}
      />
      <AppButton
        label="Tạo cho người khác"
        colorSet="secondary"
        style={styles.button}
        onPress={createForOther}
      />
    </View>
  );
}

function CodeCard({ code, owner }: Code) {
  const end = formatDate(owner.expiryCode, 'HH:mm');
  return (
    <View style={styles.card}>
      <Text style={styles.code} selectable>
        {code}
      </Text>
      <Text style={styles.expiry}>
        {end ? `Mã này có hiệu lực đến: ${end}` : 'Mã này sẽ hết hạn sau 5 phút nữa'}
      </Text>
      <Text style={styles.owner}>{`Mã NS: ${owner.maNS}`}</Text>
      <Text style={styles.owner}>{`Họ tên: ${owner.hoDem} ${owner.ten}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Breaks into two even lines, centred on the sheet despite the closing cross.
  title: { paddingLeft: scaleSize(45) + 24, paddingRight: scaleSize(45), textAlign: 'center' },
  form: { alignItems: 'center', gap: scaleSize(12), paddingVertical: scaleSize(8) },
  button: { borderRadius: scaleSize(4), minHeight: scaleSize(44), width: '90%' },
  field: { marginTop: scaleSize(12), width: '90%' },
  input: { paddingHorizontal: scaleSize(16), paddingTop: scaleSize(13) },
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.grey2,
    borderRadius: scaleSize(16),
    justifyContent: 'center',
    marginTop: scaleSize(16),
    minHeight: scaleSize(190),
    padding: scaleSize(20),
  },
  code: { ...font(40, 'bold', AppColors.secondary2), letterSpacing: 4 },
  expiry: {
    ...font(16, 'medium500', AppColors.danger),
    marginBottom: scaleSize(20),
    textAlign: 'center',
  },
  owner: { ...AppTexts.label, lineHeight: scaleSize(24) },
});
