import { useState } from 'react';

import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

import { CodeSheet } from '../CodeSheet';
import { useLookUp } from '../useLookUp';

/** Menu of the ways to find equipment: by its label, by its code, or by the label of a legal inspection. */
export default function LaborProtection() {
  const texts = Strings.screens.labor_protection;
  const { lookUp, chooser } = useLookUp(found => navigate('InfoLaborProtection', found));
  const [typing, setTyping] = useState(false);
  const [code, setCode] = useState('');
  const search = async (entered: string) => {
    const typed = entered.trim();
    if (!typed) return;
    setTyping(false);
    if (await lookUp(typed)) setCode('');
  };
  return (
    <>
      <MenuScreen
        title={texts.headerMain}
        rows={[
          { label: texts.scanQRCode, iconName: 'qr-code-outline', screen: 'LarborProtectionScanQRCode' },
          { label: texts.nhapMaThietBi, iconName: 'keypad-outline', onPress: () => setTyping(true) },
          { label: texts.scanQRCode_ATNN, iconName: 'shield-checkmark-outline', screen: 'ATNN_ScanQRCode' },
        ]}
      />
      <CodeSheet
        visible={typing}
        onClose={() => setTyping(false)}
        code={code}
        onChange={setCode}
        onSearch={entered => void search(entered)}
      />
      {chooser}
    </>
  );
}
