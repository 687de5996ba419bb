import { useState } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { AppGlobals } from '@/notices/AppGlobals';
import { useUser } from '@/store/hooks';

import { CccdUpdateModal } from './CccdUpdateModal';
import { checkCCCD } from './requests';

/** Who was asked already: once is enough until the app starts anew. */
let asked: string | undefined;

/** Asks whoever has no citizen-ID number on file for it. */
export function CccdPrompt() {
  const { maNS, maNSID } = useUser();
  const [visible, setVisible] = useState(false);
  const [due] = useState(asked !== maNS);
  useLoad(
    due
      ? checkCCCD(record => {
          if (!record) return;
          asked = maNS;
          if (!record.soCCCD) setVisible(true);
        })
      : undefined,
    { reloads: false },
  );
  const close = () => setVisible(false);
  return (
    <CccdUpdateModal
      modalVisible={visible}
      dataCCCD={{ id: maNSID }}
      onExitModal={close}
      onSave={() => {
        close();
        AppGlobals.showToast({
          type: 'success',
          text1: 'Bạn đã cập nhật CCCD thành công',
          autoHide: false,
        });
      }}
    />
  );
}
