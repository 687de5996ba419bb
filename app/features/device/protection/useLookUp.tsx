import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { CodeChooser } from '@/components/scan/CodeChooser';

import { LaborProtectionRow } from './LaborProtectionRow';
import { laborProtectionScanQRCode } from './requests';
import type { LaborProtectionItem } from './types';

const idOf = ({ id_ThietBi }: LaborProtectionItem) => id_ThietBi;

/** Finds equipment by its code and opens it; if several have that code, `chooser` lets the user choose one. */
export function useLookUp(open: (found: App.Routes['InfoLaborProtection']) => void) {
  const openRow = ({ id_ThietBi, tenThietBi, tinhTrangSuDung }: LaborProtectionItem) =>
    open({ id_ThietBi, tenThietBi, tinhTrangSuDung });
  const ownAsk = useLoadOnDemand(useIsFocused());
  const [rows, setRows] = useState<LaborProtectionItem[]>([]);
  /** Resolves to whether there was a response, even if that has opened another screen. */
  const lookUp = async (maThietBi: string, ask = ownAsk) => {
    let hasAnswered = false;
    await ask(
      laborProtectionScanQRCode(maThietBi, ({ listThietBi }) => {
        hasAnswered = true;
        if (listThietBi.length === 1) openRow(listThietBi[0]);
        else setRows(listThietBi);
      }),
    );
    return hasAnswered;
  };
  const chooser = (
    <CodeChooser
      title="Chọn thiết bị"
      rows={rows}
      idOf={idOf}
      Row={LaborProtectionRow}
      onClose={() => setRows([])}
      onChoose={openRow}
    />
  );
  return { lookUp, chooser };
}
