import { useState } from 'react';

import { CodeChooser } from '@/components/scan/CodeChooser';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';

import type { CodeReply } from '../../lookUp';
import { PackingListItemRow, TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import type { PackingListItem, TheKhoCuonItem } from '../../types';
import { searchInfomationWithQRCode } from '../requests';

const openRoll = ({ id_TheKhoCuon }: TheKhoCuonItem) => replace('TheKhoCuon', { id_TheKhoCuon });
const openLine = ({ id_ItemDetail }: PackingListItem) => replace('PackingList_ItemDetail', { id_ItemDetail });

/** Scans a code and opens what it belongs to in place of the scanner, so that back leads to the menu. */
export default function SearchInfomation() {
  const [rolls, setRolls] = useState<TheKhoCuonItem[]>([]);
  const [lines, setLines] = useState<PackingListItem[]>([]);

  const open = ({ type, result }: CodeReply) => {
    if (type === 'location' ? !result.id_ViTriKho : !result.length) {
      // No dialog, so that the next label can be scanned at once.
      AppGlobals.showToast({ type: 'info', text1: 'Mã này không có trong kho nguyên liệu' });
    } else if (type === 'location') {
      replace('DiagramDetail', { id_ViTriKho: result.id_ViTriKho });
    } else if (type === 'the_kho_cuon') {
      if (result.length === 1) openRoll(result[0]);
      else setRolls(result);
    } else {
      if (result.length === 1) openLine(result[0]);
      else setLines(result);
    }
  };
  return (
    <FeatureScreen title={texts.scanClothRoll}>
      <ScanView onCode={(qr_Code, ask) => ask(searchInfomationWithQRCode({ qr_Code }, open))} />
      <CodeChooser
        title="Chọn thẻ kho cuộn"
        rows={rolls}
        idOf={({ id_TheKhoCuon }) => id_TheKhoCuon}
        Row={TheKhoCuonRow}
        onClose={() => setRolls([])}
        onChoose={openRoll}
      />
      <CodeChooser
        title="Packing list"
        rows={lines}
        idOf={({ id_ItemDetail }) => id_ItemDetail}
        Row={PackingListItemRow}
        onClose={() => setLines([])}
        onChoose={openLine}
      />
    </FeatureScreen>
  );
}
